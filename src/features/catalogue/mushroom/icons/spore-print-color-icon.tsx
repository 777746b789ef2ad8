/*
 * Makes the spore print drawing an icon of 32 by 33 in the primary colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './spore-print-color.svg';

export const SporePrintColorIcon = createIcon(Drawing, {
  width: 32,
  height: 33,
  color: colorTokens.primary.default,
});
