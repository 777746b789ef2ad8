import Drawing from '@phosphor-icons/core/fill/potted-plant-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const RepotIcon = createIcon(Drawing, { width: 28, height: 29, color: colorTokens.primary.default });
