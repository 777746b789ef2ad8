/*
 * Makes the hymenium type drawing an icon of 32 by 33 in the primary colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './hymenium-type.svg';

export const HymeniumTypeIcon = createIcon(Drawing, {
  width: 32,
  height: 33,
  color: colorTokens.primary.default,
});
