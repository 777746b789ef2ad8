import Drawing from '@phosphor-icons/core/bold/arrow-right-bold.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ArrowRightIcon = createIcon(Drawing, {
  width: 15,
  height: 13,
  color: colorTokens.foreground.solidSecondary,
});
