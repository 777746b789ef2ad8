/*
 * Turns SVG drawings into the icons of the statistics page: one set heads its three sections, the
 * other marks kinds of care in the breakdown. Both sets share one size and differ in their default
 * color.
 */
import Drop from '@phosphor-icons/core/fill/drop-fill.svg';
import Scissors from '@phosphor-icons/core/fill/scissors-fill.svg';
import Shovel from '@phosphor-icons/core/fill/shovel-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import Fertilizer from '@/design-system/icons/fertilizer.svg';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import CircledCheck from './circled-check.svg';
import CircledHeart from './circled-heart.svg';
import ScanDots from './scan-dots.svg';

const size = { width: normalize(24), height: normalize(24) };
const outline = { ...size, color: colorTokens.foreground.solidSecondary };
const filled = { ...size, color: colorTokens.foreground.highEmphasis };

export const IdentificationIcon = createIcon(ScanDots, outline);
export const CareIcon = createIcon(CircledCheck, outline);
export const DiagnoseIcon = createIcon(CircledHeart, outline);

/**
 * The breakdown passes these a color for each kind of care. Misting is not among them: its icon
 * comes from the design system.
 */
export const FertilizingIcon = createIcon(Fertilizer, filled);
export const PrunningIcon = createIcon(Scissors, filled);
export const RepottingIcon = createIcon(Shovel, filled);
export const WateringIcon = createIcon(Drop, filled);
