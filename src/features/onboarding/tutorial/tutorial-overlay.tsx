import { router, usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Path } from 'react-native-svg';
import { logEvent } from '@/analytics';
import { AnimatedView, Text, View } from '@/components';
import { coverHost } from '@/components/sheet/coverable-pages';
import { useStableComponent } from '@/components/sheet/use-stable-component';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { isAndroid } from '@/platform/os';
import { selectTutorial, setHasSeenTutorialOverlay } from './slice';

const HOLE_RADIUS = 40;

/** Leads a new user from home to a first identification: until that is done, only the camera button can be touched. */
export function TutorialOverlay() {
  const dispatch = useAppDispatch();
  const isHome = usePathname() === '/home';
  const { tutorialState, hasSeenTutorialOverlay } = useAppSelector(selectTutorial);
  const { onboardingTutorialActive } = useAppSelector(selectRemoteConfig).values;
  const isDue = isHome && tutorialState !== 'completed';

  useEffect(() => {
    // Home starts the tutorial, so that its own event comes before this one.
    if (!isDue || tutorialState !== 'started' || hasSeenTutorialOverlay) return;
    logEvent('lnd_tutorial_entry');
    dispatch(setHasSeenTutorialOverlay(true));
  }, [isDue, tutorialState, hasSeenTutorialOverlay, dispatch]);

  // Kept here, so that whoever comes back to home finds it dark already.
  const opacity = useSharedValue(0);
  useEffect(() => {
    if (isDue && tutorialState === 'started') opacity.value = withTiming(1, { duration: 1000 });
  }, [isDue, tutorialState, opacity]);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));

  const { bottom } = useSafeAreaInsets();
  const holeBottom = isAndroid ? bottom : Math.min(bottom, normalizedSizes.size3_5);

  // A cover keeps the keyboard and screen readers from home, as its shade does touches.
  const Cover = useStableComponent(() => (
    <View style={StyleSheet.absoluteFill}>
      <AnimatedView style={[StyleSheet.absoluteFill, fade]}>
        <Shade holeBottom={holeBottom} />
      </AnimatedView>
      <View
        p={normalizedSizes.size4}
        radius={normalizedSizes.size4}
        color={colorTokens.base.white}
        style={[styles.tooltip, { bottom: holeBottom + 90 }]}
      >
        <Text weight="semibold">{t('tutorial:tooltipTitle')}</Text>
        <Text color={colorTokens.foreground.mediumEmphasis}>{t('tutorial:tooltipDescription')}</Text>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('tutorial:tooltipTitle')}
        style={[styles.hole, { bottom: holeBottom }]}
        onPress={() => router.navigate('/tutorial-step-1')}
      />
    </View>
  ));
  coverHost.useHosted(Cover, isDue && onboardingTutorialActive);
  return null;
}

/** One shape with a hole in it: pieces laid side by side would show their seams. */
function Shade({ holeBottom }: { holeBottom: number }) {
  // The frame's, not the window's: a wide window shows the application in its middle, and Android's may end above the
  // navigation buttons.
  const [{ width, height }, setFrame] = useState({ width: 0, height: 0 });
  const arc = `a${HOLE_RADIUS} ${HOLE_RADIUS} 0 0 1`;
  return (
    <View flex={1} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      <Svg width={width} height={height}>
        <Path
          fill={colorTokens.surface.overlay}
          fillRule="evenodd"
          d={`M0 0H${width}V${height}H0ZM${width / 2 - HOLE_RADIUS} ${height - holeBottom - HOLE_RADIUS}${arc} ${2 * HOLE_RADIUS} 0${arc} ${-2 * HOLE_RADIUS} 0Z`}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', left: normalizedSizes.size5, right: normalizedSizes.size5 },
  hole: {
    position: 'absolute',
    left: '50%',
    marginLeft: -HOLE_RADIUS,
    width: 2 * HOLE_RADIUS,
    height: 2 * HOLE_RADIUS,
    borderRadius: HOLE_RADIUS,
  },
});
