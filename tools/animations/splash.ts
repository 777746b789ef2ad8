/*
 * Builds an opening animation of 84 frames in which two leaves grow from a shared root, the lower
 * one first and the upper ten frames later. Seven seeds fly outwards from frame 24 and shrink away
 * by 64. They are listed after the leaves and so pass beneath them.
 */
import {
  animation,
  type Ease,
  ellipse,
  fill,
  gradient,
  group,
  type Key,
  moving,
  type Point,
  path,
  SETTLE,
  SMOOTH,
  shape,
  shapeLayer,
  still,
} from './lottie';

const SPAN = { from: 0, to: 84 };
const SPRING: Ease = [0.2, 0, 0.3, 1];
/** The mark is 140 × 130 units; its leaves grow from where they meet. */
const ROOT: Point = [62, 90];

/**
 * Pins the root to (276, 375) while the leaf scales and turns about it. At the final 300 the mark
 * of 140 by 130 covers 90 to 510 across and 105 to 495 down, centred on the canvas. The swing past
 * rest is in the keys: scale goes 312, 292, 300, and a turn of -70 passes to 5.6 before 0.
 */
const grow = (start: number, turn: number) => ({
  anchor: still([...ROOT, 0]),
  position: still([276, 375, 0]),
  scale: moving([
    [start, [0, 0, 100], SPRING],
    [start + 26, [312, 312, 100], SMOOTH],
    [start + 38, [292, 292, 100], SMOOTH],
    [start + 48, [300, 300, 100]],
  ] as Key<number[]>[]),
  rotation: moving([
    [start, turn, SPRING],
    [start + 28, -turn * 0.08, SMOOTH],
    [start + 46, 0],
  ] as Key<number>[]),
});

/**
 * Two points suffice, as each side is one curve; the handles are relative to their points. The
 * first side leaves (50, 84) towards (30, 34).
 */
const upper = path(
  [
    [50, 84],
    [138, 4],
  ],
  true,
  [
    [58, 22],
    [-66, -2],
  ],
  [
    [-20, -50],
    [4, 58],
  ],
);
const lower = path(
  [
    [4, 50],
    [72, 126],
  ],
  true,
  [
    [-4, 48],
    [-2, -58],
  ],
  [
    [38, -4],
    [-42, 4],
  ],
);

const seed = (index: number) => {
  // Steps of 35 degrees run from -160 to 50. With y pointing down, negative angles lie above the
  // middle, so the fan opens over the top and round to the right.
  const angle = (-160 + index * 35) * (Math.PI / 180);
  const at = (far: number) => [300 + Math.cos(angle) * far, 300 + Math.sin(angle) * far, 0];
  const size = index % 2 ? 13 : 18;
  return shapeLayer([group([ellipse([size, size]), fill(index % 2 ? '#82eb53' : '#4bcd9d')])], {
    name: 'seed',
    ...SPAN,
    position: moving([
      [24, at(120), SETTLE],
      [62, at(262)],
    ]),
    scale: moving([
      [24, [0, 0, 100], SETTLE],
      [38, [100, 100, 100], SMOOTH],
      [64, [0, 0, 100]],
    ]),
  });
};

/** The mark unfolds like a seedling. */
export const splash = () =>
  animation({ name: 'splash', size: [600, 600], ...SPAN }, [
    shapeLayer(
      [
        group([
          shape(still(upper)),
          gradient(
            [138, 4],
            [50, 92],
            [
              [0, '#82eb53'],
              [0.360763, '#4bcd9d'],
              [1, '#4bcd9d'],
            ],
          ),
        ]),
      ],
      { name: 'upper leaf', ...SPAN, ...grow(10, -70) },
    ),
    shapeLayer(
      [
        group([
          shape(still(lower)),
          gradient(
            [4, 50],
            [72, 126],
            [
              [0, '#77da4b'],
              [1, '#1eaa42'],
            ],
          ),
        ]),
      ],
      { name: 'lower leaf', ...SPAN, ...grow(0, 60) },
    ),
    ...Array.from({ length: 7 }, (_, index) => seed(index)),
  ]);
