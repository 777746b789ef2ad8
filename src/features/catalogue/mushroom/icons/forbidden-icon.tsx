/*
 * Makes the filled prohibition sign an icon of 24 by 24 in the warning colour.
 */
import Drawing from '@phosphor-icons/core/fill/prohibit-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const ForbiddenIcon = createIcon(Drawing, {
  width: 24,
  height: 24,
  color: colorTokens.warning.default,
});
