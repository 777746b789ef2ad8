import { usePathname } from 'expo-router';
import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { AnimatedView } from '@/components';
import { useCovering } from '@/components/sheet/coverable-pages';
import { normalizedSizes } from '@/design-system/tokens';

const DOUBLE_TAP = 500;
const SIZE = normalizedSizes.size24;
const AWAY = { x: -SIZE, y: -SIZE };

/** Where a press was, on the ground and on the page. */
type Press = { x: number; y: number; pageX: number; pageY: number };

const isNear = ({ pageX, pageY }: Press, x: number, y: number) =>
  Math.abs(x - pageX) < SIZE / 2 && Math.abs(y - pageY) < SIZE / 2;

/**
 * The second touch of a double tap would press whatever the next screen has in the same place, be it a shutter, a
 * price or the backdrop that closes a sheet. So when a press has opened or closed a page, a sheet or a cover, nothing
 * can be pressed there for the rest of half a second.
 */
export function PressShield({ children }: PropsWithChildren) {
  const pathname = usePathname();
  // Not the list itself, which also changes when a sheet that has long left is removed.
  const covering = useCovering()
    .map(({ id }) => id)
    .join();
  const ground = useRef<View>(null);
  const lastPress = useRef<Press>(undefined);
  const shielded = useRef<Press>(undefined);
  // Moved without a render: that would come in the middle of a sheet's way up.
  const place = useSharedValue(AWAY);
  const atPlace = useAnimatedStyle(() => {
    const { x, y } = place.get();
    return { transform: [{ translateX: x - SIZE / 2 }, { translateY: y - SIZE / 2 }] };
  });

  const notePress = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    // A phone finds out what was touched before it shows the next screen, and so may still name the old button.
    if (shielded.current && isNear(shielded.current, pageX, pageY)) return true;
    const press = { x: pageX, y: pageY, pageX, pageY };
    lastPress.current = press;
    // Begins with the press, whatever it changes and when: a shield that outlived it would lock that place for good.
    setTimeout(() => {
      if (lastPress.current === press) lastPress.current = undefined;
      if (shielded.current !== press) return;
      shielded.current = undefined;
      place.set(AWAY);
    }, DOUBLE_TAP);
    // In a wide browser window the application stands in the middle.
    ground.current?.measureInWindow((left, top) => Object.assign(press, { x: pageX - left, y: pageY - top }));
    return false;
  };

  useLayoutEffect(() => {
    if (!lastPress.current) return;
    shielded.current = lastPress.current;
    place.set({ x: shielded.current.x, y: shielded.current.y });
  }, [pathname, covering, place]);

  return (
    <View ref={ground} style={styles.ground} onStartShouldSetResponderCapture={notePress}>
      {children}
      <AnimatedView aria-hidden style={[styles.shield, atPlace]} onStartShouldSetResponder={() => true} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  shield: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: SIZE,
    height: SIZE,
    // Above covers, which lie above sheets.
    zIndex: 3,
    // Gestures on Android, such as that of a sheet's backdrop, go through a view without a background
    // (`shouldHandlerlessViewBecomeTouchTarget`).
    backgroundColor: 'rgba(0, 0, 0, 0.004)',
  },
});
