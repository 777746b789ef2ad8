/*
 * Makes the two bold arrows that tell whether something is open or closed.
 */
import Down from '@phosphor-icons/core/bold/caret-down-bold.svg';
import Up from '@phosphor-icons/core/bold/caret-up-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

/**
 * Shared, so that swapping one arrow for the other moves nothing.
 */
const defaults = { width: 16, height: 16, color: colorTokens.foreground.highEmphasis };

export const ChevronDown = createIcon(Down, defaults);
export const ChevronUp = createIcon(Up, defaults);
