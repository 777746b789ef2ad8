import Drawing from '@phosphor-icons/core/bold/check-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CheckIcon = createIcon(Drawing, { width: 13, height: 13, color: colorTokens.base.white });
