import type { SvgProps } from 'react-native-svg';
import Svg from 'react-native-svg';

/** Stands for every icon file. */
export default function Icon(props: SvgProps) {
  return <Svg {...props} />;
}
