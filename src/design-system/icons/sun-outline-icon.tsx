/*
 * Passes an outlined sun to createIcon, 24 by 25, in black.
 */
import Drawing from '@phosphor-icons/core/regular/sun.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SunOutlineIcon = createIcon(Drawing, { width: 24, height: 25, color: colorTokens.base.black });
