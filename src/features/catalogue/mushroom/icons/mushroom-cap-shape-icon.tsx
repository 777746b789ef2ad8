/*
 * Makes the mushroom cap drawing an icon of 32 by 33 in the primary colour.
 */
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';
import Drawing from './mushroom-cap-shape.svg';

export const MushroomCapShapeIcon = createIcon(Drawing, {
  width: 32,
  height: 33,
  color: colorTokens.primary.default,
});
