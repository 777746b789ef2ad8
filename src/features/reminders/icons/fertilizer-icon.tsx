import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './fertilizer.svg';

export const FertilizerIcon = createIcon(Drawing, {
  width: 28,
  height: 29,
  color: colorTokens.primary.default,
});
