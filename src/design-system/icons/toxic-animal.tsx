/*
 * Passes a filled paw print to createIcon, in the light warning colour.
 */
import Drawing from '@phosphor-icons/core/fill/paw-print-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ToxicAnimal = createIcon(Drawing, { width: 24, height: 24, color: colorTokens.warning.light });
