import { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';

const SLIDE_MS = 280;

/** In a browser, reanimated's own slides are transforms already. */
export const slides = {
  forward: { entering: SlideInRight.duration(SLIDE_MS), exiting: SlideOutLeft.duration(SLIDE_MS) },
  backward: { entering: SlideInLeft.duration(SLIDE_MS), exiting: SlideOutRight.duration(SLIDE_MS) },
};
