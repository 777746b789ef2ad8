import { Path } from 'react-native-svg';
import { colorTokens } from '../tokens';
import { Svg } from './svg';

/** Two leaves behind a pot, whose white outline keeps them apart. Always drawn at its own size. */
export function MyGardenIcon({
  color = colorTokens.componentColors.buttons.tabBarButtons.fgDisabled,
}: {
  color?: string;
}) {
  return (
    <Svg width={25} height={25} viewBox="0 0 25 25" fill="none">
      <Path d="M11.9 15.5C12 11 9.4 7 3.2 6.6C2.9 12.1 6 15.6 11.9 15.5Z" fill={color} />
      <Path d="M12.3 15.5C11.2 8.6 14.6 2.6 21.8 2.2C22.6 9.6 19 14.8 12.3 15.5Z" fill={color} />
      <Path
        d="M5.9 13.4H19.1C19.8 13.4 20.3 14 20.1 14.7L18.5 21.4C18.2 22.6 17.3 23.3 16.1 23.3H8.9C7.7 23.3 6.8 22.6 6.5 21.4L4.9 14.7C4.7 14 5.2 13.4 5.9 13.4Z"
        fill={color}
        stroke={colorTokens.base.white}
        strokeWidth={1.6}
      />
    </Svg>
  );
}
