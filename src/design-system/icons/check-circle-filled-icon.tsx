import Drawing from '@phosphor-icons/core/fill/check-circle-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const CheckCircleFilledIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.componentColors.buttons.tertiaryButton.fg,
});
