/*
 * Draws Phosphor's filled paint bucket at 22 by 20; the lookup gives it to `container`.
 */
import Drawing from '@phosphor-icons/core/fill/paint-bucket-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const BucketIcon = createIcon(Drawing, {
  width: 22,
  height: 20,
  color: colorTokens.foreground.highEmphasis,
});
