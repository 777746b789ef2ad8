/*
 * Lays entries out in columns of three inside a horizontal list that stops at whole columns. The
 * entries are cut into columns on each render, and the list positions them by arithmetic instead
 * of measuring. While it scrolls, the offset is turned into a column index and handed to the dots
 * through a ref, so that only the dots render again and not the list.
 */
import { useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { Pagination, type PaginationHandle } from '../image-carousel/pagination';
import { Text } from '../text/text';
import { View } from '../view/view';
import { HorizontalCarouselItem, ITEM_WIDTH } from './horizontal-carousel-item';

/**
 * The id is what a press reports. It need not be unique, because a row's key also holds its place
 * in the column.
 */
export type CarouselEntry = { id: number; title?: string; subtitle?: string; imageUrl?: string };

type HorizontalCarouselProps = {
  title?: string;
  items: CarouselEntry[];
  onPress?: (id: number) => void;
};

const ROWS = 3;
const COLUMN_GAP = normalizedSizesWidth.size5;
/**
 * The left padding of a column plus its item. Offsets, snapping and the active dot all rest on
 * this sum, so a change to the column's style has to be made here too.
 */
const COLUMN_WIDTH = COLUMN_GAP + ITEM_WIDTH;

/** Entries of the catalogue, three above each other, to leaf through column by column. */
export function HorizontalCarousel({ title, items, onPress }: HorizontalCarouselProps) {
  const dots = useRef<PaginationHandle>(null);
  // An empty list draws nothing, not even the title. The check stands after the hook, which has to
  // run on every render.
  if (items.length === 0) return null;

  // Seven entries give ceil(7 / 3) = 3 columns: entries 0 to 2, 3 to 5, and 6 alone, as slice
  // stops at the end of the array.
  const columns = Array.from({ length: Math.ceil(items.length / ROWS) }, (_, column) =>
    items.slice(column * ROWS, (column + 1) * ROWS),
  );
  // The active dot changes halfway between two columns: an offset of 1.4 column widths rounds to
  // index 1, one of 1.6 to index 2. The last row of a column has no line below it, however short
  // the column is.
  return (
    <View
      my={normalizedSizes.size2}
      py={normalizedSizes.size4}
      radius={normalizedSizes.size4}
      style={styles.box}
    >
      {title && (
        <Text role="heading" variant="body3" weight="semibold" style={styles.title}>
          {title}
        </Text>
      )}
      <FlatList
        horizontal
        data={columns}
        keyExtractor={(_, column) => String(column * ROWS + 1)}
        // In a browser `pagingEnabled` keeps the list from measuring where its columns are.
        getItemLayout={(_, index) => ({ index, length: COLUMN_WIDTH, offset: index * COLUMN_WIDTH })}
        renderItem={({ item: column }) => (
          <View style={styles.column}>
            {column.map(({ id, ...entry }, row) => (
              <HorizontalCarouselItem
                // biome-ignore lint/suspicious/noArrayIndexKey: an entry may come twice
                key={`${row}-${id}`}
                {...entry}
                showBorder={row < column.length - 1}
                onPress={() => onPress?.(id)}
              />
            ))}
          </View>
        )}
        // The interval is for phones; a browser stops at whole columns because of `pagingEnabled`.
        snapToInterval={COLUMN_WIDTH}
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          dots.current?.setActiveDotIndex(Math.round(nativeEvent.contentOffset.x / COLUMN_WIDTH))
        }
        contentContainerStyle={styles.columns}
      />
      <Pagination
        ref={dots}
        totalDotCount={columns.length}
        activeDotColor={colorTokens.base.black}
        style={styles.dots}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 0.5, borderColor: colorTokens.borders.default },
  title: { marginLeft: COLUMN_GAP },
  // Enough for the last column to reach the left edge.
  columns: { paddingRight: 4 * COLUMN_GAP },
  column: { paddingLeft: COLUMN_GAP },
  dots: { alignSelf: 'center' },
});
