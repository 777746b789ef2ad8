import Drawing from '@phosphor-icons/core/fill/potted-plant-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

const Icon = createIcon(Drawing, {
  width: 25,
  height: 25,
  color: colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
});

/** Always drawn at its own size. */
export function MyGardenIcon({ color }: { color?: string }) {
  return <Icon color={color} />;
}
