import { useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { AnimatedView, Text } from '@/components';
import { type TranslationKey, t } from '@/core/translations';
import { colorTokens } from '@/design-system/tokens';

const texts: TranslationKey[] = [
  'splash:gettingReady',
  'splash:preparingPlants',
  'splash:settingUpGarden',
  'splash:almostReady',
  'splash:justAMoment',
];
const visibleDots = [1, 2, 3, 2];
const out = { duration: 300, easing: Easing.out(Easing.ease) };
const back = { duration: 300, easing: Easing.in(Easing.ease) };

/** Says what start-up is about, one line after the other. */
export function SplashCyclingText() {
  const [textIndex, setTextIndex] = useState(0);
  const [dotIndex, setDotIndex] = useState(0);
  const opacity = useSharedValue(1);
  const offset = useSharedValue(0);

  useEffect(() => {
    const dots = setInterval(() => setDotIndex((index) => (index + 1) % visibleDots.length), 500);
    let advance: ReturnType<typeof setTimeout>;
    const swap = setInterval(() => {
      opacity.value = withSequence(withTiming(0, out), withTiming(1, back));
      offset.value = withSequence(withTiming(-10, out), withTiming(10, { duration: 0 }), withTiming(0, back));
      // The text changes while it can't be seen.
      advance = setTimeout(() => setTextIndex((index) => (index + 1) % texts.length), out.duration);
    }, 2000);
    return () => {
      clearInterval(dots);
      clearInterval(swap);
      clearTimeout(advance);
    };
  }, [opacity, offset]);

  const animated = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));
  const dots = visibleDots[dotIndex] ?? 0;
  return (
    <AnimatedView style={animated}>
      <Text variant="body3" color={colorTokens.foreground.highEmphasis}>
        {t(texts[textIndex]!).replace(/\.+$/, '')}
        {'.'.repeat(dots)}
        {/* Keeps the line as wide while the dots change. */}
        <Text variant="body3" color="transparent">
          {'.'.repeat(3 - dots)}
        </Text>
      </Text>
    </AnimatedView>
  );
}
