import { type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { useDebounced } from '@/core/use-debounced';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { playTouchSound } from '@/platform/touch-sound';

const ROW_HEIGHT = normalizedSizes.size9;
/** Empty rows let the first and the last value reach the middle. */
const ROWS_BESIDE = [1, 2, 3, 4];
const PICKER_WIDTH = normalize(257);
const KEY_STEPS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/** Wheels side by side, with one bar across them that marks what is chosen. */
export function WheelPicker({ children }: { children: ReactNode }) {
  return (
    <View row style={styles.picker}>
      <View style={styles.bar} />
      {children}
    </View>
  );
}

type WheelProps<Value extends string> = {
  'aria-label': string;
  values: readonly Value[];
  /** What is chosen. */
  value: NoInfer<Value>;
  /** The share of the picker that this wheel takes. */
  share: number;
  getText?: (value: Value) => string;
  /** Receives the value on which the wheel came to rest. */
  onChange: (value: Value) => void;
};

/** Begins at what is chosen. Every row that passes ticks. */
export function Wheel<Value extends string>({
  'aria-label': label,
  values,
  value,
  share,
  getText = (value) => value,
  onChange,
}: WheelProps<Value>) {
  const [current, setCurrent] = useState(values.indexOf(value));
  const wheel = useRef<ScrollView>(null);

  const turnTo = (index: number) => {
    if (index in values) wheel.current?.scrollTo({ y: index * ROW_HEIGHT, animated: true });
  };
  const rest = useDebounced((row: number) => {
    // react-native-web reports no end of momentum, but everywhere a wheel at rest stands on a whole row.
    const index = Math.round(row);
    if (Math.abs(row - index) < 0.05 && values[index] !== value) onChange(values[index]!);
  }, 100);
  const turn = (offset: number) => {
    const row = Math.min(Math.max(offset / ROW_HEIGHT, 0), values.length - 1);
    rest(row);
    if (Math.round(row) === current) return;
    setCurrent(Math.round(row));
    void playHaptic('selection');
    playTouchSound();
  };

  const keyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
      const steps = KEY_STEPS[event.nativeEvent.key];
      if (!steps) return;
      event.preventDefault(); // or the page scrolls
      turnTo(current + steps);
    },
  };

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={values.length - 1}
      aria-valuenow={current}
      aria-valuetext={getText(values[current]!)}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnTo(current + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      {...keyboard}
      width={PICKER_WIDTH * share}
    >
      <ScrollView
        ref={wheel}
        // The offsets are for phones, where `setSnapToInterval` cuts an interval off to whole pixels: the wheel would
        // rest beside the lower rows. A browser stops at whole rows because of `pagingEnabled`.
        snapToOffsets={values.map((_, row) => row * ROW_HEIGHT)}
        pagingEnabled
        nestedScrollEnabled
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        // react-native-web has no `contentOffset` to begin with.
        onContentSizeChange={() => wheel.current?.scrollTo({ y: current * ROW_HEIGHT, animated: false })}
        onScroll={({ nativeEvent }) => turn(nativeEvent.contentOffset.y)}
      >
        {emptyRows('above')}
        {values.map((value, index) => (
          <Pressable key={value} tabIndex={-1} onPress={() => turnTo(index)}>
            <WheelPickerItem text={getText(value)} isSelected={index === current} />
          </Pressable>
        ))}
        {emptyRows('below')}
      </ScrollView>
    </View>
  );
}

const emptyRows = (place: string) =>
  ROWS_BESIDE.map((row) => <View key={`${place} ${row}`} height={ROW_HEIGHT} />);

function WheelPickerItem({ text, isSelected }: { text: string; isSelected: boolean }) {
  const { highEmphasis, ghostEmphasis } = colorTokens.foreground;
  return (
    <View center height={ROW_HEIGHT}>
      <Text
        center
        variant="headline2"
        weight="medium"
        numberOfLines={1}
        color={isSelected ? highEmphasis : ghostEmphasis}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: {
    alignSelf: 'center',
    height: (2 * ROWS_BESIDE.length + 1) * ROW_HEIGHT,
  },
  bar: {
    position: 'absolute',
    top: ROWS_BESIDE.length * ROW_HEIGHT,
    width: '100%',
    height: ROW_HEIGHT,
    borderRadius: normalizedSizes.size2,
    backgroundColor: colorTokens.foreground.highEmphasis,
    opacity: 0.08,
  },
});
