/*
 * Fits the filled map pin to the location badge, in the primary colour.
 */
import Drawing from '@phosphor-icons/core/fill/map-pin-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const LocationPinIcon = createIcon(Drawing, {
  width: 18,
  height: 18,
  color: colorTokens.primary.default,
});
