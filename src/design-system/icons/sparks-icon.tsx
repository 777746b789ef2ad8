/*
 * Passes a filled sparkle to createIcon at illustration size, 141 by 140.
 */
import Drawing from '@phosphor-icons/core/fill/sparkle-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SparksIcon = createIcon(Drawing, {
  width: 141,
  height: 140,
  color: colorTokens.primary.default,
});
