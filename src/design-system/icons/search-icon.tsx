/*
 * Passes a bold magnifying glass to createIcon, small and in the faintest black emphasis.
 */
import Drawing from '@phosphor-icons/core/bold/magnifying-glass-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SearchIcon = createIcon(Drawing, {
  width: 16,
  height: 16,
  color: colorTokens.foreground.lowEmphasis,
});
