import { StyleSheet } from 'react-native';
import * as drawings from '../icons/app-icon';
import type { SvgProps } from '../icons/svg';
import { View } from '../primitives/view';
import { colorTokens, normalizedSizes } from '../tokens';

type AppIconProps = SvgProps & { size?: number; variant?: 'default' | 'withGradient' };

/** The application mark on a soft shadow. */
export function AppIcon({ size = normalizedSizes.size15, variant = 'default', ...props }: AppIconProps) {
  const Drawing = variant === 'withGradient' ? drawings.AppIconWithGradient : drawings.AppIcon;
  return (
    <View style={styles.shadow}>
      <Drawing width={size} height={size} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  shadow: {
    shadowColor: colorTokens.foreground.highEmphasis,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.18,
    shadowRadius: 15,
    elevation: 14,
  },
});
