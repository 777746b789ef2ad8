import Drawing from '@phosphor-icons/core/fill/potted-plant-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const RepotIcon = createIcon(Drawing, { width: 28, height: 29, color: colorTokens.primary.default });
