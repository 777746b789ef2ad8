/*
 * Makes a white info icon, 25 by 25, from a Phosphor drawing.
 */
import Drawing from '@phosphor-icons/core/bold/info-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const InfoIcon = createIcon(Drawing, { width: 25, height: 25, color: colorTokens.base.white });
