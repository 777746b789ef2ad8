import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

const { primaryButton } = colorTokens.componentColors.buttons;

type CareToolsItemProps = {
  iconBackgroundColor: string;
  Icon: ReactNode;
  title: string;
  subtitle: string;
  onPress: () => void;
};

/** A tool with the button that opens it; the rest of the row does not react. */
export function CareToolsItem({ iconBackgroundColor, Icon, title, subtitle, onPress }: CareToolsItemProps) {
  return (
    <View row centerX py={normalizedSizes.size1_5}>
      <View center color={iconBackgroundColor} style={styles.iconWrapper}>
        {Icon}
      </View>
      <View flex={1}>
        <Text variant="footnote" weight="bold">
          {title}
        </Text>
        <Text variant="footnote2" color={colorTokens.foreground.solidPrimary}>
          {subtitle}
        </Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={`${t('common:use')}: ${title}`}
        style={styles.useButton}
        onPress={onPress}
      >
        <Text variant="footnote2" weight="semibold" color={primaryButton.fg2}>
          {t('common:use')}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  iconWrapper: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    marginRight: normalizedSizes.size3,
    borderRadius: normalizedSizes.size3,
  },
  useButton: {
    marginLeft: normalizedSizes.size2,
    paddingVertical: normalizedSizes.size1_5,
    paddingHorizontal: normalizedSizes.size5,
    borderRadius: normalizedSizes.size8,
    backgroundColor: primaryButton.lightBg,
  },
});
