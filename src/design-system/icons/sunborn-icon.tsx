/*
 * Passes a filled sun on the horizon to createIcon, in primary.
 */
import Drawing from '@phosphor-icons/core/fill/sun-horizon-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SunbornIcon = createIcon(Drawing, { width: 24, height: 21, color: colorTokens.primary.default });
