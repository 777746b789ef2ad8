/*
 * Draws a card with an icon, a title and a subtitle; an `onClick` adds the chevron, the button
 * role and presses. `useRiseOnChange` supplies the subtitle's style: an effect restarts a shared
 * progress value when the content changes, and the animated style turns that value into opacity
 * and offset without another React render.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';

type BannerProps = {
  title?: ReactNode;
  /**
   * The animation compares this by identity. A string replays it only when the text differs, while
   * an element built afresh in each render replays it each time.
   */
  subtitle?: ReactNode;
  icon?: ReactNode;
  onClick?: () => void;
  backgroundColor?: string;
  /** Lets every new subtitle fade in and rise into place. */
  animateSubtitle?: boolean;
};

/** A bordered row that leads somewhere when it has an `onClick`. */
export function Banner({
  title,
  subtitle,
  icon,
  onClick,
  backgroundColor = colorTokens.componentColors.buttons.primaryButton.lightBg,
  animateSubtitle = false,
}: BannerProps) {
  const subtitleStyle = useRiseOnChange(subtitle, animateSubtitle);
  // Without an `onClick` the touchable stays, but disabled and with no button role.
  return (
    <TouchableOpacity accessibilityRole={onClick && 'button'} disabled={!onClick} onPress={onClick}>
      <View row centerX color={backgroundColor} style={styles.card}>
        <View row center space={normalizedSizes.size4} style={styles.content}>
          {icon}
          <View style={styles.content}>
            <Text variant="callout" weight="bold" style={styles.title}>
              {title}
            </Text>
            <AnimatedView style={subtitleStyle}>
              <Text variant="footnote2" color={colorTokens.foreground.solidPrimary}>
                {subtitle}
              </Text>
            </AnimatedView>
          </View>
        </View>
        {onClick && (
          <ChevronRight
            width={normalizedSizes.size4}
            height={normalizedSizes.size4}
            color={colorTokens.tertiary.soft}
            style={styles.chevron}
          />
        )}
      </View>
    </TouchableOpacity>
  );
}

function useRiseOnChange(content: ReactNode, isActive: boolean) {
  // Starts at 0 when active, so the first subtitle rises in as well and does not flash at full
  // opacity before the effect runs.
  const progress = useSharedValue(isActive ? 0 : 1);

  useEffect(() => {
    if (!isActive) {
      // Also ends an animation under way when the prop is switched off, leaving the subtitle fully
      // shown.
      progress.set(1);
      return;
    }
    // Back to the start at once; without this, a second change would animate from 1 to 1 and show
    // nothing.
    progress.set(0);
    progress.set(withTiming(1, { duration: 300 }));
  }, [content, isActive, progress]);

  // At progress 0 the subtitle is invisible and 8 units low. At 0.25 it has an opacity of 0.25 and
  // an offset of (1 - 0.25) * 8 = 6, and at 1 it rests in place.
  return useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * 8 }],
  }));
}

/**
 * `content` may shrink, so a long text wraps and leaves room for the chevron, which the automatic
 * margin pushes to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    padding: normalizedSizes.size5,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
  },
  content: { flexShrink: 1 },
  title: { lineHeight: normalize(24, 'height') },
  chevron: { marginLeft: 'auto' },
});
