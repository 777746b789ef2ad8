import { type ReactNode, useId } from 'react';
import { Ellipse, LinearGradient, Path, Stop } from 'react-native-svg';
import { Defs, Svg, type SvgProps } from './svg';

/** The application mark: two leaves. */
export function AppIcon(props: SvgProps) {
  return (
    <Svg width={140} height={130} viewBox="0 0 140 130" fill="none" {...props}>
      <Leaves upperEnd="0.360763" lowerEnd="#1EAA42" />
    </Svg>
  );
}

/** The mark in a square, with a soft shadow between its leaves. */
export function AppIconWithGradient(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="-5 -7 150 150" fill="none" {...props}>
      <Leaves upperEnd="1" lowerEnd="#4BCD9D">
        <Ellipse cx="62" cy="84" rx="26" ry="9" fill="#000" fillOpacity={0.04} />
      </Leaves>
    </Svg>
  );
}

type LeavesProps = { upperEnd: string; lowerEnd: string; children?: ReactNode };

function Leaves({ upperEnd, lowerEnd, children }: LeavesProps) {
  // An id of its own: a browser takes the first gradient of a name, and draws none when that one's screen is hidden.
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={`${id}upper`} x1="138" y1="4" x2="50" y2="92" gradientUnits="userSpaceOnUse">
          <Stop stopColor="#82EB53" />
          <Stop offset={upperEnd} stopColor="#4BCD9D" />
        </LinearGradient>
        <LinearGradient id={`${id}lower`} x1="4" y1="50" x2="72" y2="126" gradientUnits="userSpaceOnUse">
          <Stop stopColor="#77DA4B" />
          <Stop offset="1" stopColor={lowerEnd} />
        </LinearGradient>
      </Defs>
      <Path d="M4 50C42 46 70 68 72 126C30 130 0 98 4 50Z" fill={`url(#${id}lower)`} />
      {children}
      <Path d="M50 84C30 34 72 2 138 4C142 62 108 106 50 84Z" fill={`url(#${id}upper)`} />
    </>
  );
}
