/*
 * Shows a card with an icon, a number and a text, and unfolds further content below it when
 * pressed. A press flips isExpanded, which starts the animation in useUnfolding and, beside it, a
 * timer that ends in onExpand. The content is mounted from the start, so its height is known
 * before the first press. Without renderContent the row is a plain line: no button role, no
 * chevron, and presses are disabled.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimatedView, Text, View } from '@/components';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';

/**
 * Shared by the animation and by the timer for onExpand, so that the callback comes when the
 * animation's time is up. Two separate values could report content that is still half open.
 */
const EXPANDING_MS = 260;

type SectionItemProps = {
  title: string;
  count?: number;
  text: string;
  icon: ReactNode;
  /** What a press unfolds. */
  renderContent?: ReactNode;
  /** Called once the content is whole. */
  onExpand?: () => void;
};

/** One figure of the statistics, with more about it folded away below. */
export function SectionItem({ title, count = 0, text, icon, renderContent, onExpand }: SectionItemProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { measure, chevronStyle, contentStyle } = useUnfolding(isExpanded);
  // Calls the onExpand of the latest render without making it a dependency of the effect, so a
  // parent that passes a new function on each render doesn't restart the timer.
  const reportExpansion = useEffectEvent(() => onExpand?.());

  // The cleanup drops the timer when the section is closed or unmounted early: opened at 0 ms and
  // closed at 100 ms, it reports nothing. Every opening that lasts the full 260 ms reports again.
  useEffect(() => {
    if (!isExpanded) return;
    const timer = setTimeout(() => reportExpansion(), EXPANDING_MS);
    return () => clearTimeout(timer);
  }, [isExpanded]);

  return (
    <View space={normalizedSizes.size2}>
      <Text role="heading" variant="body3" weight="bold">
        {title}
      </Text>
      <View style={styles.card}>
        <TouchableOpacity
          accessibilityRole={renderContent ? 'button' : undefined}
          aria-expanded={renderContent ? isExpanded : undefined}
          disabled={!renderContent}
          style={[styles.row, !!renderContent && isExpanded && styles.rule]}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          {icon}
          <Text variant="headline2" weight="bold">
            {count}
          </Text>
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis} style={styles.text}>
            {text}
          </Text>
          {renderContent && (
            <AnimatedView style={chevronStyle}>
              <ChevronRight width={normalizedSizes.size4} height={normalizedSizes.size4} />
            </AnimatedView>
          )}
        </TouchableOpacity>
        {renderContent && (
          <AnimatedView aria-hidden={!isExpanded} style={[styles.contentArea, contentStyle]}>
            {/* Out of the layout, so that it has its whole height, to open to, while the area is closed. */}
            <View style={styles.content} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}>
              {renderContent}
            </View>
          </AnimatedView>
        )}
      </View>
    </View>
  );
}

/**
 * One progress value from 0 to 1 drives everything that moves. At 0.5 the chevron stands at 45
 * degrees, and content measured at 200 shows 100 of its height at half opacity.
 */
function useUnfolding(isExpanded: boolean) {
  const progress = useSharedValue(0);
  const height = useSharedValue(0);

  useEffect(() => {
    const timing = { duration: EXPANDING_MS, easing: Easing.out(Easing.cubic) };
    // The timing starts from the present value, so a press in the middle of unfolding turns back
    // from there without a jump.
    progress.set(withTiming(isExpanded ? 1 : 0, timing));
  }, [isExpanded, progress]);

  return {
    // A height of zero is passed over, which keeps the last useful measurement. If the content
    // grows while open, the area takes the new height at once, as only progress is animated.
    measure: (measured: number) => measured > 0 && height.set(measured),
    chevronStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 90}deg` }] })),
    contentStyle: useAnimatedStyle(() => ({
      height: height.get() * progress.get(),
      opacity: progress.get(),
    })),
  };
}

/**
 * The row has its bottom border even while closed, only transparent. Opening changes a colour and
 * doesn't push the row's content.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.surface.backgroundPrimary,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size3,
    padding: normalizedSizes.size4,
    borderBottomWidth: 0.5,
    borderBottomColor: 'transparent',
  },
  rule: { borderBottomColor: colorTokens.borders.default },
  text: { flex: 1 },
  contentArea: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
