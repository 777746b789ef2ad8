/*
 * Makes the two icons of the plant finder from Phosphor drawings, each with a fixed size and a
 * foreground colour from the design tokens.
 */
import Plant from '@phosphor-icons/core/fill/plant-fill.svg';
import MagnifyingGlass from '@phosphor-icons/core/regular/magnifying-glass.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

const { foreground } = colorTokens;

export const PlantIcon = createIcon(Plant, { width: 51, height: 52, color: foreground.solidPrimary });
export const ZoomIcon = createIcon(MagnifyingGlass, { width: 24, height: 24, color: foreground.lowEmphasis });
