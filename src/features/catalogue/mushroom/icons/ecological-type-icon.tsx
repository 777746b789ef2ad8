/*
 * Makes the ecological type drawing an icon of 30 by 31 in the primary colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './ecological-type.svg';

export const EcologicalTypeIcon = createIcon(Drawing, {
  width: 30,
  height: 31,
  color: colorTokens.primary.default,
});
