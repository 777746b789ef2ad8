/*
 * Draws Phosphor's filled skull at 24 by 21; the lookup gives it to `toxicity`.
 */
import Drawing from '@phosphor-icons/core/fill/skull-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ToxicIcon = createIcon(Drawing, {
  width: 24,
  height: 21,
  color: colorTokens.foreground.highEmphasis,
});
