import Down from '@phosphor-icons/core/bold/caret-down-bold.svg';
import Up from '@phosphor-icons/core/bold/caret-up-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

const defaults = { width: 16, height: 16, color: colorTokens.foreground.highEmphasis };

export const ChevronDown = createIcon(Down, defaults);
export const ChevronUp = createIcon(Up, defaults);
