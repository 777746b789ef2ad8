/*
 * Makes an icon of the filled Phosphor shovel, 21 by 22, in the high-emphasis colour.
 */
import Drawing from '@phosphor-icons/core/fill/shovel-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const HandShovelIcon = createIcon(Drawing, {
  width: 21,
  height: 22,
  color: colorTokens.foreground.highEmphasis,
});
