/*
 * Passes a filled warning sign to createIcon, in the default warning colour.
 */
import Drawing from '@phosphor-icons/core/fill/warning-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const WarningIcon = createIcon(Drawing, { width: 18, height: 19, color: colorTokens.warning.default });
