/*
 * Computes the medal's path frame by frame and builds the scene around it. A damped swing is
 * sampled into held keys that move the medal's layer; the emblem has that layer, the second in the
 * list, as its parent and follows. The ribbons are not attached: they have poses of their own,
 * timed to go with the swing, and lie below the medal.
 */
import {
  animation,
  ellipse,
  embedded,
  fill,
  group,
  imageLayer,
  type Key,
  moving,
  type Path,
  type Point,
  path,
  shape,
  shapeLayer,
  still,
  stroke,
} from './lottie';
import type { Artist } from './pictures';

const SPAN = { from: 0, to: 91 };
/**
 * The medal's middle in its own layer, shared by discs and rosette. The layer's anchor lies close
 * to it, so `swing` gives roughly where the middle appears on the canvas.
 */
const CENTRE: Point = [-104, -16];

/** Where the medal hangs at telling moments; a damped swing joins them. */
const SWING: [frame: number, x: number, y: number][] = [
  [0, 303.965, -194.103],
  [5, 374.504, 87.119],
  [10, 501.965, 505.897],
  [17, 560.439, 677.629],
  [25, 529.411, 586.504],
  [39, 495.807, 487.81],
  [50, 500.293, 500.986],
  [56, 502.3, 505.2],
  [62, 502.615, 507.805],
  [91.999, 501.93, 505.794],
];

/** A curve through the moments that turns only at them. */
function swing(frame: number, axis: 1 | 2): number {
  const last = SWING.length - 1;
  // Pixels per frame between a moment and the next, so the last moment has none.
  const slope = (index: number) =>
    (SWING[index + 1]![axis] - SWING[index]![axis]) / (SWING[index + 1]![0] - SWING[index]![0]);
  // The speed at a moment, which both neighbouring stretches share, so the motion has no jolt
  // there. It ends with 0, at rest.
  const tangent = (index: number) => {
    if (index === 0) return slope(0);
    if (index === last) return 0;
    const [before, after] = [slope(index - 1), slope(index)];
    // Where the direction changes, or a side stands still, the speed is 0, so the curve does not
    // overshoot the moment; this also avoids dividing by zero. Otherwise it is the harmonic mean:
    // for x at frame 5, slopes of 14.1 and 25.5 give about 18.2.
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  };
  const next = SWING.findIndex(([at]) => at > frame);
  // The stretch that holds the frame: frame 12 lies before the moment at 17, so it begins at the
  // one at 10. From the last moment on, the last stretch is used. Frames must not be negative.
  const index = (next < 0 ? last : next) - 1;
  const [start, end] = [SWING[index]!, SWING[index + 1]!];
  const span = end[0] - start[0];
  // The share of the stretch that has passed, from 0 to 1. The speeds are per frame, hence the
  // factor `span` in the sum below.
  const t = Math.min((frame - start[0]) / span, 1);
  return (
    (2 * t ** 3 - 3 * t ** 2 + 1) * start[axis] +
    (t ** 3 - 2 * t ** 2 + t) * span * tangent(index) +
    (-2 * t ** 3 + 3 * t ** 2) * end[axis] +
    (t ** 3 - t ** 2) * span * tangent(index + 1)
  );
}

/**
 * Whole frames from 0 to 64, then 64.999 to 91.999 in steps of one: 93 keys in rising order, the
 * last one on the swing's last moment.
 */
const FRAMES = [
  ...Array.from({ length: 65 }, (_, frame) => frame),
  ...Array.from({ length: 28 }, (_, index) => index + 64.999),
].slice(0, 93);

const rosette = (): Path => {
  // Thirty corners, 12 degrees apart, at radii of 176 and 179 in turn. The number must stay even,
  // or two stretches of the same kind would meet where the ring closes.
  const corners = Array.from({ length: 30 }, (_, index): Point => {
    const angle = (index / 30) * 2 * Math.PI;
    const radius = index % 2 ? 179 : 176;
    return [Math.cos(angle) * radius + CENTRE[0], Math.sin(angle) * radius + CENTRE[1]];
  });
  // Each stretch between two corners bulges outwards, the next one dips inwards.
  const handle = (index: number, towards: 1 | -1): Point => {
    // A stretch bears the number of the corner it leaves, so an arriving handle asks for the one
    // before. Both ends of a stretch thus agree whether it bulges.
    const isBulge = (towards === 1 ? index : index - 1 + 30) % 2 === 0;
    const angle = (index / 30) * 2 * Math.PI;
    // 13 along the circle, then 15 outwards or 13 inwards. At corner 0 the leaving handle is [15,
    // 13], the arriving one [-13, -13].
    const [along, out] = [13 * towards, isBulge ? 15 : -13];
    return [
      -Math.sin(angle) * along + Math.cos(angle) * out,
      Math.cos(angle) * along + Math.sin(angle) * out,
    ];
  };
  return path(
    corners,
    true,
    corners.map((_, index) => handle(index, -1)),
    corners.map((_, index) => handle(index, 1)),
  );
};

