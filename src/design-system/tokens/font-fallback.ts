import type { TextWeight } from './typography';

/** What a style says of its face: a phone finds the letters that a face lacks, in its weight, by itself. */
export const withFallback = (fontFamily: string, _weight: TextWeight) => ({ fontFamily });
