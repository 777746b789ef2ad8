import Drawing from '@phosphor-icons/core/fill/gear-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SettingsIcon = createIcon(Drawing, {
  width: 22,
  height: 22,
  color: colorTokens.primary.default,
});
