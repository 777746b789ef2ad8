/*
 * Passes a filled shield with a check mark to createIcon, in success green.
 */
import Drawing from '@phosphor-icons/core/fill/shield-check-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const SafeIcon = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.success.default });
