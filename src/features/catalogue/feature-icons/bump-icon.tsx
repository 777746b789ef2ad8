/*
 * Draws Phosphor's filled mountains at 24 by 20; the lookup gives them to `soil`.
 */
import Drawing from '@phosphor-icons/core/fill/mountains-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const BumpIcon = createIcon(Drawing, {
  width: 24,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
