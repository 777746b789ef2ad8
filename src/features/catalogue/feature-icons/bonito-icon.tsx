/*
 * Draws Phosphor's filled plant at 18 by 21; the lookup gives it to `propagating` and
 * `propagation`.
 */
import Drawing from '@phosphor-icons/core/fill/plant-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const BonitoIcon = createIcon(Drawing, {
  width: 18,
  height: 21,
  color: colorTokens.foreground.highEmphasis,
});
