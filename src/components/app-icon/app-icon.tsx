import { StyleSheet } from 'react-native';
import * as drawings from '@/design-system/icons/app-icon';
import type { SvgProps } from '@/design-system/icons/svg';
import { normalizedSizes, rgba } from '@/design-system/tokens';
import { View } from '../view/view';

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
  // Follows the leaves; a box shadow would draw the box.
  shadow: { filter: `drop-shadow(0px 0px 15px ${rgba('black', 0.18)})` },
});
