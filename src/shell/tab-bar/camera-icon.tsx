import type { ComponentProps } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { colorTokens } from '@/design-system/tokens';

type CameraIconProps = ComponentProps<typeof Svg> & { color?: string; bgColor?: string };

export const CAMERA_SIZE = 62;

export function CameraIcon({
  color = colorTokens.base.white,
  bgColor = colorTokens.primary.default,
  ...props
}: CameraIconProps) {
  return (
    <Svg width={CAMERA_SIZE} height={CAMERA_SIZE} viewBox="0 0 62 62" {...props}>
      <Circle cx={31} cy={31} r={31} fill={bgColor} />
      <Path
        fill={color}
        fillRule="evenodd"
        d="M18.5 25H22.6L24.7 21.9A3.4 3.4 0 0 1 27.5 20.4H34.5A3.4 3.4 0 0 1 37.3 21.9L39.4 25H43.5A4.5 4.5 0 0 1 48 29.5V43A4.5 4.5 0 0 1 43.5 47.5H18.5A4.5 4.5 0 0 1 14 43V29.5A4.5 4.5 0 0 1 18.5 25ZM31 28A7.6 7.6 0 1 0 31 43.2A7.6 7.6 0 1 0 31 28ZM31 31A4.6 4.6 0 1 1 31 40.2A4.6 4.6 0 1 1 31 31ZM42.2 29A1.6 1.6 0 1 0 42.2 32.2A1.6 1.6 0 1 0 42.2 29Z"
      />
      <Path
        fill={color}
        d="M47.5 10.3Q48.3 14.7 52.7 15.5Q48.3 16.3 47.5 20.7Q46.7 16.3 42.3 15.5Q46.7 14.7 47.5 10.3Z"
      />
    </Svg>
  );
}
