import Drawing from '@phosphor-icons/core/fill/bell-ringing-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const AlertRingIcon = createIcon(Drawing, {
  width: 63,
  height: 62,
  color: colorTokens.foreground.ghostEmphasis,
});
