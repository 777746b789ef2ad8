import Drawing from '@phosphor-icons/core/fill/spray-bottle-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const MistIcon = createIcon(Drawing, { width: 28, height: 29, color: colorTokens.primary.default });
