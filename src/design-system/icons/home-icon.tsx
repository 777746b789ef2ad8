/*
 * Passes a filled house to createIcon, coloured like an inactive tab bar item.
 */
import Drawing from '@phosphor-icons/core/fill/house-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const HomeIcon = createIcon(Drawing, {
  width: 25,
  height: 24,
  color: colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
});
