import Svg, { Path } from 'react-native-svg';
import { colorTokens } from '@/design-system/tokens';

/** Two arrows chasing each other in a ring: something newer is there. */
export function CircularCycle({ color = colorTokens.foreground.solidSecondary }: { color?: string }) {
  return (
    <Svg width={101} height={101} viewBox="0 0 101 101">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M49.300 9a41.700 41.700 0 1 1 0 83.400 41.700 41.700 0 0 1 0-83.400Zm0 6.900a34.800 34.800 0 1 0 0 69.600 34.800 34.800 0 0 0 0-69.600Z"
      />
      <Path
        fill={color}
        d="M31.500 48.200a18.300 18.300 0 0 1 31-10.700l3.900-3.900c1-1 2.600-.3 2.600 1.100v12c0 .9-.7 1.600-1.600 1.600h-12c-1.400 0-2.100-1.700-1.100-2.700l3.700-3.700a11.600 11.600 0 0 0-19.700 6.900 3.400 3.400 0 0 1-3.400 3c-2 0-3.600-1.600-3.400-3.600ZM67.100 53.200a18.300 18.300 0 0 1-31 10.700l-3.900 3.900c-1 1-2.600.3-2.600-1.100v-12c0-.9.700-1.600 1.600-1.600h12c1.400 0 2.100 1.700 1.100 2.700l-3.700 3.700a11.600 11.600 0 0 0 19.700-6.900 3.400 3.400 0 0 1 3.400-3c2 0 3.600 1.600 3.400 3.600Z"
      />
    </Svg>
  );
}
