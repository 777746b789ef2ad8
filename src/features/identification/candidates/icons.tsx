/*
 * Wraps three Phosphor drawings as icons of the app, each with a size and colour of its own.
 */
import CheckList from '@phosphor-icons/core/fill/list-checks-fill.svg';
import ThumbsDown from '@phosphor-icons/core/fill/thumbs-down-fill.svg';
import ThumbsUp from '@phosphor-icons/core/fill/thumbs-up-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CheckListIcon = createIcon(CheckList, {
  width: 25,
  height: 21,
  color: colorTokens.componentColors.buttons.secondaryButton.icon1,
});

/**
 * Shared, so that both thumbs stay alike; the feedback box passes its own width and height.
 */
const thumb = { width: 16, height: 17, color: colorTokens.foreground.mediumEmphasis };
export const ThumbsUpIcon = createIcon(ThumbsUp, thumb);
export const ThumbsDownIcon = createIcon(ThumbsDown, thumb);
