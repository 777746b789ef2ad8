import { Easing, Keyframe } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';

// reanimated's own slides hold a step to the size that it began with: once the keyboard has closed and it has grown,
// what lies further down takes no press (react-native-reanimated#10161). A transform leaves the layout alone.
const slide = (from: number, to: number) =>
  new Keyframe({
    from: { transform: [{ translateX: from * SCREEN_WIDTH }] },
    to: { transform: [{ translateX: to * SCREEN_WIDTH }], easing: Easing.inOut(Easing.quad) },
  }).duration(280);

export const slides = {
  forward: { entering: slide(1, 0), exiting: slide(0, -1) },
  backward: { entering: slide(-1, 0), exiting: slide(0, 1) },
};
