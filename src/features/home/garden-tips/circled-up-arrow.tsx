/*
 * Turns the drawing of a circled arrow pointing right into an icon of 32 by 32 in the primary
 * colour.
 */
import Drawing from '@phosphor-icons/core/regular/arrow-circle-right.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CircledUpArrow = createIcon(Drawing, {
  width: 32,
  height: 32,
  color: colorTokens.primary.default,
});
