/*
 * Draws Phosphor's filled light bulb at 16 by 20; the lookup gives it to `light`.
 */
import Drawing from '@phosphor-icons/core/fill/lightbulb-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const BulbIcon = createIcon(Drawing, {
  width: 16,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
