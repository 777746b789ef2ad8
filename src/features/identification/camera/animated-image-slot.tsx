import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { FadeIn, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedView, Image, View } from '@/components';
import { SCAN_FRAME } from '@/components/photos/prepare-photo';
import { t } from '@/core/translations';
import { CloseIcon } from '@/design-system/icons/close-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';

const SLOT_SIZE = normalizedSizes.size12;
const BORDER = 0.5;
const FLIGHT_MS = 750;

// The photo starts where the scan frame showed it.
const PHOTO_START_SIZE = SCAN_FRAME;
const PHOTO_START_LEFT_POSITION = (SCREEN_WIDTH - PHOTO_START_SIZE) / 2;
const PHOTO_START_TOP_POSITION = -(PHOTO_START_SIZE + normalizedSizes.size3);
const PHOTO_FINAL_SIZE = SLOT_SIZE - 1;
// Measured here: animated styles run on a phone's UI thread, where `normalize` cannot be called.
const REMOVE_LEFT_POSITION = normalize(30);

type AnimatedImageSlotProps = { path?: string; onRemovePress: () => void };

/** A place in the strip. Its photo flies in once, when the slot is created: give each photo a slot of its own. */
export function AnimatedImageSlot({ path, onRemovePress }: AnimatedImageSlotProps) {
  const progress = useSharedValue(0);
  const slotX = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, { duration: FLIGHT_MS }));
  }, [progress]);

  const photoPlace = useAnimatedStyle(() => {
    const between = (start: number, end: number) => interpolate(progress.get(), [0, 1], [start, end]);
    const size = between(PHOTO_START_SIZE, PHOTO_FINAL_SIZE);
    return {
      top: between(PHOTO_START_TOP_POSITION, BORDER),
      left: between(PHOTO_START_LEFT_POSITION, slotX.get() + BORDER),
      width: size,
      height: size,
    };
  });
  const buttonPlace = useAnimatedStyle(() => ({ left: slotX.get() + BORDER + REMOVE_LEFT_POSITION }));

  return (
    <>
      <View style={styles.slot} onLayout={({ nativeEvent }) => slotX.set(nativeEvent.layout.x)} />
      {path && (
        <>
          <AnimatedView pointerEvents="none" style={[styles.photo, photoPlace]}>
            <Image source={path} style={StyleSheet.absoluteFill} />
          </AnimatedView>
          <AnimatedView entering={FadeIn.delay(FLIGHT_MS)} style={[styles.remove, buttonPlace]}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('common:delete')}
              hitSlop={10}
              style={styles.removeCircle}
              onPress={onRemovePress}
            >
              <CloseIcon width={normalizedSizes.size1} height={normalizedSizes.size1} />
            </TouchableOpacity>
          </AnimatedView>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  slot: {
    width: SLOT_SIZE,
    height: SLOT_SIZE,
    borderRadius: normalizedSizes.size2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colorTokens.camera.uploadImageBgBorder,
    backgroundColor: colorTokens.camera.uploadImageBg,
  },
  photo: { position: 'absolute', zIndex: 1, borderRadius: normalizedSizes.size2, overflow: 'hidden' },
  remove: { position: 'absolute', zIndex: 2, top: normalizedSizes.size1 },
  removeCircle: {
    width: normalizedSizes.size3,
    height: normalizedSizes.size3,
    borderRadius: normalizedSizes.size1_5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.foreground.mediumEmphasis,
  },
});
