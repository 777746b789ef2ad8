import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

type SheetOptionCardProps = {
  Icon: ComponentType<IconProps>;
  title: string;
  subtitle: string;
  onPress: () => void;
};

/** One choice of an option sheet. */
export function SheetOptionCard({ Icon, title, subtitle, onPress }: SheetOptionCardProps) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <View row centerX space={normalizedSizes.size5} py={normalizedSizes.size4} style={styles.row}>
        <Icon
          width={normalizedSizes.size6}
          height={normalizedSizes.size6}
          color={colorTokens.foreground.highEmphasis}
        />
        <View flex={1}>
          <Text variant="body3" weight="bold">
            {title}
          </Text>
          <Text variant="footnote" color={colorTokens.foreground.solidPrimary}>
            {subtitle}
          </Text>
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    borderBottomWidth: 0.5,
    borderColor: colorTokens.componentColors.borders.primaryBorder.border,
  },
});
