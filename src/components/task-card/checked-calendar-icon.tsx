import Drawing from '@phosphor-icons/core/fill/calendar-check-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CheckedCalendarIcon = createIcon(Drawing, {
  width: 16,
  height: 16,
  color: colorTokens.foreground.highEmphasis,
});
