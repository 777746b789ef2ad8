/*
 * Gives the quiz its two icons, a filled cross and a thin check mark, each with its own size and a
 * text colour from the design tokens.
 */
import CloseCircle from '@phosphor-icons/core/fill/x-circle-fill.svg';
import CheckCircle from '@phosphor-icons/core/light/check-circle-light.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CloseCircleFilledIcon = createIcon(CloseCircle, {
  width: 20,
  height: 21,
  color: colorTokens.foreground.highEmphasis,
});
export const CheckCircleOutlineIcon = createIcon(CheckCircle, {
  width: 50,
  height: 50,
  color: colorTokens.foreground.mediumEmphasis,
});
