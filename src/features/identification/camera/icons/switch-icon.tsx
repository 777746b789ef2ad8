/*
 * Makes a white icon of a turning camera, 24 by 24, from Phosphor.
 */
import Drawing from '@phosphor-icons/core/fill/camera-rotate-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SwitchIcon = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.base.white });
