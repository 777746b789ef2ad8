/*
 * Lays out a detail page so that it fills the screen even with little content and makes room for
 * the keyboard and the bottom inset. A chain of `flexGrow` runs from the scrolled content through
 * the sheet to the page, which stretches the background down to the end. The footer lies outside
 * the scroll view, and callers can steer and follow that view through `ref` and `onScroll`.
 */
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, ImageCarousel, View } from '@/components';
import { keyboardDismissMode } from '@/components/keyboard/dismiss-mode';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

const { surface, borders, tertiary } = colorTokens;

type PlantDetailLayoutProps = {
  children: ReactNode;
  coverImages?: string[];
  /** See `ImageCarousel`. */
  coverPreviews?: (string | undefined)[];
  /**
   * `false` stops scrolling by touch; calls through `ref` still scroll.
   */
  scrollable?: boolean;
  /**
   * Colours the page and what lies behind the scroll view; the strip around the handle and the
   * footer keep the primary background.
   */
  backgroundColor?: string;
  /** Stays below the page while it scrolls. */
  footerActions?: ReactNode;
  onScroll?: ScrollViewProps['onScroll'];
  ref?: Ref<ScrollView>;
};

/** The frame of a plant's page: photographs, and a sheet over their lower edge that scrolls up with them. */
export function PlantDetailLayout({
  children,
  coverImages = [],
  coverPreviews,
  scrollable = true,
  backgroundColor = surface.backgroundPrimary,
  footerActions,
  onScroll,
  ref,
}: PlantDetailLayoutProps) {
  // The inset is paid once, by whatever comes last. With a `bottom` of 34, content without a
  // footer gets 34; with one, the content gets 0 and the footer `size2` + 34.
  const { bottom } = useSafeAreaInsets();
  // `handled` lets a button in the page take a tap while the keyboard is open; otherwise the first
  // tap would only close the keyboard.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.fill}>
      <View flex={1} color={backgroundColor}>
        <ScrollView
          ref={ref}
          contentContainerStyle={[styles.content, { paddingBottom: footerActions ? 0 : bottom }]}
          scrollEnabled={scrollable}
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={keyboardDismissMode}
        >
          <CloseButton />
          <ImageCarousel imageUrls={coverImages} previewUrls={coverPreviews} />
          <View style={styles.sheet}>
            <View style={styles.handle} />
            <View color={backgroundColor} style={styles.page}>
              {children}
            </View>
          </View>
        </ScrollView>
      </View>
      {footerActions && (
        <View style={[styles.footer, { paddingBottom: normalizedSizes.size2 + bottom }]}>
          {footerActions}
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

/**
 * The negative margin pulls the sheet up over the pictures by `size8`, so that its rounded corners
 * show against them.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    marginTop: -normalizedSizes.size8,
    borderTopLeftRadius: normalizedSizes.size4,
    borderTopRightRadius: normalizedSizes.size4,
    backgroundColor: surface.backgroundPrimary,
  },
  handle: {
    alignSelf: 'center',
    width: normalizedSizes.size11,
    height: normalizedSizes.size1_5,
    marginVertical: normalizedSizes.size3,
    borderRadius: normalizedSizes.size1_5,
    backgroundColor: tertiary.light,
  },
  page: { flexGrow: 1, overflow: 'hidden' },
  footer: {
    paddingTop: normalizedSizes.size4,
    paddingHorizontal: normalizedSizes.size5,
    borderTopWidth: 0.5,
    borderTopColor: borders.default,
    backgroundColor: surface.backgroundPrimary,
  },
});
