/*
 * Draws Phosphor's filled sun at 20 by 20; the lookup gives it to `sunlight`.
 */
import Drawing from '@phosphor-icons/core/fill/sun-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SunlightIcon = createIcon(Drawing, {
  width: 20,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
