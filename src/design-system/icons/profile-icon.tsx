/*
 * Passes a filled user figure to createIcon, coloured like an inactive tab bar item.
 */
import Drawing from '@phosphor-icons/core/fill/user-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ProfileIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
});
