import { usePathname } from 'expo-router';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { sheetHost } from '@/components/sheet/sheet-host';
import { normalizedSizes } from '@/design-system/tokens';

const DOUBLE_TAP = 500;
const SIZE = normalizedSizes.size24;

/** Where a press was, on the ground and on the page. */
type Press = { x: number; y: number; pageX: number; pageY: number };

const isNear = ({ pageX, pageY }: Press, x: number, y: number) =>
  Math.abs(x - pageX) < SIZE / 2 && Math.abs(y - pageY) < SIZE / 2;

/**
 * The second touch of a double tap would press whatever the next screen has in the same place, be it a shutter, a
 * price or the backdrop that closes a sheet. So when a press has opened or closed a page or a sheet, nothing can be
 * pressed there for the rest of half a second.
 */
export function PressShield({ children }: PropsWithChildren) {
  const pathname = usePathname();
  const sheets = sheetHost.useShown();
  const ground = useRef<View>(null);
  const lastPress = useRef<Press>(undefined);
  const [shielded, setShielded] = useState<Press>();

  const notePress = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    // A phone finds out what was touched before it shows the next screen, and so may still name the old button.
    if (shielded && isNear(shielded, pageX, pageY)) return true;
    const press = { x: pageX, y: pageY, pageX, pageY };
    lastPress.current = press;
    // Begins with the press, whatever it changes and when: a shield that outlived it would lock that place for good.
    setTimeout(() => {
      if (lastPress.current === press) lastPress.current = undefined;
      setShielded((current) => (current === press ? undefined : current));
    }, DOUBLE_TAP);
    // In a wide browser window the application stands in the middle.
    ground.current?.measureInWindow((left, top) => Object.assign(press, { x: pageX - left, y: pageY - top }));
    return false;
  };

  useLayoutEffect(() => {
    if (lastPress.current) setShielded(lastPress.current);
  }, [pathname, sheets]);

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
  shield: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    // Android's gesture recognisers, such as a sheet's backdrop has, look through a view without a colour.
    backgroundColor: 'rgba(0, 0, 0, 0.004)',
  },
});
