import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

type PlantCareCardProps = { title: string; subtitle: string; Icon?: ReactNode; hasChevron?: boolean };

/** A fact about a plant, with its icon in a white square. */
export function PlantCareCard({ title, subtitle, Icon, hasChevron = false }: PlantCareCardProps) {
  return (
    <View
      row
      flex={1}
      centerX
      space={normalizedSizes.size4}
      py={normalizedSizes.size4_5}
      px={normalizedSizes.size5}
      radius={normalizedSizes.size4}
      color={colorTokens.secondary.default}
    >
      <View center style={styles.iconContainer}>
        {Icon}
      </View>
      <View flex={1} space={normalizedSizes.size0_5}>
        <Text variant="callout" weight="bold">
          {title}
        </Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {subtitle}
        </Text>
      </View>
      {hasChevron && <ChevronRight />}
    </View>
  );
}

const styles = StyleSheet.create({
  iconContainer: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.base.white,
    shadowColor: colorTokens.base.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1.41,
    elevation: 2,
  },
});
