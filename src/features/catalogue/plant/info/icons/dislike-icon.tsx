/*
 * Makes an icon of Phosphor's thumbs-down outline, 20 by 21; FeedbackButton passes a colour of its
 * own.
 */
import Drawing from '@phosphor-icons/core/regular/thumbs-down.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const DislikeIcon = createIcon(Drawing, {
  width: 20,
  height: 21,
  color: colorTokens.foreground.mediumEmphasis,
  fillOpacity: 0.72,
});
