/*
 * Draws Phosphor's filled flask at 20 by 20; the lookup gives it to `fertilizer`.
 */
import Drawing from '@phosphor-icons/core/fill/flask-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const FertilizerIcon = createIcon(Drawing, {
  width: 20,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
