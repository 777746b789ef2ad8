/*
 * Shows the tips of the store in a list and, once that has loaded, scrolls to the position given
 * in the route. That position is an index into the same array from which the strip on home takes
 * its cards, so neither may sort or filter it alone. A pressed card opens its tip by id, not by
 * position.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { router } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Header, View } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import type { GardeningTip } from './schemas';
import { selectGardeningTips } from './slice';
import { TipCard } from './tip-card';

/** All tips; the one that was pressed on home comes into the middle. */
export function GardeningTipsList() {
  // The index comes as text, and is missing when the list was opened through the button for all
  // tips.
  const { selectedCardIndex = '0' } = useAppLocalSearchParams();
  const { tips } = useAppSelector(selectGardeningTips);
  const { bottom } = useSafeAreaInsets();
  const list = useRef<FlashListRef<GardeningTip>>(null);

  // Scrolls only once: cards that are measured later must not pull a reader back.
  const showChosenTip = () => {
    // Text that is no number gives NaN, which fails the comparison below, and the list stays at
    // its top.
    const index = Number.parseInt(selectedCardIndex, 10);
    // The first tip needs no scrolling. Index 3 brings the fourth card to the middle, as far as
    // the list's ends allow.
    if (index > 0) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
  };

  // onLoad comes after the first cards are drawn, so there is something to scroll. The bottom
  // inset is added to the padding so that the last card can rise above the screen's edge.
  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible withBottomBorder center={t('home:sections.gardeningTips')} />
      <FlashList
        ref={list}
        data={tips}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <TipCard
            tip={item}
            viewProps={{ mx: normalizedSizesWidth.size5, my: normalizedSizes.size2 }}
            onPress={() => router.push({ pathname: '/gardening-detail', params: { id: item.id } })}
          />
        )}
        onLoad={showChosenTip}
        contentContainerStyle={[styles.tips, { paddingBottom: normalizedSizes.size2 + bottom }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tips: { paddingTop: normalizedSizes.size2 } });
