/*
 * Passes a filled potted plant to createIcon, in the solid grey of the foreground tokens.
 */
import Drawing from '@phosphor-icons/core/fill/potted-plant-fill.svg';
import { createIcon } from '@/design-system/icons/create-icon';
import { colorTokens } from '@/design-system/tokens';

export const RosePlantIcon = createIcon(Drawing, {
  width: 24,
  height: 25,
  color: colorTokens.foreground.solidPrimary,
});
