/*
 * Passes a filled map pin to createIcon, 20 by 22, in primary.
 */
import Drawing from '@phosphor-icons/core/fill/map-pin-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const PinLocationIcon = createIcon(Drawing, {
  width: 20,
  height: 22,
  color: colorTokens.primary.default,
});
