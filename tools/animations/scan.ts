/*
 * Builds a scan of 240 frames: sparkles, a beam that goes down in the first half and up in the
 * second, and four corners that shrink and grow around the picture. Each sparkle in the table
 * becomes two layers, the second 118 frames after the first. The latest of them ends at 103 + 118
 * + 16 = 237, so none is cut short by the end.
 */
import {
  animation,
  ellipse,
  fill,
  gradient,
  group,
  type Key,
  moving,
  type Path,
  type Point,
  path,
  rectangle,
  SMOOTH,
  shape,
  shapeLayer,
  still,
  stroke,
} from './lottie';

/**
 * The table below counts these from 1, so its point 7 is the entry at index 6, (253.674, 150.706).
 * A number outside 1 to 8 would fail when the sparkle spreads it.
 */
const POINTS: Point[] = [
  [93.424, 179.206],
  [143.424, 212.581],
  [74.674, 135.456],
  [206.674, 160.956],
  [185.174, 236.081],
  [223.049, 227.081],
  [253.674, 150.706],
  [120.674, 138.206],
];

/** The first run of sparkles, top layer first: name of its second run, own name, point, frame. */
const SPARKLES: [again: number, first: number, point: number, frame: number][] = [
  [50, 2, 7, 68],
  [49, 25, 4, 88],
  [48, 17, 4, 23],
  [47, 9, 4, 38],
  [46, 24, 8, 70],
  [45, 16, 1, 5],
  [44, 8, 3, 20],
  [43, 23, 5, 103],
  [42, 15, 5, 38],
  [41, 7, 6, 53],
  [40, 22, 2, 77],
  [39, 14, 2, 12],
];

/**
 * Lives for 16 frames and reaches zero opacity on the last of them, so it does not vanish
 * abruptly.
 */
const sparkle = (name: number, point: number, frame: number) =>
  shapeLayer([group([ellipse([3.224, 3.224]), fill('#00ff2c')])], {
    name: `Shape Layer ${name}`,
    from: frame,
    to: frame + 16,
    start: frame,
    position: still([...POINTS[point - 1]!, 0]),
    opacity: moving([
      [frame, 100],
      [frame + 15, 0],
    ]),
  });

const [WIDTH, HEIGHT, TRAIL, LENGTH] = [394, 520, 150, 240];

/** A line of light with the trail that it draws behind itself. */
function beam(down: boolean) {
  const [from, to] = down ? [0, LENGTH / 2] : [LENGTH / 2, LENGTH];
  // Each way ends with the trail out of sight, so that neither the turn nor the loop shows.
  const [first, last] = down ? [-6, HEIGHT + TRAIL + 6] : [HEIGHT + 6, -TRAIL - 6];
  // The trail lies on the side the beam comes from: above it on the way down, below it on the way
  // up.
  const tail = down ? -TRAIL : TRAIL;
  // Going down, the line stops at 676 and its trail covers 526 to 676, below the canvas of 520.
  // Going up, it stops at -156 with the trail reaching only to -6.
  const keys: Key<number[]>[] = [
    [from, [WIDTH / 2, first, 0], SMOOTH],
    [to, [WIDTH / 2, last, 0]],
  ];
  // The smaller value must come first as the top, whichever sign the tail has: -150 to 0 going
  // down, 0 to 150 going up.
  const trail = rectangle(-WIDTH / 2, Math.min(0, tail), WIDTH / 2, Math.max(0, tail));
  return shapeLayer(
    [
      group([
        shape(still(rectangle(-WIDTH / 2, -1.5, WIDTH / 2, 1.5))),
        gradient(
          [-WIDTH / 2, 0],
          [WIDTH / 2, 0],
          [
            [0, '#82eb53', 0],
            [0.5, '#eafff0', 1],
            [1, '#82eb53', 0],
          ],
        ),
      ]),
      group([
        shape(still(trail)),
        gradient(
          [0, 0],
          [0, tail],
          [
            [0, '#3ee28a', 0.42],
            [0.4, '#3ee28a', 0.13],
            [1, '#3ee28a', 0],
          ],
        ),
      ]),
    ],
    { name: down ? 'down' : 'up', from, to, position: moving(keys) },
  );
}

/**
 * Takes signs, not distances: (-1, -1) is the top left corner. Points are measured from the middle
 * of the canvas, where the frame's layer stands.
 */
const corner = (x: number, y: number): Path => {
  const [left, top, arm, bow] = [x * 165, y * 228, 38, 18];
  // Handles of about 0.55 of the radius make a Bézier curve pass for a quarter circle.
  const k = bow * 0.55;
  return path(
    [
      [left, top - y * arm],
      [left, top - y * bow],
      [left - x * bow, top],
      [left - x * arm, top],
    ],
    false,
    [
      [0, 0],
      [0, 0],
      [x * k, 0],
      [0, 0],
    ],
    [
      [0, 0],
      [0, y * k],
      [0, 0],
      [0, 0],
    ],
  );
};

/** Green sparkles and a beam of light that passes over a photo, down and up again. */
export const identifyScan = () =>
  animation({ name: 'back', size: [WIDTH, HEIGHT], from: 0, to: LENGTH }, [
    ...SPARKLES.flatMap(([again, first, point, frame]) => [
      sparkle(again, point, frame + 118),
      sparkle(first, point, frame),
    ]),
    beam(true),
    beam(false),
    shapeLayer(
      [
        group([
          ...(
            [
              [-1, -1],
              [1, -1],
              [1, 1],
              [-1, 1],
            ] as const
          ).map(([x, y]) => shape(still(corner(x, y)))),
          stroke('#ffffff', 6, 'round'),
        ]),
      ],
      {
        name: 'frame',
        from: 0,
        to: LENGTH,
        position: still([WIDTH / 2, HEIGHT / 2, 0]),
        scale: moving([
          [0, [100, 100, 100], SMOOTH],
          [60, [96, 96, 100], SMOOTH],
          [120, [100, 100, 100], SMOOTH],
          [180, [96, 96, 100], SMOOTH],
          [240, [100, 100, 100]],
        ]),
      },
    ),
  ]);
