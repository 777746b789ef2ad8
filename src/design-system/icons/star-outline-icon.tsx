/*
 * Passes an outlined star to createIcon, with the filled star's size and colour.
 */
import Drawing from '@phosphor-icons/core/regular/star.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const StarOutlineIcon = createIcon(Drawing, {
  width: 24,
  height: 23,
  color: colorTokens.foreground.highEmphasis,
});
