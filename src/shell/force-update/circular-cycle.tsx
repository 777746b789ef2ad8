import Svg, { Path } from 'react-native-svg';
import { colorTokens } from '@/design-system/tokens';

/** Two arrows chasing each other in a ring: something newer is there. */
export function CircularCycle({ color = colorTokens.foreground.solidSecondary }: { color?: string }) {
  return (
    <Svg width={101} height={101} viewBox="0 0 101 101">
      <Path
        fill={color}
        fillRule="evenodd"
        d="M49.3 9A41.7 41.7 0 1 1 49.3 92.4A41.7 41.7 0 1 1 49.3 9ZM49.3 15.9A34.8 34.8 0 1 0 49.3 85.5A34.8 34.8 0 1 0 49.3 15.9ZM27.5 46.9A22.1 22.1 0 0 1 64.1 34.3L67.4 30.6L69.6 46.9L56.7 42.5L59.9 38.9A15.9 15.9 0 0 0 33.6 47.9A3.1 3.1 0 0 1 27.5 46.9ZM71.1 54.5A22.1 22.1 0 0 1 34.5 67.1L31.2 70.8L29 54.5L41.9 58.9L38.7 62.5A15.9 15.9 0 0 0 65 53.5A3.1 3.1 0 0 1 71.1 54.5Z"
      />
    </Svg>
  );
}
