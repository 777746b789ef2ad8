import Drawing from '@phosphor-icons/core/regular/info.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const InfoOutlineIcon = createIcon(Drawing, {
  width: 21,
  height: 21,
  color: colorTokens.warning.light,
});
