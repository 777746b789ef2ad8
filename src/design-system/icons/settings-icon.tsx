/*
 * Passes a filled gear to createIcon, 22 square, in the primary colour.
 */
import Drawing from '@phosphor-icons/core/fill/gear-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SettingsIcon = createIcon(Drawing, {
  width: 22,
  height: 22,
  color: colorTokens.primary.default,
});
