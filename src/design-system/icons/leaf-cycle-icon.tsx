/*
 * Passes a filled plant to createIcon, slightly taller than wide, in primary.
 */
import Drawing from '@phosphor-icons/core/fill/plant-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const LeafCycleIcon = createIcon(Drawing, {
  width: 22,
  height: 24,
  color: colorTokens.primary.default,
});
