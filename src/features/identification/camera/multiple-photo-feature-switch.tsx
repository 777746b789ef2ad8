/*
 * A switch of two halves with a thumb that slides beneath the labels. A press changes the mode at
 * once and starts the slide; the owner hears of the mode through an effect. The thumb's offset is
 * a shared value that also drives the label colours, so movement and colour stay together without
 * a render per frame.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimatedView, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { CameraFeatureType } from '../constants';

const { activeBg, passiveBg, fg, fgDisabled } = colorTokens.componentColors.buttons.switchButtons;

// Wide enough for "Identifisere": not every language has a word as short as English.
const TOTAL_WIDTH = normalize(240);
const TOTAL_HEIGHT = normalize(57, 'height');
/**
 * With a width of 240 before scaling, each half takes 120, which is also the distance that the
 * thumb travels.
 */
const SWITCH_BUTTON_WIDTH = TOTAL_WIDTH / 2;
const INSET = normalizedSizes.size1_5;
const THUMB_HEIGHT = TOTAL_HEIGHT - 2 * INSET;

type MultiplePhotoFeatureSwitchProps = { onChange?: (mode: CameraFeatureType) => void };

/** Chooses between one photo and a set. It tells its mode from the start, so that its owner never has to guess. */
export function MultiplePhotoFeatureSwitch({ onChange }: MultiplePhotoFeatureSwitchProps) {
  const [mode, setMode] = useState<CameraFeatureType>(CameraFeatureType.SINGLE);
  // A ref and not state: a second press must see it at once, and no redraw is needed for it.
  const isAnimating = useRef(false);
  const offset = useSharedValue(0);
  const thumbPlace = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // Runs on mount, after a change of mode and whenever the callback is a new function. An owner
  // should therefore keep its callback stable, or it hears the same mode again.
  useEffect(() => onChange?.(mode), [mode, onChange]);

  const endSlide = () => {
    isAnimating.current = false;
  };
  // A press during the slide, or on the half already chosen, is dropped and not queued.
  const choose = (next: CameraFeatureType) => {
    if (isAnimating.current || next === mode) return;
    isAnimating.current = true;
    const place = next === CameraFeatureType.MULTIPLE ? SWITCH_BUTTON_WIDTH : 0;
    // The animation's callback runs on the UI thread, where the ref can't be reached; the end of
    // the slide is therefore passed back to the JavaScript thread.
    offset.set(withTiming(place, { duration: 300 }, () => scheduleOnRN(endSlide)));
    setMode(next);
  };

  // The thumb comes first so that it lies below the labels. The halves follow the order of the
  // enum, whereas offset 0 means single: that value has to stay first.
  return (
    <View row role="radiogroup" style={styles.track}>
      <AnimatedView style={[styles.thumb, thumbPlace]} />
      {Object.values(CameraFeatureType).map((half) => (
        <Pressable
          key={half}
          role="radio"
          aria-checked={half === mode}
          style={styles.half}
          onPress={() => choose(half)}
        >
          <Label mode={half} offset={offset} />
        </Pressable>
      ))}
    </View>
  );
}

/** Turns dark as the thumb slides beneath it. */
function Label({ mode, offset }: { mode: CameraFeatureType; offset: SharedValue<number> }) {
  // The colours belong to offset 0 and to a full slide. The single label goes from fg to
  // fgDisabled, the other the opposite way; at 60 of 120 both are halfway.
  const colors = mode === CameraFeatureType.SINGLE ? [fg, fgDisabled] : [fgDisabled, fg];
  const color = useAnimatedStyle(() => ({
    color: interpolateColor(offset.get(), [0, SWITCH_BUTTON_WIDTH], colors),
  }));
  return (
    <Text animated variant="callout" weight="bold" style={color}>
      {t(`identification:cameraFeatureType.${mode}`)}
    </Text>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    width: TOTAL_WIDTH,
    height: TOTAL_HEIGHT,
    borderRadius: TOTAL_HEIGHT / 2,
    backgroundColor: activeBg,
  },
  thumb: {
    position: 'absolute',
    top: INSET,
    left: INSET,
    width: SWITCH_BUTTON_WIDTH - 2 * INSET,
    height: THUMB_HEIGHT,
    borderRadius: THUMB_HEIGHT / 2,
    backgroundColor: passiveBg,
  },
  half: { width: SWITCH_BUTTON_WIDTH, alignItems: 'center', justifyContent: 'center' },
});
