import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDebounced } from '@/core/use-debounced';
import { playHaptic } from '@/platform/haptics';
import { AnimatedText } from '../animated-text/animated-text';
import { useGestures } from '../sheet/late';
import { KNOB_SIZE, SLIDER_WIDTH, styles } from './styles';

type SliderProps = {
  start?: number;
  min?: number;
  max?: number;
  unit?: string;
  /** Receives the value, also the first one, once it has stood still for 200 ms. */
  onChange?: (value: number) => void;
  'aria-label'?: string;
};

const MAX_VALUE = SLIDER_WIDTH - KNOB_SIZE;
const KEY_STEPS: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  Home: -Infinity,
  End: Infinity,
};

/** Picks a whole number. The knob keeps its place when the range changes, and is read in the new one. */
export function Slider({
  start = 0,
  min = 0,
  max = 100,
  unit = '%',
  onChange,
  'aria-label': label,
}: SliderProps) {
  const { Gesture, GestureDetector, GestureHandlerRootView } = useGestures();
  const offset = useSharedValue(((start - min) / (max - min)) * MAX_VALUE);
  const value = useDerivedValue(() => Math.round(min + (offset.get() / MAX_VALUE) * (max - min)));
  const text = useDerivedValue(() => `${value.get()}${unit}`);
  const [spokenValue, setSpokenValue] = useState(Math.round(start));

  const settle = useDebounced((position: number) => {
    const settled = Math.round(min + (position / MAX_VALUE) * (max - min));
    setSpokenValue(settled);
    if (!onChange) return;
    onChange(settled);
    void playHaptic('medium');
  }, 200);
  const readAnew = useEffectEvent(() => settle(offset.get()));
  useEffect(() => readAnew(), [min, max, unit]);

  const move = (change: number) => {
    'worklet';
    // `offset` isn't read again once it is set: called for a screen reader, this runs where a phone sees that late.
    const place = offset.get();
    const position = Math.abs(place) > MAX_VALUE ? place : Math.min(Math.max(place + change, 0), MAX_VALUE);
    offset.set(position);
    scheduleOnRN(settle, position);
  };
  const drag = Gesture.Pan()
    .hitSlop(10)
    .onChange(({ changeX }) => move(changeX));

  const step = (steps: number) => move((steps * MAX_VALUE) / (max - min));
  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
      const steps = KEY_STEPS[event.nativeEvent.key];
      if (!steps) return;
      event.preventDefault(); // or the page scrolls
      step(steps);
    },
  };

  const knobPlace = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const fillWidth = useAnimatedStyle(() => ({ width: offset.get() + KNOB_SIZE / 2 }));

  return (
    // A root of its own, because a slider may stand in a window that the application's root does not reach.
    <GestureHandlerRootView style={styles.box}>
      <View style={styles.track}>
        <Animated.View style={[styles.fill, fillWidth]} />
        <GestureDetector gesture={drag}>
          <Animated.View
            accessible
            role="slider"
            aria-label={label}
            aria-valuemin={min}
            aria-valuemax={max}
            aria-valuenow={spokenValue}
            aria-valuetext={`${spokenValue}${unit}`}
            accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
            onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
            {...keyboard}
            style={[styles.knob, knobPlace]}
          />
        </GestureDetector>
      </View>
      <AnimatedText text={text} style={styles.value} />
    </GestureHandlerRootView>
  );
}
