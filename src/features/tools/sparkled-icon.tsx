/*
 * Puts a sign given as path data and three sparkles into one SVG of 24 by 24 units. The remaining
 * props go to the SVG, so a caller sets the size there while the drawing keeps its proportions.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/create-icon';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

const SPARKLE =
  'M240 128a15.79 15.79 0 0 1-10.5 15l-63.44 23.07L143 229.5a16 16 0 0 1-30 0l-23.06-63.44L26.5 143a16 16 0 0 1 0-30l63.44-23.06L113 26.5a16 16 0 0 1 30 0l23.07 63.44L229.5 113a15.79 15.79 0 0 1 10.5 15Z';

export type SparkledIconProps = IconProps & {
  sparkColor1?: string;
  sparkColor2?: string;
  sparkColor3?: string;
};

/** A sign, drawn on a square of 256, among three sparkles. */
export function SparkledIcon({
  sign,
  color = colorTokens.primary.default,
  sparkColor1 = colorTokens.primary.dark,
  sparkColor2 = colorTokens.primary.dark,
  sparkColor3 = colorTokens.primary.natural,
  ...props
}: SparkledIconProps & { sign: string }) {
  // Each path is scaled first and moved afterwards. The sign's 256 units become 256 × 0.075 =
  // 19.2, so its square reaches from 1.6 to 20.8 across and from 3.8 to 23 down, inside the 24.
  return (
    <Svg viewBox="0 0 24 24" {...props}>
      <Path d={sign} fill={color} transform="translate(1.6 3.8) scale(0.075)" />
      <Path d={SPARKLE} fill={sparkColor1} transform="translate(0.4 17.2) scale(0.022)" />
      <Path d={SPARKLE} fill={sparkColor2} transform="translate(15.4 2.6) scale(0.025)" />
      <Path d={SPARKLE} fill={sparkColor3} transform="translate(20 0.2) scale(0.0145)" />
    </Svg>
  );
}
