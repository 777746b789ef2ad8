/*
 * Passes a filled star to createIcon; the outlined star shares its size and colour.
 */
import Drawing from '@phosphor-icons/core/fill/star-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const StarIcon = createIcon(Drawing, {
  width: 24,
  height: 23,
  color: colorTokens.foreground.highEmphasis,
});
