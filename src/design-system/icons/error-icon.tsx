import { Circle, Path } from 'react-native-svg';
import { colorTokens } from '../tokens';
import { Svg, type SvgProps } from './svg';

export function ErrorIcon({ color = colorTokens.componentColors.icons.icon1, ...props }: SvgProps) {
  return (
    <Svg width={121} height={120} viewBox="0 0 121 120" fill="none" {...props}>
      <Circle cx={60.5} cy={60} r={60} fill={color} />
      <Path
        d="M60.5 31v34M60.5 88.5v.5"
        stroke={colorTokens.base.white}
        strokeWidth={15}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
