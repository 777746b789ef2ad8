/*
 * Passes a bold trash can to createIcon, 18 by 21, in the default warning colour.
 */
import Drawing from '@phosphor-icons/core/bold/trash-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const TrashBinIcon = createIcon(Drawing, {
  width: 18,
  height: 21,
  color: colorTokens.warning.default,
});
