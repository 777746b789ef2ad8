/*
 * Binds two filled drawings to one size, 20 by 20, and to the warning and success colours, for the
 * marks on compatibility tiles.
 */
import Check from '@phosphor-icons/core/fill/check-circle-fill.svg';
import Ban from '@phosphor-icons/core/fill/prohibit-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

const size = { width: 20, height: 20 };

export const BanIcon = createIcon(Ban, { ...size, color: colorTokens.warning.default });
export const CircleCheck = createIcon(Check, { ...size, color: colorTokens.success.default });
