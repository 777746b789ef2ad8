import Drawing from '@phosphor-icons/core/fill/timer-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const TimerIcon = createIcon(Drawing, {
  width: 24,
  height: 25,
  color: colorTokens.foreground.solidPrimary,
});
