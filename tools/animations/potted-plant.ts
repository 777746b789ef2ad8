import {
  animation,
  fill,
  group,
  type Key,
  moving,
  type Path,
  type Point,
  path,
  roundPath,
  SMOOTH,
  shape,
  shapeLayer,
  still,
} from './lottie';

type Box = [left: number, top: number, right: number, bottom: number];

/** The box around a path's curves, sampled finely enough for a thousandth of the canvas. */
function boxOf({ v, i, o }: Path): Box {
  const xs: number[] = [];
  const ys: number[] = [];
  v.forEach((start, index) => {
    const next = (index + 1) % v.length;
    const end = v[next]!;
    for (let step = 0; step < 24; step++) {
      const t = step / 24;
      const mix = (axis: 0 | 1) =>
        (1 - t) ** 3 * start[axis] +
        3 * (1 - t) ** 2 * t * (start[axis] + o[index]![axis]) +
        3 * (1 - t) * t * t * (end[axis] + i[next]![axis]) +
        t ** 3 * end[axis];
      xs.push(mix(0));
      ys.push(mix(1));
    }
  });
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

const centre = ([left, top, right, bottom]: Box): Point => [(left + right) / 2, (top + bottom) / 2];

interface Leaf {
  /** From the stalk to the tip, and how far the midrib bends between them. */
  base: Point;
  tip: Point;
  bend: number;
  width: number;
  box: Box;
  vertices: { blade: number; vein: number };
  colour: string;
  /** Frames, and how far the blade's middle then stands from its place at rest. */
  poses: [frame: number, shift: Point][];
  fold?: Point[];
}

/** Points around a long shape: `count` of them, the first at the base. */
function outline(
  { base, tip, bend }: Leaf,
  count: number,
  width: number,
  reach = 1,
): { along: number; point: Point }[] {
  const [dx, dy] = [tip[0] - base[0], tip[1] - base[1]];
  const length = Math.hypot(dx, dy);
  const [nx, ny] = [-dy / length, dx / length];
  const there = Math.ceil((count - 2) / 2);
  const back = count - 2 - there;
  const place = (along: number, side: number) => {
    const out =
      side * width * length * Math.sin(Math.PI * along ** 0.85) ** 0.8 +
      bend * length * Math.sin(Math.PI * along);
    return {
      along,
      point: [base[0] + dx * along * reach + nx * out, base[1] + dy * along * reach + ny * out] as Point,
    };
  };
  return [
    place(0, 0),
    ...Array.from({ length: there }, (_, index) => place((index + 1) / (there + 1), 1)),
    place(1, 0),
    ...Array.from({ length: back }, (_, index) => place(1 - (index + 1) / (back + 1), -1)),
  ];
}

/** Groups of one leaf, the darkest on top: its parts are built alike and so move as one. */
function leaf(design: Leaf) {
  const blade = outline(design, design.vertices.blade, design.width);
  const tips = (points: typeof blade) => [0, points.findIndex(({ along }) => along === 1)];
  const toPath = (points: typeof blade) =>
    roundPath(
      points.map(({ point }) => point),
      tips(points),
    );

  // The blade is stretched to its box, and the rest of the leaf with it.
  const rough = boxOf(toPath(blade));
  const [left, top, right, bottom] = design.box;
  const fit = ({ along, point: [x, y] }: (typeof blade)[number]) => ({
    along,
    point: [
      left + ((x - rough[0]) / (rough[2] - rough[0])) * (right - left),
      top + ((y - rough[1]) / (rough[3] - rough[1])) * (bottom - top),
    ] as Point,
  });

  const sway = (points: typeof blade, [x, y]: Point) =>
    points.map(({ along, point }) => ({
      along,
      point: [point[0] + x * along ** 1.2, point[1] + y * along ** 1.2] as Point,
    }));

  const fitted = blade.map(fit);
  const rest = centre(boxOf(toPath(fitted)));
  const pushes = design.poses.map(([, shift]) => {
    // The stalk holds the base, so the tip has to go further than the middle: feel for how far.
    const push: Point = [0, 0];
    for (let round = 0; round < 40; round++) {
      const now = centre(boxOf(toPath(sway(fitted, push))));
      push[0] += shift[0] - (now[0] - rest[0]);
      push[1] += shift[1] - (now[1] - rest[1]);
    }
    return push;
  });

  const animated = (points: typeof blade) => {
    const fittedPoints = points.map(fit);
    return moving(
      design.poses.map(
        ([frame], index): Key<Path> => [frame, toPath(sway(fittedPoints, pushes[index]!)), SMOOTH],
      ),
    );
  };

  const parts: [typeof blade, string][] = [
    [outline(design, design.vertices.vein, 0.022, 0.96), '#254a25'],
    [blade, design.colour],
  ];
  if (design.fold) {
    const middle = outline(design, 11, design.width);
    // The band between the upper edge and the midrib.
    const fold = middle.map(({ along, point }, index) => {
      if (index <= 5) return { along, point };
      const ridge = outline({ ...design, bend: design.bend }, 11, design.width * 0.45)[
        middle.length - index
      ]!;
      return { along, point: ridge.point };
    });
    parts.unshift([fold, '#2d6636']);
  }
  return parts.map(([points, colour]) => group([shape(animated(points)), fill(colour)]));
}

const STILL: Point = [0, 0];

const LEAVES: Leaf[] = [
  {
    base: [243, 280],
    tip: [324, 262],
    bend: 0.1,
    width: 0.17,
    box: [243.3, 253, 324.2, 282.1],
    vertices: { blade: 11, vein: 6 },
    colour: '#709e62',
    fold: [],
    poses: [
      [10, STILL],
      [34, [0, 1.3]],
      [60, [0, -0.6]],
      [87, [0, 1]],
      [110, STILL],
    ],
  },
  {
    base: [246, 230],
    tip: [226, 135],
    bend: -0.08,
    width: 0.4,
    box: [201.4, 134.7, 283.7, 230.4],
    vertices: { blade: 9, vein: 7 },
    colour: '#709e62',
    poses: [
      [10, STILL],
      [40, [-3.4, 6.4]],
      [70, [5.6, 3.7]],
      [100, STILL],
    ],
  },
  {
    base: [225, 206],
    tip: [184, 110],
    bend: 0.06,
    width: 0.16,
    box: [179.5, 110.1, 225.5, 206.2],
    vertices: { blade: 6, vein: 7 },
    colour: '#5f8f44',
    poses: [
      [16, STILL],
      [50, [-2.8, 1.2]],
      [79, [6, -1.8]],
      [110, STILL],
    ],
  },
  {
    base: [249, 176],
    tip: [350, 54],
    bend: 0.1,
    width: 0.2,
    box: [248.4, 54, 356.7, 176.1],
    vertices: { blade: 11, vein: 6 },
    colour: '#2d6636',
    poses: [
      [10, STILL],
      [30, [2, 1.7]],
      [50, [-5.1, -4.2]],
      [79, [6.8, 5.8]],
      [109, STILL],
    ],
  },
  {
    base: [246, 245],
    tip: [345, 172],
    bend: -0.1,
    width: 0.19,
    box: [246.3, 166.9, 345.1, 245],
    vertices: { blade: 7, vein: 6 },
    colour: '#5f8f44',
    poses: [
      [10, STILL],
      [40, [3.3, 2.8]],
      [70, [6.5, 6.1]],
      [90, [-2.2, -1.5]],
      [110, STILL],
    ],
  },
  {
    base: [229, 259],
    tip: [143, 166],
    bend: 0.1,
    width: 0.2,
    box: [143.3, 160.6, 229.4, 259.4],
    vertices: { blade: 7, vein: 6 },
    colour: '#2d6636',
    poses: [
      [10, STILL],
      [50, [-6, 5]],
      [85, [3.4, -2.4]],
      [110, STILL],
    ],
  },
];

/** One stem with a short stalk to every leaf: 21 points, clockwise from the foot. */
const STEM: Point[] = [
  [237, 322.6],
  [236, 300],
  [234, 276],
  [228, 262],
  [220.1, 256.5],
  [222, 253.5],
  [231, 257],
  [236, 266],
  [237, 250],
  [235, 234],
  [232, 222],
  [235, 221.1],
  [239.5, 233],
  [241, 247],
  [246, 238],
  [249, 240],
  [243.5, 254],
  [243.5, 278],
  [252, 274],
  [262.8, 273.5],
  [245, 322.6],
];

const pot = (left: number, top: number, right: number, bottom: number) => {
  const [lean, round] = [13, 15];
  const points: Point[] = [
    [left, top],
    [right, top],
    [right - lean, bottom - round],
    [right - lean - round, bottom],
    [left + lean + round, bottom],
    [left + lean, bottom - round],
  ];
  const bow = round * 0.55;
  const ins: Point[] = points.map(() => [0, 0]);
  const outs: Point[] = points.map(() => [0, 0]);
  outs[2] = [-1, bow];
  ins[3] = [bow, 0];
  outs[4] = [-bow, 0];
  ins[5] = [-1, bow];
  return path(points, true, ins, outs);
};

const SPAN = { from: 0, to: 120 };

/** A plant whose leaves sway, each in its own time, before a pot that stands still. */
export const saveToGarden = () => ({
  ...animation({ name: 'R', version: '4.8.0', size: [500, 500], ...SPAN }, [
    shapeLayer([group([shape(still(pot(179.7, 301, 324.2, 446))), fill('#584b41')])], { name: 'p', ...SPAN }),
    shapeLayer([...LEAVES.flatMap(leaf), group([shape(still(roundPath(STEM, [0, 20]))), fill('#254a25')])], {
      name: 'R',
      ...SPAN,
    }),
    shapeLayer([group([shape(still(pot(179.7, 291.7, 324.1, 446))), fill('#332125')])], {
      name: 'p',
      ...SPAN,
    }),
  ]),
  markers: [],
});
