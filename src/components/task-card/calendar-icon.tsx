import Drawing from '@phosphor-icons/core/fill/calendar-dots-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CalendarIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.primary.default,
});