const disc = (radius: number, colour: string) =>
  group([ellipse([radius * 2, radius * 2]), fill(colour)], CENTRE);
/**
 * Handles of 0.5523 times the radius make a cubic Bézier nearly a quarter of a circle; here that
 * is about 66.8.
 */
const bow = 121 * 0.5523;
/**
 * The right half of a disc: two quarter arcs from top to bottom, closed by a straight line, as the
 * handles on that side are zero.
 */
const shine = path(
  [
    [-103, -137],
    [17, -16],
    [-103, 105],
  ],
  true,
  [
    [0, 0],
    [0, -bow],
    [bow, 0],
  ],
  [
    [bow, 0],
    [0, bow],
    [0, 0],
  ],
);

/** An open ribbon from above the canvas: its middle and its end, with the middle's two handles and the end's one. */
const ribbon = (
  middle: Point,
  end: Point,
  into: Point = [0, 0],
  out: Point = [0, 0],
  arrive: Point = [0, 0],
) => path([[-408, -596], middle, end], false, [[0, 0], into, arrive], [[0, 0], out, [0, 0]]);

/**
 * Handles level with both ends: each pose is left and reached at no speed, with the fastest
 * movement halfway.
 */
const PULL = [0.167, 0, 0.833, 1] as const;
/**
 * Both ribbons end in this one pose, so after frame 37 they mirror each other exactly.
 */
const AT_REST = ribbon([-225.063, -338.639], [-4, -2], [-85.16, -123.724], [105.063, 152.639], [-34, -52]);
const keys = (poses: [number, Path][]) =>
  moving(poses.map(([frame, pose]): Key<Path> => [frame, pose, [...PULL]]));

const left = keys([
  [0, ribbon([-293.063, -576.639], [-192, -642])],
  [6, ribbon([-265.063, -472.639], [-112, -332], [-52, -48], [54, 50])],
  [9, ribbon([-229.063, -308.639], [-32, -88], [-64, -98], [66, 100], [-56, -9.333])],
  [13, ribbon([-249.063, -316.639], [44, 132], [-62, -104], [88, 150], [-56, -9.333])],
  [26, ribbon([-249.063, -316.639], [4, 48], [-72, -112], [96, 150], [-56, -9.333])],
  [37, AT_REST],
]);
/**
 * Drawn on the same side as `left`; `band` mirrors it. Its own poses up to frame 20 keep the two
 * from moving alike.
 */
const right = keys([
  [0, ribbon([-293.063, -576.639], [-200, -616])],
  [3, ribbon([-279.063, -524.639], [170, -502], [-48, -32], [60, 34])],
  [6, ribbon([-265.063, -472.639], [88, -320], [-56, -44], [70, 52])],
  [9, ribbon([-249.063, -316.639], [-32, -88], [-62, -98], [66, 100], [-56, -9.333])],
  [13, ribbon([-249.063, -316.639], [-52, 120], [-62, -104], [70, 150], [-56, -9.333])],
  [20, ribbon([-249.063, -316.639], [-49.846, 137.231], [-66, -108], [74, 152], [-56, -9.333])],
  [26, ribbon([-249.063, -316.639], [4, 48], [-72, -112], [96, 150], [-56, -9.333])],
  [37, AT_REST],
]);

/**
 * Mirroring turns about x = 500: an end at -4 appears at 496, or at 504 when mirrored. The white
 * band lies above the red one of the same shape, which leaves (84 - 36) / 2 = 24 red on either
 * side.
 */
const band = (name: string, shapeOf: typeof left, colour: string, width: number, mirrored: boolean) =>
  shapeLayer([group([shape(shapeOf), stroke(colour, width)])], {
    name,
    ...SPAN,
    position: still([500, 500, 0]),
    scale: still([mirrored ? -100 : 100, 100, 100]),
  });

/** A medal on two ribbons drops in, swings and comes to rest. */
export const bronzeMedal = async ({ emblem }: Artist) =>
  animation(
    { name: 'Bronze', size: [1000, 1000], ...SPAN, assets: [embedded('emblem', await emblem(), [144, 135])] },
    [
      imageLayer('emblem', {
        name: 'Logo2.png',
        ...SPAN,
        parent: 2,
        anchor: still([72, 67.5, 0]),
        position: still([-103.176, -10.657, 0]),
        scale: still([142.641, 142.641, 100]),
      }),
      shapeLayer(
        [
          group([shape(still(shine)), fill('#fecf93')]),
          disc(121, '#f29c52'),
          disc(131, '#84401a'),
          disc(159, '#f59b53'),
          group([shape(still(rosette())), fill('#e2772f')]),
        ],
        {
          name: 'M',
          ...SPAN,
          anchor: still([-102.687, -18.134, 0]),
          position: moving(
            FRAMES.map((frame): Key<number[]> => [frame, [swing(frame, 1), swing(frame, 2), 0], 'hold']),
          ),
        },
      ),
      band('W', right, '#ffffff', 36, true),
      band('R', right, '#ff0000', 84, true),
      band('W', left, '#ffffff', 36, false),
      band('R', left, '#ff0000', 84, false),
    ],
  );
