/*
 * Draws Phosphor's filled toolbox at 20 by 18; the lookup gives it to `additional`.
 */
import Drawing from '@phosphor-icons/core/fill/toolbox-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ToolboxIcon = createIcon(Drawing, {
  width: 20,
  height: 18,
  color: colorTokens.foreground.highEmphasis,
});
