import Drawing from '@phosphor-icons/core/fill/calendar-dots-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CalendarIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.primary.default,
});
