import Drawing from '@phosphor-icons/core/bold/plus-circle-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CircularPlus = createIcon(Drawing, { width: 24, height: 25, color: colorTokens.secondary.dark });
