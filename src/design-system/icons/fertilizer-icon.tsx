import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';
import Drawing from './fertilizer.svg';

export const FertilizerIcon = createIcon(Drawing, {
  width: 28,
  height: 29,
  color: colorTokens.primary.default,
});
