import Drawing from '@phosphor-icons/core/bold/x-bold.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CloseIcon = createIcon(Drawing, {
  width: 12,
  height: 12,
  viewBox: '28 28 200 200',
  color: colorTokens.base.white,
});
