import { PixelRatio } from 'react-native';
import { windowSize } from './window';

const REFERENCE_WIDTH = 393;
const REFERENCE_HEIGHT = 852;

// Read once: sizes are plain numbers afterwards, and a turned or split window keeps them.
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = windowSize;

const pixelDensity = PixelRatio.get();

/** Scales a size drawn for the 393 × 852 reference screen to this window, in whole layout units. */
export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  const factor = based === 'height' ? SCREEN_HEIGHT / REFERENCE_HEIGHT : SCREEN_WIDTH / REFERENCE_WIDTH;
  return Math.round(Math.round(size * factor * pixelDensity) / pixelDensity);
}
