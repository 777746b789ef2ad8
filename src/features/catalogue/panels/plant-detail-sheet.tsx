/*
 * Draws a modal sheet with a name, a scrolling description and a round picture that rises above
 * the top edge. The caller owns `sheetRef` and opens the sheet with it; the cross and the done
 * button hide it through the same ref. The only state kept here is whether the picture is visible,
 * which follows the sheet's animation.
 */
import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AnimatedView, Button, Close, Picture, Sheet, type SheetHandle, Text } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

type PlantDetailSheetProps = {
  sheetRef: RefObject<SheetHandle | null>;
  plantDetail: { name?: string | null; image?: string | null; description?: string | null };
};

/**
 * Of these 220, 88 stand above the edge and 132 lie inside the sheet. The top padding of 88 and
 * the name's top margin together have to keep the text clear of those 132, so check them when
 * changing either number.
 */
const PICTURE_SIZE = 220;
/** How much of the picture stands above the sheet. */
const OVERHANG = 88;

/** Tells of one thing that a page only names, under a large round picture. */
export function PlantDetailSheet({ sheetRef, plantDetail }: PlantDetailSheetProps) {
  const { name, image, description } = plantDetail;
  // Follows the position that the sheet is moving to: 0 or more shows the picture, and -1 hides
  // it. While hidden it also takes no touches, as opacity alone would leave an unseen area to
  // press. While visible, `box-none` lets touches pass through the wrapper, which spans the full
  // width, but not through the picture.
  const [isPictureVisible, setIsPictureVisible] = useState(true);
  const close = () => sheetRef.current?.hide();
  return (
    <Sheet
      ref={sheetRef}
      isModal
      // Only a detached sheet lets its content stand out.
      detached
      showHandle={false}
      showClose={false}
      useScrollView={false}
      enableContentPanningGesture={false}
      backgroundStyle={styles.corners}
      style={[styles.corners, styles.content]}
      // Below the edge of the screen the sheet is gone, but the picture would still look over it.
      onAnimate={(_from, to) => setIsPictureVisible(to >= 0)}
    >
      <AnimatedView
        centerX
        style={[
          styles.overhang,
          { opacity: isPictureVisible ? 1 : 0, pointerEvents: isPictureVisible ? 'box-none' : 'none' },
        ]}
      >
        <Picture address={image} markSize={normalizedSizes.size28} style={styles.picture} />
      </AnimatedView>
      <Close color={colorTokens.foreground.lowEmphasis} style={styles.close} onPress={close} />
      <Text role="heading" variant="headline2" weight="bold" center style={styles.name}>
        {name}
      </Text>
      <ScrollView style={styles.description}>
        <Text center color={colorTokens.foreground.mediumEmphasis}>
          {description || '-'}
        </Text>
      </ScrollView>
      <Button
        title={t('common:done')}
        innerViewProps={{ color: colorTokens.base.black }}
        style={styles.done}
        onPress={close}
      />
    </Sheet>
  );
}

/**
 * The description is as tall as its text, up to 270, and scrolls beyond that; `flexGrow: 0` stops
 * it from filling spare height. Half of `PICTURE_SIZE`, 110, as radius makes the picture a circle.
 */
const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: normalizedSizes.size7, borderTopRightRadius: normalizedSizes.size7 },
  content: { paddingTop: OVERHANG },
  overhang: {
    position: 'absolute',
    top: -OVERHANG,
    left: 0,
    right: 0,
    transitionProperty: 'opacity',
    transitionDuration: 220,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
  close: {
    position: 'absolute',
    top: normalizedSizes.size5,
    right: 0,
    backgroundColor: colorTokens.base.white,
  },
  name: { marginTop: normalizedSizes.size16 },
  description: { flexGrow: 0, maxHeight: 270, marginTop: normalizedSizes.size3 },
  done: { marginTop: normalizedSizes.size8 },
});
