import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { colorTokens } from '@/design-system/tokens';
import { AnimatedView, type AnimatedViewProps } from '../view/view';

type SkeletonProps = AnimatedViewProps & { duration?: number; delayMs?: number };

const ease = Easing.inOut(Easing.bezierFn(0.42, 0, 1, 1));

/** A pulsing box: loading placeholders are drawn from these. */
export function Skeleton({ duration = 800, delayMs = 0, style, ...props }: SkeletonProps) {
  const opacity = useSharedValue(0.5);
  useEffect(() => {
    const pulse = withRepeat(withTiming(1, { duration, easing: ease }), -1, true);
    opacity.set(withDelay(delayMs, pulse));
  }, [duration, delayMs, opacity]);
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return <AnimatedView color={colorTokens.tertiary.light} {...props} style={[pulsing, style]} />;
}
