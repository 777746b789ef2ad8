/*
 * Passes the folder's own repot drawing to createIcon, in primary.
 */
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';
import Drawing from './repot.svg';

export const RepotIcon = createIcon(Drawing, { width: 28, height: 29, color: colorTokens.primary.default });
