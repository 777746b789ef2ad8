/*
 * Makes an icon of the filled Phosphor book, 19 by 20, in the high-emphasis colour.
 */
import Drawing from '@phosphor-icons/core/fill/book-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const BookIcon = createIcon(Drawing, {
  width: 19,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
