/*
 * Draws the shutter symbol in white, scaled from a view box of 76 units.
 */
import { Circle } from 'react-native-svg';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';

const { white } = colorTokens.base;
const SIZE = normalize(76);

/** The shutter: a disc in a ring. */
export function CameraShotIcon() {
  // The ring's stroke covers radii 34 to 38, just touching the box; the disc ends at 30, leaving a
  // gap of 4.
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 76 76">
      <Circle cx={38} cy={38} r={36} fill="none" stroke={white} strokeWidth={4} />
      <Circle cx={38} cy={38} r={30} fill={white} />
    </Svg>
  );
}
