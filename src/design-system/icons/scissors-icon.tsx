/*
 * Passes filled scissors to createIcon, 28 by 29, in the primary colour.
 */
import Drawing from '@phosphor-icons/core/fill/scissors-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ScissorsIcon = createIcon(Drawing, {
  width: 28,
  height: 29,
  color: colorTokens.primary.default,
});
