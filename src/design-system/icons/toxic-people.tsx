/*
 * Passes a filled standing person to createIcon, in the light warning colour.
 */
import Drawing from '@phosphor-icons/core/fill/person-fill.svg';
import { colorTokens } from '../tokens';
import { createIcon } from './create-icon';

export const ToxicPeople = createIcon(Drawing, { width: 24, height: 25, color: colorTokens.warning.light });
