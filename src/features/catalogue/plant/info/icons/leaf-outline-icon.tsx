/*
 * Makes an icon of Phosphor's leaf outline, 21 by 20, in the high-emphasis colour.
 */
import Drawing from '@phosphor-icons/core/regular/leaf.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const LeafOutlineIcon = createIcon(Drawing, {
  width: 21,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
