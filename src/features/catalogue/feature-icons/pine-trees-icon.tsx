/*
 * Draws Phosphor's filled evergreen at 22 by 18; the lookup gives it to `varieties`.
 */
import Drawing from '@phosphor-icons/core/fill/tree-evergreen-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const PineTreesIcon = createIcon(Drawing, {
  width: 22,
  height: 18,
  color: colorTokens.foreground.highEmphasis,
});
