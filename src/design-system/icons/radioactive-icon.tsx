/*
 * Passes a filled radiation sign to createIcon, in the light warning colour.
 */
import Drawing from '@phosphor-icons/core/fill/radioactive-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const RadioactiveIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.warning.light,
});
