import Drawing from '@phosphor-icons/core/fill/cloud-sun-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const WeatherIcon = createIcon(Drawing, {
  width: 62,
  height: 62,
  color: colorTokens.foreground.ghostEmphasis,
});
