/*
 * Passes a filled chat bubble with dots to createIcon, small and white.
 */
import Drawing from '@phosphor-icons/core/fill/chat-dots-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SpeechBubbleIcon = createIcon(Drawing, { width: 16, height: 14, color: colorTokens.base.white });
