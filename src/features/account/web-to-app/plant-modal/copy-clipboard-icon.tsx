import Drawing from '@phosphor-icons/core/fill/clipboard-text-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const CopyClipboardIcon = createIcon(Drawing, {
  width: 28,
  height: 27,
  color: colorTokens.base.white,
});
