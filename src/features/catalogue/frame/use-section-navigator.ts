/*
 * Gives a page a ref for its scroll view, a scroll listener, a setter for section refs and a
 * function that glides to a section; the four must be wired up together. The listener keeps the
 * current offset and the setter a map of mounted views, and a jump measures the wanted view and
 * animates from that offset. This state lives in refs, so neither scrolling nor animating renders
 * the page again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  View as NativeView,
  ScrollView as PlainScrollView,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { normalizedSizes } from '@/design-system/tokens';

export type SectionKey = string | number;

/** React Native's types leave out the way to the scrolled content. */
type ScrollView = PlainScrollView & { getInnerViewRef(): NativeView | null };

const DURATION = 320;
/**
 * Fast at first and slow at the end: after half the time, 1 - 0.5 ** 3 = 0.875 of the way is done.
 */
const easeOutCubic = (progress: number) => 1 - (1 - progress) ** 3;

/**
 * Scrolls a page to one of its sections. Frame by frame, because a scroll view's own animation has no fixed length
 * and can't be stopped for the next section.
 */
export function useSectionNavigator() {
  const { top } = useSafeAreaInsets();
  const scrollViewRef = useRef<PlainScrollView>(null);
  const sections = useRef(new Map<SectionKey, NativeView>());
  const offset = useRef(0);
  const frame = useRef<number | null>(null);

  const stop = () => {
    if (frame.current !== null) cancelAnimationFrame(frame.current);
    frame.current = null;
  };
  const leave = useEffectEvent(stop);
  useEffect(() => () => leave(), []);

  const scrollTo = (target: number) => {
    const start = offset.current;
    const distance = target - start;
    if (Math.abs(distance) < 0.5) return;
    stop();
    const startTime = Date.now();
    const step = () => {
      frame.current = null;
      if (!scrollViewRef.current) return;
      // Capped at 1, so a late frame lands exactly on the target and ends the loop.
      const progress = Math.min(1, (Date.now() - startTime) / DURATION);
      // Reckoned from the fixed start, so scroll events that change the offset meanwhile don't
      // bend the path.
      offset.current = start + distance * easeOutCubic(progress);
      scrollViewRef.current.scrollTo({ y: offset.current, animated: false });
      if (progress < 1) frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
  };

  return {
    scrollViewRef,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    setSectionRef(view: NativeView | null, section: SectionKey) {
      // React passes null when a view goes; its entry must go too, or a jump would measure a view
      // that is no longer there.
      if (view) sections.current.set(section, view);
      else sections.current.delete(section);
    },
    scrollToSection(section: SectionKey) {
      const content = (scrollViewRef.current as ScrollView | null)?.getInnerViewRef();
      if (!content) return;
      // Measured within the scrolled content, y doesn't depend on how far the page is scrolled.
      // The target leaves room for the top inset and a gap, and a section near the start gives 0
      // instead of a negative offset.
      sections.current.get(section)?.measureLayout(
        content,
        (_x, y) => scrollTo(Math.max(0, y - top - normalizedSizes.size5)),
        () => {},
      );
    },
  };
}
