import { Path } from 'react-native-svg';
import { colorTokens } from '../tokens';
import { Svg, type SvgProps } from './svg';

type ChevronProps = Omit<SvgProps, 'color'>;

const chevron = (path: string) => (props: ChevronProps) => (
  <Svg width={11} height={18} viewBox="0 0 11 18" fill="none" {...props}>
    <Path
      d={path}
      stroke={colorTokens.primary.default}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

export const ChevronLightLeft = chevron('M9.5 1.5 2 9l7.5 7.5');
export const ChevronLightRight = chevron('M1.5 1.5 9 9l-7.5 7.5');
