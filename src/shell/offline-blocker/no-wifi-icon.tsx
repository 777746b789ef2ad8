import Svg, { Path } from 'react-native-svg';
import { colorTokens } from '@/design-system/tokens';

/** A wireless signal, split by an exclamation mark. */
export function NoWifiIcon() {
  return (
    <Svg width={85} height={65} viewBox="0 0 85 65">
      <Path
        fill={colorTokens.foreground.solidSecondary}
        d="M1.6 24.5A56.8 56.8 0 0 1 28.8 8.9A3.8 3.8 0 0 1 30.6 16.3A49.2 49.2 0 0 0 7.1 29.8A3.8 3.8 0 0 1 1.6 24.5ZM56.2 8.9A56.8 56.8 0 0 1 83.4 24.5A3.8 3.8 0 0 1 77.9 29.8A49.2 49.2 0 0 0 54.4 16.3A3.8 3.8 0 0 1 56.2 8.9ZM17.5 39.8A34.8 34.8 0 0 1 28.3 32.2A3.8 3.8 0 0 1 31.4 39.2A27.2 27.2 0 0 0 22.9 45.1A3.8 3.8 0 0 1 17.5 39.8ZM56.7 32.2A34.8 34.8 0 0 1 67.5 39.8A3.8 3.8 0 0 1 62.1 45.1A27.2 27.2 0 0 0 53.6 39.2A3.8 3.8 0 0 1 56.7 32.2ZM38.5 4A4 4 0 0 1 46.5 4L45.8 42A3.3 3.3 0 0 1 39.2 42ZM42.5 53A6 6 0 0 1 42.5 65A6 6 0 0 1 42.5 53Z"
      />
    </Svg>
  );
}
