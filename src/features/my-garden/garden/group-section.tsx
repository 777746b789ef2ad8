/*
 * Requests the garden's groups and draws them from the slice as a horizontal strip of cards.
 * Whenever the strip's content changes size, the groups are compared with those of the previous
 * change, and the strip scrolls to its end if a new one stands last.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GardenGroupCard, SteadyView, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { normalizedSizes } from '@/design-system/tokens';
import { useGetGardenGroupsQuery } from '../endpoints';
import { getPreviews } from '../garden-lists';
import { selectGardenGroups } from '../slice';

/** The groups side by side. A single one has the whole width. */
export function GroupSection({ onAddPlant }: { onAddPlant: () => void }) {
  // Called for its request alone: the result goes unused here, and the cards are drawn from the
  // slice.
  useGetGardenGroupsQuery();
  const groups = useAppSelector(selectGardenGroups);
  // A single group fills the width through flex, so there is nothing to scroll to.
  const canScroll = groups.length !== 1;
  const strip = useRef<ScrollView>(null);
  // A ref rather than state, since remembering the groups must not cause another render.
  const drawnGroups = useRef(groups);

  /** A group that has just been made comes last, out of sight. */
  const showNewGroup = () => {
    // With nothing known yet, the first load doesn't scroll: from no groups to 1, 2 the strip
    // stays put, from 1, 2 to 1, 2, 3 it goes to the end. After a removal the last group is an old
    // one, so it stays put too.
    const known = drawnGroups.current.map(({ id }) => id);
    const last = groups.at(-1);
    if (last && known.length > 0 && !known.includes(last.id)) strip.current?.scrollToEnd();
    drawnGroups.current = groups;
  };

  return (
    <SteadyView shown={groups.length}>
      <ScrollView
        ref={strip}
        horizontal
        scrollEnabled={canScroll}
        bounces={canScroll}
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={[styles.groups, !canScroll && styles.single]}
        onContentSizeChange={showNewGroup}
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
    </SteadyView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  groups: { gap: normalizedSizes.size2, padding: normalizedSizes.size5 },
  single: { flexGrow: 1 },
});
