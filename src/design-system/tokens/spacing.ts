/*
 * Turns one table of design sizes into two tables in the window's own units, one scaled by height
 * and one by width. Both are worked out while the module loads, so callers read plain numbers and
 * nothing is scaled again at render.
 */
import { normalize } from './size-rule';

/** Design pixels on the reference screen; a key counts steps of four. */
export const spacingPrimitives = {
  size0: 0,
  size0_5: 2,
  size1: 4,
  size1_5: 6,
  size2: 8,
  size2_5: 10,
  size3: 12,
  size3_5: 14,
  size4: 16,
  size4_5: 18,
  size5: 20,
  size5_5: 22,
  size6: 24,
  size6_5: 26,
  size7: 28,
  size7_5: 30,
  size8: 32,
  size9: 36,
  size10: 40,
  size11: 44,
  size12: 48,
  size12_5: 50,
  size13: 52,
  size14: 56,
  size15: 60,
  size16: 64,
  size17: 68,
  size18: 72,
  size19: 76,
  size20: 80,
  size21: 84,
  size22: 88,
  size23: 92,
  size24: 96,
  size28: 112,
  size32: 128,
  size36: 144,
  size40: 160,
  size44: 176,
  size48: 192,
  size52: 208,
  size56: 224,
  size60: 240,
  size64: 256,
  size72: 288,
  size80: 320,
  size96: 384,
  size_extra_1: 480,
  size_extra_2: 560,
  size_extra_3: 640,
  size_extra_5: 768,
  size_extra_6: 1024,
  size_extra_7: 1280,
  size_extra_8: 1440,
  size_extra_9: 1600,
  size_extra_10: 1920,
};

export const spacingTokens = { gap_button: 0 };

export function deepClone<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  // Arrays and plain objects are rebuilt level by level; a class instance would come back as a
  // bare object.
  if (Array.isArray(value)) return value.map(deepClone) as T;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, deepClone(item)])) as T;
}

/**
 * The loop overwrites its own copy, so both calls start from the unscaled design sizes and
 * `spacingPrimitives` stays as drawn.
 */
function scaled(based: 'width' | 'height') {
  const sizes = deepClone(spacingPrimitives);
  for (const key of Object.keys(sizes) as (keyof typeof sizes)[]) sizes[key] = normalize(sizes[key], based);
  return sizes;
}

/** Paddings, gaps, radii and heights. */
export const normalizedSizes = scaled('height');
/** For what must follow the width of the window. */
export const normalizedSizesWidth = scaled('width');
