import Drawing from '@phosphor-icons/core/bold/plus-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const PlusIcon = createIcon(Drawing, {
  width: 14,
  height: 14,
  color: colorTokens.foreground.highEmphasis,
});
