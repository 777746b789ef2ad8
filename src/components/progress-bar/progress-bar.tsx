import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { t } from '@/core/translations';
import { useIsMounted } from '@/core/use-is-mounted';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { AnimatedView, View } from '../view/view';
import { toFraction } from './to-fraction';

export const PROGRESS_BAR_WIDTH = normalizedSizesWidth.size32;

export type ProgressBarHandle = {
  /** `value` is a fraction, or a percentage when above 1. */
  setProgress: (value: number, duration?: number) => void;
};

type ProgressBarProps = {
  ref?: Ref<ProgressBarHandle>;
  width?: number;
  duration?: number;
  autoProgressTo?: number;
  gradientColors?: readonly [ColorValue, ColorValue, ...ColorValue[]];
  /** Called when the bar stops filling by itself, at its target or cut short. Another function starts it again. */
  onProgressAnimationCompleted?: () => void;
  style?: StyleProp<ViewStyle>;
};

const easeOut = Easing.bezier(0, 0, 0.58, 1);

/** Fills by itself once shown. */
export function ProgressBar({
  ref,
  width = PROGRESS_BAR_WIDTH,
  duration = 2000,
  autoProgressTo = 1,
  gradientColors,
  onProgressAnimationCompleted,
  style,
}: ProgressBarProps) {
  const progress = useSharedValue(0);
  const isMounted = useIsMounted();
  const fill = useAnimatedStyle(() => ({ width: progress.get() * width }));

  useEffect(() => {
    const complete = () => {
      if (isMounted.current) onProgressAnimationCompleted?.();
    };
    // Without this, `withTiming` to the same target would go on within the time of the last animation.
    cancelAnimation(progress);
    progress.set(
      withTiming(toFraction(autoProgressTo), { duration, easing: easeOut }, () => scheduleOnRN(complete)),
    );
  }, [autoProgressTo, duration, onProgressAnimationCompleted, progress, isMounted]);

  useImperativeHandle(ref, () => ({
    setProgress: (value, duration = 500) => {
      cancelAnimation(progress);
      progress.set(withTiming(toFraction(value), { duration, easing: easeOut }));
    },
  }));

  return (
    <View role="progressbar" aria-label={t('common:loading')} width={width} style={[styles.track, style]}>
      <AnimatedView style={[styles.fill, fill]}>
        {/* As wide as the track: a growing fill uncovers more of it. */}
        {gradientColors && (
          <LinearGradient
            colors={gradientColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={{ width, height: '100%' }}
          />
        )}
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'center',
    height: normalizedSizesWidth.size1_5,
    marginBottom: normalizedSizes.size7,
    overflow: 'hidden',
    borderRadius: normalizedSizesWidth.size5,
    backgroundColor: colorTokens.surface.overlay,
  },
  fill: { height: '100%', overflow: 'hidden', backgroundColor: colorTokens.foreground.highEmphasis },
});
