import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, FadeInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedView, Text, View } from '@/components';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { SplashCyclingText } from './splash-cycling-text';
import { type SplashProgress, SplashProgressBar } from './splash-progress-bar';

type SplashProps = {
  progressBarRef: Ref<SplashProgress>;
  /** The screen is laid out: what covered it may go. */
  onReady?: () => void;
};

export function Splash({ progressBarRef, onReady }: SplashProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View flex={1} onLayout={() => onReady && requestAnimationFrame(onReady)}>
      <View flex={1} center>
        <Animation source={animationAssets.splash} loop={false} style={styles.animation} />
        <SplashAppLabel />
      </View>
      <View centerX style={[styles.status, { bottom: bottom + normalizedSizes.size5 }]}>
        <SplashCyclingText />
        <View style={styles.progress}>
          <SplashProgressBar ref={progressBarRef} />
        </View>
      </View>
    </View>
  );
}

function SplashAppLabel() {
  return (
    <AnimatedView entering={labelEntering} style={styles.label}>
      <Text variant="title" weight="bold">
        {t('common:appName')}
      </Text>
    </AnimatedView>
  );
}

const labelEntering = FadeInDown.duration(550)
  // A cubic ease-out, as the curve that browsers understand.
  .easing(Easing.bezier(0.215, 0.61, 0.355, 1))
  .withInitialValues({ opacity: 0, transform: [{ translateY: normalizedSizes.size3 }] });

const styles = StyleSheet.create({
  animation: { width: normalize(200), height: normalize(200) },
  label: { marginTop: normalizedSizes.size3 },
  status: { position: 'absolute', left: 0, right: 0 },
  progress: { marginTop: normalize(24, 'height') },
});
