import { Ellipse, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { Defs, Svg, type SvgProps } from './svg';

const UPPER_LEAF = 'M50 84C30 34 72 2 138 4C142 62 108 106 50 84Z';
const LOWER_LEAF = 'M4 50C42 46 70 68 72 126C30 130 0 98 4 50Z';

/** The application mark: two leaves. */
export function AppIcon(props: SvgProps) {
  return (
    <Svg width={140} height={130} viewBox="0 0 140 130" fill="none" {...props}>
      <Path d={LOWER_LEAF} fill="url(#app-icon-lower)" />
      <Path d={UPPER_LEAF} fill="url(#app-icon-upper)" />
      <Defs>
        <LinearGradient id="app-icon-upper" x1="138" y1="4" x2="50" y2="92" gradientUnits="userSpaceOnUse">
          <Stop stopColor="#82EB53" />
          <Stop offset="0.360763" stopColor="#4BCD9D" />
        </LinearGradient>
        <LinearGradient id="app-icon-lower" x1="4" y1="50" x2="72" y2="126" gradientUnits="userSpaceOnUse">
          <Stop stopColor="#77DA4B" />
          <Stop offset="1" stopColor="#1EAA42" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}

/** The mark with a soft shadow between its leaves, drawn for a box of about 60 layout units. */
export function AppIconWithGradient(props: SvgProps) {
  return (
    <Svg width={24} height={24} fill="none" {...props}>
      <G transform="translate(2 3) scale(0.4)">
        <Path d={LOWER_LEAF} fill="url(#app-icon-soft-lower)" />
        <Ellipse cx="62" cy="84" rx="26" ry="9" fill="#000" fillOpacity={0.04} />
        <Path d={UPPER_LEAF} fill="url(#app-icon-soft-upper)" />
      </G>
      <Defs>
        <LinearGradient
          id="app-icon-soft-upper"
          x1="138"
          y1="4"
          x2="50"
          y2="92"
          gradientUnits="userSpaceOnUse"
        >
          <Stop stopColor="#82EB53" />
          <Stop offset="1" stopColor="#4BCD9D" />
        </LinearGradient>
        <LinearGradient
          id="app-icon-soft-lower"
          x1="4"
          y1="50"
          x2="72"
          y2="126"
          gradientUnits="userSpaceOnUse"
        >
          <Stop stopColor="#77DA4B" />
          <Stop offset="1" stopColor="#4BCD9D" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}
