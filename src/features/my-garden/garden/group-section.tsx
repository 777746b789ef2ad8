import { ScrollView, StyleSheet } from 'react-native';
import { GardenGroupCard, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { useGetGardenGroupsQuery } from '../endpoints';
import { getPreviews } from '../garden-lists';
import { selectGardenGroups } from '../slice';

/** The groups side by side. A single one has the whole width. */
export function GroupSection({ onAddPlant }: { onAddPlant: () => void }) {
  useGetGardenGroupsQuery();
  const groups = useAppSelector(selectGardenGroups);
  const canScroll = groups.length !== 1;
  return (
    <ScrollView
      horizontal
      scrollEnabled={canScroll}
      bounces={canScroll}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.groups, !canScroll && styles.single]}
    >
      {groups.map((group) => (
        <View key={group.id} flex={canScroll ? undefined : 1}>
          <GardenGroupCard
            id={String(group.id)}
            title={group.name}
            plantCount={group.count}
            images={getPreviews(group)}
            onAddPlant={onAddPlant}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  groups: { gap: normalizedSizes.size2, padding: normalizedSizes.size5 },
  single: { flexGrow: 1 },
});
