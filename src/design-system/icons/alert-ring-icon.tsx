import Drawing from '@phosphor-icons/core/fill/bell-ringing-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const AlertRingIcon = createIcon(Drawing, {
  width: 63,
  height: 62,
  color: colorTokens.foreground.ghostEmphasis,
});
