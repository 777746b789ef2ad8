import Drawing from '@phosphor-icons/core/fill/chat-circle-dots-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const AskBotanistIcon = createIcon(Drawing, {
  width: 25,
  height: 24,
  color: colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
});
