import Drawing from '@phosphor-icons/core/fill/airplane-tilt-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const PlaneIcon = createIcon(Drawing, { width: 29, height: 25, color: colorTokens.primary.default });
