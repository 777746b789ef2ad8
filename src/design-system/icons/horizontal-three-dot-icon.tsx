/*
 * Passes three bold dots in a row to createIcon, in the primary colour.
 */
import Drawing from '@phosphor-icons/core/bold/dots-three-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const HorizontalThreeDotIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.primary.default,
});
