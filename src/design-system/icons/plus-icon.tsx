/*
 * Passes a bold plus sign to createIcon, at a small 14 square.
 */
import Drawing from '@phosphor-icons/core/bold/plus-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const PlusIcon = createIcon(Drawing, {
  width: 14,
  height: 14,
  color: colorTokens.foreground.highEmphasis,
});
