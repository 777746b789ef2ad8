/*
 * Makes a sun icon component from the Phosphor drawing, 24 by 25 and black.
 */
import Drawing from '@phosphor-icons/core/regular/sun.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SunOutlineIcon = createIcon(Drawing, { width: 24, height: 25, color: colorTokens.base.black });
