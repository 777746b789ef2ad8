/*
 * Renders a titled list of identified plants, the plant name of each above its botanical name. The
 * component keeps no state and draws the entries in the order in which they arrive, so any sorting
 * has to be done before they are passed in. Only the entries sit in the scroll view, which leaves
 * the title in place while they move; nestedScrollEnabled lets them scroll on Android inside
 * another scroll view. An empty array leaves just the title.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { colorTokens, fonts, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import type { PlantStatistics } from '../schemas';

type RecentPlantsContentProps = { title: string; recentPlants: PlantStatistics['identify']['recentPlants'] };

/** The latest identifications; a long list scrolls by itself. */
export const RecentPlantsContent = ({ title, recentPlants }: RecentPlantsContentProps) => (
  <View space={normalizedSizes.size3} p={normalizedSizes.size4}>
    <Text variant="footnote2" color={colorTokens.foreground.lowEmphasis}>
      {title}
    </Text>
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.entries}
    >
      {recentPlants.map(({ activityDate, data }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two photos of one plant may share their moment
        <View key={`${activityDate}_${position}`} space={normalizedSizes.size0_5}>
          <Text variant="callout" weight="bold" style={styles.name}>
            {data.plant_name}
          </Text>
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis} style={styles.botanicalName}>
            {data.botanical_name}
          </Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

/**
 * The height is capped, not fixed, so a short list takes no more room than its entries need.
 */
const styles = StyleSheet.create({
  // Ends within the fourth entry, which shows that there is more.
  list: { maxHeight: normalize(228, 'height') },
  name: { lineHeight: fonts.callout.lineHeight },
  botanicalName: { lineHeight: fonts.footnote.lineHeight },
  entries: { gap: normalizedSizes.size5 },
});
