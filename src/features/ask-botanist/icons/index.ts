/*
 * Turns two SVG drawings into icon components that carry their size and design-token colour with
 * them, so that a screen can place them bare.
 */
import Share from '@phosphor-icons/core/regular/export.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import ChatBubblePlus from './chat-bubble-plus.svg';

export const ShareIcon = createIcon(Share, { width: 24, height: 24, color: colorTokens.primary.default });

export const ChatBubblePlusIcon = createIcon(ChatBubblePlus, {
  width: 49,
  height: 48,
  color: colorTokens.foreground.solidPrimary,
});
