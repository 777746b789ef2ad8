/*
 * Draws Phosphor's filled leaf at 20 by 20; the lookup gives it to `how-to-grow`.
 */
import Drawing from '@phosphor-icons/core/fill/leaf-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const SmallLeafsIcon = createIcon(Drawing, {
  width: 20,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
