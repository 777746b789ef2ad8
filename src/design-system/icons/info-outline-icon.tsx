/*
 * Passes a thin outlined info sign to createIcon, in light warning colour.
 */
import Drawing from '@phosphor-icons/core/regular/info.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const InfoOutlineIcon = createIcon(Drawing, {
  width: 21,
  height: 21,
  color: colorTokens.warning.light,
});
