/*
 * Makes a leaf of 16 by 16; the type badges pass their own colour.
 */
import Drawing from '@phosphor-icons/core/fill/leaf-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const LeafIcon = createIcon(Drawing, { width: 16, height: 16, color: colorTokens.base.white });
