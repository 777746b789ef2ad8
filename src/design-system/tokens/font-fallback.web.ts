import type { TextWeight } from './typography';

/** How heavy each face is, in a browser's measure. */
export const heaviness = {
  ultralight: 200,
  light: 300,
  regular: 400,
  medium: 500,
  semibold: 600,
  bold: 700,
  extraBold: 800,
  black: 900,
} as const satisfies Record<TextWeight, number>;

/**
 * A browser would draw letters that the face lacks, and all of them until it has loaded, with serifs, and none of
 * them bold. The face itself is registered with the same weight, or it would be thickened once more.
 */
export const withFallback = (fontFamily: string, weight: TextWeight) => ({
  fontFamily: `${fontFamily}, system-ui, sans-serif`,
  fontWeight: heaviness[weight],
});
