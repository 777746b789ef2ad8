import Drawing from '@phosphor-icons/core/fill/shield-check-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SafeIcon = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.success.default });
