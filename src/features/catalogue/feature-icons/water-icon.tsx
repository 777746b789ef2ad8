/*
 * Draws Phosphor's filled drop at 18 by 24; the lookup gives it to `water`.
 */
import Drawing from '@phosphor-icons/core/fill/drop-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const WaterIcon = createIcon(Drawing, {
  width: 18,
  height: 24,
  color: colorTokens.foreground.highEmphasis,
});
