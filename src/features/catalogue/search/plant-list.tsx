import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';

type PlantListProps<Plant> = Pick<
  FlashListProps<Plant>,
  'data' | 'renderItem' | 'ListFooterComponent' | 'onEndReached'
>;

/** Any number of plants under a search field: a drag closes the keyboard, a tap goes to the plant at once. */
export function PlantList<Plant extends { id: number }>(props: PlantListProps<Plant>) {
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<Plant>>(null);

  // Whoever has scrolled still sees the next search from its best match on. A list that comes in pages only grows.
  const answer = props.onEndReached ? undefined : props.data;
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [answer]);

  return (
    <FlashList
      ref={list}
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
