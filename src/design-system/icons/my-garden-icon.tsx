import Drawing from '@phosphor-icons/core/fill/potted-plant-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const MyGardenIcon = createIcon(Drawing, {
  width: 25,
  height: 25,
  color: colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
});
