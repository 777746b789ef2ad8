import { usePathname } from 'expo-router';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { normalizedSizes } from '@/design-system/tokens';

const DOUBLE_TAP = 500;
const SIZE = normalizedSizes.size24;

/** Where a press was, on the ground and on the page, and when. */
type Press = { x: number; y: number; pageX: number; pageY: number; at: number };

const isNear = ({ pageX, pageY }: Press, x: number, y: number) =>
  Math.abs(x - pageX) < SIZE / 2 && Math.abs(y - pageY) < SIZE / 2;

/**
 * The second touch of a double tap would press whatever the next screen has in the same place, be it a shutter or a
 * price. So when a press has changed the screen, nothing can be pressed there for the rest of half a second.
 */
export function PressShield({ children }: PropsWithChildren) {
  const pathname = usePathname();
  const ground = useRef<View>(null);
  const lastPress = useRef<Press>(undefined);
  const [shielded, setShielded] = useState<Press>();

  const notePress = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    // A phone finds out what was touched before it shows the next screen, and so may still name the old button.
    if (shielded && isNear(shielded, pageX, pageY)) return true;
    const press = { x: pageX, y: pageY, pageX, pageY, at: Date.now() };
    lastPress.current = press;
    // In a wide browser window the application stands in the middle.
    ground.current?.measureInWindow((left, top) => Object.assign(press, { x: pageX - left, y: pageY - top }));
    return false;
  };

  useLayoutEffect(() => {
    const press = lastPress.current;
    const rest = press ? press.at + DOUBLE_TAP - Date.now() : 0;
    if (rest <= 0) return;
    setShielded(press);
    const timer = setTimeout(() => setShielded(undefined), rest);
    return () => clearTimeout(timer);
  }, [pathname]);

  return (
    <View ref={ground} style={styles.ground} onStartShouldSetResponderCapture={notePress}>
      {children}
      {shielded && (
        <View
          aria-hidden
          style={[styles.shield, { left: shielded.x - SIZE / 2, top: shielded.y - SIZE / 2 }]}
          onStartShouldSetResponder={() => true}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  shield: { position: 'absolute', width: SIZE, height: SIZE },
});
