import Drawing from '@phosphor-icons/core/fill/sparkle-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SparksIcon = createIcon(Drawing, {
  width: 141,
  height: 140,
  color: colorTokens.primary.default,
});
