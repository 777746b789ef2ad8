import { Path } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/create-icon';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens } from '@/design-system/tokens';

/** A leaf under a magnifying glass. */
export function NoResultIcon({
  color = colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
  ...props
}: IconProps) {
  return (
    <Svg width={100} height={100} viewBox="0 0 100 100" fill={color} {...props}>
      <Path d="M43 8a35 35 0 1 0 21.4 62.7l20.5 20.5a4.4 4.4 0 0 0 6.3-6.3L70.7 64.4A35 35 0 0 0 43 8Zm0 8a27 27 0 1 1 0 54 27 27 0 0 1 0-54Z" />
      <Path d="M58.4 27.6C41.6 26.3 29 32.4 28 44.6c-.3 3.9.7 7 2.3 9.4l11.9-11.9a1.8 1.8 0 0 1 2.6 2.6L28.6 60.9a1.8 1.8 0 1 0 2.6 2.6l3.5-3.5c2.3 1 4.6 1.4 7 1.2 12-1 18-14 16.7-33.6Z" />
    </Svg>
  );
}
