/*
 * Pages through photographs that are each as wide as the screen. Scrolling is native; its offset
 * is turned into a page index and passed to the dots through a ref, so that the photographs do not
 * render again while a finger moves. Without photographs a plain box takes their place, and with a
 * single one there are neither dots nor bouncing.
 */
import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { Image } from '../image/image';
import { View } from '../view/view';
import { Pagination, type PaginationHandle } from './pagination';

type ImageCarouselProps = {
  /**
   * Previews are matched to these by index, so both lists need the same order; a missing preview
   * leaves that page without one.
   */
  imageUrls: string[];
  /** Small renditions of the same photographs, shown until these are there. */
  previewUrls?: (string | undefined)[];
  /**
   * Can only hide the dots: a single photograph has none either way.
   */
  showPagination?: boolean;
};

/** Photographs across the full width, one to a page. */
export function ImageCarousel({ imageUrls, previewUrls = [], showPagination = true }: ImageCarouselProps) {
  const dots = useRef<PaginationHandle>(null);
  const hasPages = imageUrls.length > 1;
  // On a screen 400 wide, an offset of 180 rounds to page 0 and one of 220 to page 1, so the dot
  // changes halfway. Where no dots are drawn the ref is null and the call is skipped.
  const followFinger = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    dots.current?.setActiveDotIndex(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH));

  if (imageUrls.length === 0) {
    return (
      <View center>
        <View style={styles.emptyImagePlaceholder} />
      </View>
    );
  }
  return (
    <View center>
      <ScrollView
        horizontal
        // Lets the arrow keys turn the pages.
        tabIndex={0}
        style={styles.pages}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        bounces={hasPages}
        scrollEventThrottle={16}
        onScroll={followFinger}
      >
        {imageUrls.map((url, index) => (
          <Image
            // biome-ignore lint/suspicious/noArrayIndexKey: the same photograph may come twice
            key={index}
            source={url}
            placeholder={previewUrls[index]}
            placeholderContentFit="cover"
            style={styles.image}
            contentFit="cover"
            cachePolicy="memory-disk"
            transition={150}
          />
        ))}
      </ScrollView>
      {showPagination && hasPages && (
        <Pagination ref={dots} totalDotCount={imageUrls.length} style={styles.pagination} />
      )}
    </View>
  );
}

/**
 * Shared by the photographs and the empty box, so that the screen below keeps its position whether
 * or not there are pictures. The width has to equal the divisor used for the page index.
 */
const page = {
  width: SCREEN_WIDTH,
  height: normalize(356, 'height'),
  backgroundColor: colorTokens.surface.backgroundSecondary,
};

const styles = StyleSheet.create({
  pages: { width: SCREEN_WIDTH },
  image: page,
  emptyImagePlaceholder: page,
  // White dots need a ground of their own: many plants stand in white pots.
  pagination: {
    position: 'absolute',
    bottom: normalizedSizes.size12,
    alignSelf: 'center',
    paddingVertical: normalizedSizes.size1,
    paddingHorizontal: normalizedSizes.size1,
    borderRadius: normalizedSizes.size4,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
