/*
 * Shows a row of tabs, settles which one is chosen, and keeps a line under it and the tab itself
 * in view. The choice is worked out on each render from the caller's value or the control's own,
 * with the first tab as the last resort. Layout events write measurements into a ref, and the line
 * and the scroll position are derived from them. As measurements arrive in no fixed order, placing
 * is tried after each relevant one and does nothing until the chosen tab has been measured.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { playHaptic } from '@/platform/haptics';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';

export type SegmentItem = { value: string; label: string };

type HorizontalSegmentedControlProps = {
  items: SegmentItem[];
  /** Given, the caller keeps the choice and passes it back after `onValueChange`. */
  selectedValue?: string;
  defaultValue?: string;
  onValueChange?: (value: string) => void;
};

/** Text tabs with a line under the chosen one; the row scrolls when they do not fit. */
export function HorizontalSegmentedControl({
  items,
  selectedValue,
  defaultValue,
  onValueChange,
}: HorizontalSegmentedControlProps) {
  const first = items[0]?.value ?? '';
  const [ownValue, setOwnValue] = useState(defaultValue ?? selectedValue ?? first);
  // An empty list does not count as having lost the value, so a choice outlives a moment without
  // items.
  const isOwnValueGone = items.length > 0 && items.every((item) => item.value !== ownValue);
  // Setting state while rendering makes React render again at once, before the outdated choice is
  // shown. The last comparison ends this: with items x and y and the default "b", the own value
  // becomes "b", is still missing, but equals the default, so it is not set again.
  if (selectedValue === undefined && isOwnValueGone && ownValue !== (defaultValue ?? first)) {
    setOwnValue(defaultValue ?? first);
  }
  const wanted = selectedValue ?? ownValue;
  // Falls back to the first tab for display only; neither the state nor the caller hears of it.
  const chosen = items.some((item) => item.value === wanted) ? wanted : first;

  const { scrollView, layouts, moveTo, scrollTo, indicatorStyle } = useIndicator(items);
  const place = () => {
    scrollTo(chosen);
    moveTo(chosen);
  };
  // Lets the effect call the latest version of the function without depending on it; as a
  // dependency it would be new on each render and run the effect each time.
  const placeAnew = useEffectEvent(place);
  // On the first run the tabs may not be measured yet, and then the layout handlers below do the
  // placing.
  useEffect(() => placeAnew(), [chosen, items]);

  if (items.length === 0) return null;

  const press = (value: string) => {
    void playHaptic('medium');
    // Comes before the early return, so that pressing the chosen tab still brings it back into
    // view.
    scrollTo(value);
    if (value === chosen) return;
    // Set even when the caller gives the value, which then takes precedence over it.
    setOwnValue(value);
    onValueChange?.(value);
  };

  return (
    <View py={normalizedSizes.size2} space={normalizedSizes.size2_5}>
      <View role="tablist" style={styles.bar}>
        <ScrollView
          ref={scrollView}
          horizontal
          bounces
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          onLayout={({ nativeEvent }) => {
            layouts.current.bar = nativeEvent.layout.width;
            place();
          }}
          onContentSizeChange={(width) => {
            layouts.current.content = width;
            place();
          }}
        >
          <AnimatedView style={[styles.indicator, indicatorStyle]} />
          {items.map(({ value, label }) => (
            <TouchableOpacity
              key={value}
              accessibilityRole="tab"
              aria-selected={value === chosen}
              activeOpacity={0.7}
              style={styles.tab}
              onPress={() => press(value)}
              onLayout={({ nativeEvent }) => {
                // Each tab is remembered for later presses, but only the chosen one has to move
                // the line now.
                layouts.current.tabs[value] = nativeEvent.layout;
                if (value === chosen) place();
              }}
            >
              <Text
                variant="callout"
                weight="semibold"
                center
                numberOfLines={1}
                color={
                  value === chosen ? colorTokens.foreground.highEmphasis : colorTokens.foreground.solidPrimary
                }
              >
                {label}
              </Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * Widths of the visible bar and of the whole row, and each tab's box by its value. They live in a
 * ref because a new measurement should not cause a render.
 */
type Layouts = { bar: number; content: number; tabs: Record<string, LayoutRectangle> };

function useIndicator(items: SegmentItem[]) {
  const scrollView = useRef<ScrollView>(null);
  const layouts = useRef<Layouts>({ bar: 0, content: 0, tabs: {} });
  const offset = useSharedValue(0);
  const width = useSharedValue(0);
  // Reads shared values, so the line glides without the component rendering on each frame.
  const indicatorStyle = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: offset.get() }],
  }));

  // Starts position and width together, so that the line stretches to the new label while it
  // travels. An unmeasured tab leaves it where it is.
  const moveTo = (value: string) => {
    const tab = layouts.current.tabs[value];
    if (!tab) return;
    offset.set(withTiming(tab.x, { duration: 250 }));
    width.set(withTiming(tab.width, { duration: 250 }));
  };

  /** Brings a tab to the middle; the outer ones go a little further, to the edge. */
  const scrollTo = (value: string) => {
    const { bar, content, tabs } = layouts.current;
    const tab = tabs[value];
    // A bar of width zero has not been measured, and centring in it would give a wrong offset.
    if (!tab || bar === 0) return;
    // With a bar of 300, a tab at 250 that is 100 wide gives 250 - (300 - 100) / 2 = 150, which
    // leaves 100 free on either side.
    let x = tab.x - (bar - tab.width) / 2;
    if (value === items.at(0)?.value) x -= normalizedSizes.size2;
    if (value === items.at(-1)?.value) x += normalizedSizes.size2;
    // Keeps the target within what can be scrolled: with a content of 600 and a bar of 300, a
    // target of 400 becomes 300. The inner maximum holds the limit at zero when the row is
    // narrower than the bar.
    scrollView.current?.scrollTo({ x: Math.min(Math.max(x, 0), Math.max(content - bar, 0)), animated: true });
  };

  return { scrollView, layouts, moveTo, scrollTo, indicatorStyle };
}

const styles = StyleSheet.create({
  bar: {
    height: normalize(43, 'height'),
    backgroundColor: colorTokens.surface.backgroundPrimary,
    borderBottomWidth: normalize(1, 'height'),
    borderBottomColor: colorTokens.componentColors.borders.primaryBorder.border,
  },
  content: { flexGrow: 1, alignItems: 'stretch' },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: normalize(1, 'height'),
    backgroundColor: colorTokens.foreground.highEmphasis,
    pointerEvents: 'none',
  },
  // Grows from the width of its label, so that a long one is whole where the row scrolls.
  tab: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: normalizedSizes.size2 },
});
