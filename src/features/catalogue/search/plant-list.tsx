import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';

type PlantListProps<Plant> = Pick<
  FlashListProps<Plant>,
  'data' | 'renderItem' | 'ListFooterComponent' | 'onEndReached'
> & { ref?: Ref<FlashListRef<Plant>> };

/** Any number of plants under a search field: a drag closes the keyboard, a tap goes to the plant at once. */
export function PlantList<Plant extends { id: number }>(props: PlantListProps<Plant>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlashList
      keyExtractor={({ id }) => String(id)}
      // Holding on to the former first hit, the list would leave the best ones above its edge.
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode={keyboardDismissMode}
      contentContainerStyle={{ paddingBottom: bottom }}
      {...props}
    />
  );
}
