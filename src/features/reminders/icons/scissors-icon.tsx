import Drawing from '@phosphor-icons/core/fill/scissors-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ScissorsIcon = createIcon(Drawing, {
  width: 28,
  height: 29,
  color: colorTokens.primary.default,
});
