/*
 * Makes an icon of the pin drawing, 23 by 35, in a muted foreground colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './pin.svg';

export const PinIcon = createIcon(Drawing, {
  width: 23,
  height: 35,
  color: colorTokens.foreground.lowEmphasis,
});
