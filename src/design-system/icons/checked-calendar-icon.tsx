import Drawing from '@phosphor-icons/core/fill/calendar-check-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CheckedCalendarIcon = createIcon(Drawing, {
  width: 16,
  height: 16,
  color: colorTokens.foreground.highEmphasis,
});
