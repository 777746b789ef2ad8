/*
 * Makes the hymenium attachment drawing an icon of 32 by 33 in the primary colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './hymenium-attachment.svg';

export const HymeniumAttachmentIcon = createIcon(Drawing, {
  width: 32,
  height: 33,
  color: colorTokens.primary.default,
});
