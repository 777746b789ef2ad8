import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { AnimatedView, Text, View } from '@/components';
import { t } from '@/core/translations';
import { Svg } from '@/design-system/icons/svg';
import { colorTokens, normalizedSizes, rgba } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { FadingEdge } from './fading-edge';

/** How long it takes until all reviews have passed once. */
const AUTO_SCROLL_LOOP_DURATION_MS = 40_000;
const DEFAULT_FRAME_DELTA_MS = 16;

const reviews = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
const GAP = normalizedSizes.size3;

/** What others say glides by, without an end. */
export function ReviewsLoopPanel() {
  return (
    <View flex={1} color={colorTokens.surface.backgroundSecondary} style={styles.panel}>
      <View style={styles.window}>
        <ReviewsLoop />
        <FadingEdge edge="top" height={56} />
        <FadingEdge height={56} />
      </View>
      <View px={normalizedSizes.size5} pb={normalizedSizes.size4}>
        <Text variant="headline" weight="semibold" center numberOfLines={2}>
          {t('onboarding:step4.step4v1.title')}
        </Text>
      </View>
    </View>
  );
}

/** The list twice over: when the second one has come down to the first one's place, the first takes over again. */
function ReviewsLoop() {
  const isFocused = useIsFocused();
  const [listHeight, setListHeight] = useState(0);
  const isActive = isFocused && listHeight > 0;
  const distance = useSharedValue(0);
  const travelled = useSharedValue(0);

  useEffect(() => {
    travelled.value = 0;
    distance.value = isActive ? listHeight + GAP : 0;
  }, [isActive, listHeight, distance, travelled]);

  useFrameCallback(({ timeSincePreviousFrame }) => {
    if (!distance.value) return;
    const step =
      (distance.value / AUTO_SCROLL_LOOP_DURATION_MS) * (timeSincePreviousFrame ?? DEFAULT_FRAME_DELTA_MS);
    travelled.value = (travelled.value + step) % distance.value;
  });
  const glide = useAnimatedStyle(() => ({
    transform: [{ translateY: travelled.value - distance.value }],
  }));

  return (
    <AnimatedView space={GAP} style={[styles.column, { opacity: isActive ? 1 : 0 }, glide]}>
      <View space={GAP} onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}>
        <Reviews />
      </View>
      <View space={GAP} aria-hidden importantForAccessibility="no-hide-descendants">
        <Reviews />
      </View>
    </AnimatedView>
  );
}

const Reviews = () =>
  reviews.map((number) => (
    <ReviewCard key={number} texts={`onboarding:step4.step4v1.reviews.review${number}`} />
  ));

function ReviewCard({
  texts,
}: {
  texts: `onboarding:step4.step4v1.reviews.review${(typeof reviews)[number]}`;
}) {
  return (
    <View
      color={colorTokens.surface.backgroundPrimary}
      radius={normalizedSizes.size6}
      p={normalizedSizes.size4}
      space={normalizedSizes.size3}
      style={styles.card}
    >
      <View row space={normalizedSizes.size3} style={styles.heading}>
        <View style={styles.title}>
          <Text variant="body3" weight="medium">
            {withItsEmoji(t(`${texts}.title`))}
          </Text>
          <Stars />
        </View>
        <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis} style={styles.author}>
          {t(`${texts}.author`)}
        </Text>
      </View>
      <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
        {t(`${texts}.description`)}
      </Text>
    </View>
  );
}

/** Keeps an emoji on the line of the word before it. */
const withItsEmoji = (title: string) => title.replace(/ (?=\S+$)/, '\u00a0');

/** Drawn as one: a letter for a star is not in every font. */
const Stars = () => (
  <Svg
    width={normalize(88)}
    height={normalize(16)}
    viewBox="0 0 88 16"
    fill={colorTokens.componentColors.icons.icon3}
  >
    {[0, 18, 36, 54, 72].map((x) => (
      <Path
        key={x}
        transform={`translate(${x} 0)`}
        d="m8 .9 2.1 4.6 5 .6-3.7 3.4 1 5L8 12l-4.4 2.5 1-5L.9 6.1l5-.6Z"
      />
    ))}
  </Svg>
);

const styles = StyleSheet.create({
  panel: { justifyContent: 'flex-end' },
  window: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: normalize(600, 'height'),
    overflow: 'hidden',
  },
  column: { paddingHorizontal: normalizedSizes.size6, paddingVertical: normalizedSizes.size4 },
  card: { boxShadow: `0px 4px 16px ${rgba('black', 0.08)}` },
  heading: { alignItems: 'flex-start', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  author: { textAlign: 'right' },
});
