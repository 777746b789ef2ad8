/*
 * Draws Phosphor's filled thermometer at 14 by 21; the lookup gives it to `temperature` and
 * `temperature-and-humidity`.
 */
import Drawing from '@phosphor-icons/core/fill/thermometer-simple-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const TemperatureIcon = createIcon(Drawing, {
  width: 14,
  height: 21,
  color: colorTokens.foreground.highEmphasis,
});
