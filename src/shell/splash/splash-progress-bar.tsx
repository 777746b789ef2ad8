import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useEffect, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedView, View } from '@/components';
import { toFraction } from '@/components/progress-bar/to-fraction';
import { normalize } from '@/design-system/tokens/size-rule';

const WIDTH = normalize(130);
const HEIGHT = normalize(5);
const easing = Easing.out(Easing.ease);

export type SplashProgress = {
  /** 1 and 100 both mean full. */
  setProgress: (value: number, duration?: number) => void;
};

/** Creeps to nine tenths by itself; start-up completes it. */
export function SplashProgressBar({ ref }: { ref?: Ref<SplashProgress> }) {
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.value = withTiming(0.9, { duration: 3000, easing });
  }, [progress]);

  useImperativeHandle(ref, () => ({
    setProgress(value, duration = 500) {
      const fraction = toFraction(value);
      progress.value = duration === 0 ? fraction : withTiming(fraction, { duration, easing });
    },
  }));

  const fill = useAnimatedStyle(() => ({ width: progress.value * WIDTH }));
  return (
    <View width={WIDTH} height={HEIGHT} radius={HEIGHT / 2} color="#00000012">
      <AnimatedView height={HEIGHT} radius={HEIGHT / 2} style={[styles.fill, fill]}>
        {/* As wide as the whole track, so that a growing fill uncovers more of one gradient. */}
        <LinearGradient
          colors={['#77DA4B', '#1EAA42']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.gradient}
        />
      </AnimatedView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { overflow: 'hidden' },
  gradient: { width: WIDTH, height: HEIGHT },
});
