/*
 * Passes a bold notepad with a pencil to createIcon, in the strongest foreground colour.
 */
import Drawing from '@phosphor-icons/core/bold/note-pencil-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const PenOnBoardIcon = createIcon(Drawing, {
  width: 20,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
