import Drawing from '@phosphor-icons/core/bold/caret-right-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ChevronRight = createIcon(Drawing, { width: 18, height: 19, color: colorTokens.base.black });
