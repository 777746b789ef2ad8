import type { ComponentProps } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { colorTokens } from '@/design-system/tokens';

type CameraIconProps = ComponentProps<typeof Svg> & { color?: string; bgColor?: string };

export function CameraIcon({
  color = colorTokens.base.white,
  bgColor = colorTokens.primary.default,
  ...props
}: CameraIconProps) {
  return (
    <Svg width={62} height={62} viewBox="0 0 62 62" {...props}>
      <Circle cx={31} cy={31} r={31} fill={bgColor} />
      <Path
        fill={color}
        fillRule="evenodd"
        d="M27.2 20.6c.6-.9 1.5-1.4 2.6-1.4h4.4c1 0 2 .5 2.6 1.4l1.3 2h3.4a5 5 0 0 1 5 5v11.2a5 5 0 0 1-5 5h-19a5 5 0 0 1-5-5V27.600a5 5 0 0 1 5-5h3.400l1.300-2ZM32 39.600a6.800 6.800 0 1 0 0-13.600 6.800 6.800 0 0 0 0 13.600Zm0-2.800a4 4 0 1 0 0-8 4 4 0 0 0 0 8Zm9-7.400a1.500 1.500 0 1 0 0-3 1.500 1.500 0 0 0 0 3Z"
      />
      <Path
        fill={color}
        d="M47 11.500c.5 3.100 1.400 4 4.500 4.500-3.100.5-4 1.400-4.500 4.500-.5-3.100-1.400-4-4.500-4.500 3.100-.5 4-1.400 4.500-4.500Z"
      />
    </Svg>
  );
}
