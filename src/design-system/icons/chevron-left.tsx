import Drawing from '@phosphor-icons/core/bold/caret-left-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ChevronLeft = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.primary.default });
