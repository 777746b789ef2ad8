/*
 * Makes the filled fork and knife an icon of 24 by 24 in the success colour.
 */
import Drawing from '@phosphor-icons/core/fill/fork-knife-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const EdibleIcon = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.success.default });
