/*
 * Draws two shapes in one 63 by 62 box, each moved and scaled by its own group. The camera's lower
 * edge lands at 216 * 0.145 - 3.5, about 27.8, and the hand's upper edge at 112 * 0.245 + 8.5,
 * about 35.9, so a gap stays between them.
 */
import { G, Path } from 'react-native-svg';
import { colorTokens } from '../tokens';
import type { IconProps } from './create-icon';
import { Svg } from './svg';

/** An open hand that holds a camera. */
export function HandCameraFilledIcon({ color = colorTokens.base.white, ...props }: IconProps) {
  // The caller's props come last, so a given width or height replaces the default while the
  // viewBox scales both shapes together.
  return (
    <Svg width={63} height={62} viewBox="0 0 63 62" fill={color} {...props}>
      <G transform="translate(1 8.5) scale(0.245)">
        <Path d="M230.33 141.06a24.43 24.43 0 0 0-21.24-4.23l-41.84 9.62A28 28 0 0 0 140 112H89.94a31.82 31.82 0 0 0-22.63 9.37L44.69 144H16a16 16 0 0 0-16 16v40a16 16 0 0 0 16 16h104a7.93 7.93 0 0 0 1.94-.24l64-16a7.35 7.35 0 0 0 1.2-.4L226 182.82l.44-.2a24.6 24.6 0 0 0 3.93-41.56Zm-10.9 27.15-38 16.18L119 200H56v-44.69l22.63-22.62A15.86 15.86 0 0 1 89.94 128H140a12 12 0 0 1 0 24h-28a8 8 0 0 0 0 16h32a8.32 8.32 0 0 0 1.79-.2l67-15.41.31-.08a8.6 8.6 0 0 1 6.3 15.9Z" />
      </G>
      <G transform="translate(24.5 -3.5) scale(0.145)">
        <Path d="M208 56h-27.72l-13.63-20.44A8 8 0 0 0 160 32H96a8 8 0 0 0-6.65 3.56L75.71 56H48a24 24 0 0 0-24 24v112a24 24 0 0 0 24 24h160a24 24 0 0 0 24-24V80a24 24 0 0 0-24-24Zm-44 76a36 36 0 1 1-36-36 36 36 0 0 1 36 36Z" />
      </G>
    </Svg>
  );
}
