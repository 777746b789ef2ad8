/*
 * Draws Phosphor's filled scissors at 21 by 20; the lookup gives them to `pruning`.
 */
import Drawing from '@phosphor-icons/core/fill/scissors-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ClipIcon = createIcon(Drawing, {
  width: 21,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
