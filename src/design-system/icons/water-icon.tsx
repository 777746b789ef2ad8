/*
 * Passes a filled water drop to createIcon, 24 square, in primary.
 */
import Drawing from '@phosphor-icons/core/fill/drop-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const WaterIcon = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.primary.default });
