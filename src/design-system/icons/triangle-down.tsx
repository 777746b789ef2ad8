/*
 * Draws a rounded triangle that points down, 23 by 19 unless told otherwise.
 */
import { Path } from 'react-native-svg';
import { colorTokens } from '../tokens';
import type { IconProps } from './create-icon';
import { Svg } from './svg';

/** The tip of a speech bubble. */
export function TriangleDown({ color = colorTokens.primary.default, ...props }: IconProps) {
  // Later props win, so callers can replace size and fill.
  return (
    <Svg width={23} height={19} viewBox="0 0 23 19" fill={color} {...props}>
      <Path d="M13.2 18a2 2 0 0 1-3.4 0L.3 3A2 2 0 0 1 2 0h19a2 2 0 0 1 1.7 3Z" />
    </Svg>
  );
}
