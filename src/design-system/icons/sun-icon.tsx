/*
 * Passes a filled sun to createIcon, 14 by 15, in white.
 */
import Drawing from '@phosphor-icons/core/fill/sun-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SunIcon = createIcon(Drawing, { width: 14, height: 15, color: colorTokens.base.white });
