import Drawing from '@phosphor-icons/core/fill/repeat-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const RepeatCycleIcon = createIcon(Drawing, {
  width: 24,
  height: 25,
  color: colorTokens.foreground.solidPrimary,
});
