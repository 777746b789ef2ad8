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
  /** Frames, how far the blade's middle then stands from its place at rest, and how far down a fold along its edge does. */
  poses: [frame: number, shift: Point, fold?: number][];
}

interface Vertex {
  /** From 0 at the stalk to 1 at the tip. */
  along: number;
  /** From -1 at one edge to 1 at the other. */
  side: number;
  point: Point;
}

/** `count` points around a long shape, the first at the base; the way out may keep closer to the other edge. */
function outline(
  { base, tip, bend }: Leaf,
  count: number,
  width: number,
  { reach = 1, wayOut = 1 } = {},
): Vertex[] {
  const [dx, dy] = [tip[0] - base[0], tip[1] - base[1]];
  const length = Math.hypot(dx, dy);
  const [nx, ny] = [-dy / length, dx / length];
  const there = Math.ceil((count - 2) / 2);
  const back = count - 2 - there;
  const place = (along: number, side: number): Vertex => {
    const out =
      side * width * length * Math.sin(Math.PI * along ** 0.85) ** 0.8 +
      bend * length * Math.sin(Math.PI * along);
    return {
      along,
      side,
      point: [base[0] + dx * along * reach + nx * out, base[1] + dy * along * reach + ny * out],
    };
  };
  return [
    place(0, 0),
    ...Array.from({ length: there }, (_, index) => place((index + 1) / (there + 1), wayOut)),
    place(1, 0),
    ...Array.from({ length: back }, (_, index) => place(1 - (index + 1) / (back + 1), -1)),
  ];
}

const toPath = (vertices: Vertex[]) =>
  roundPath(
    vertices.map(({ point }) => point),
    [0, vertices.findIndex(({ along }) => along === 1)],
  );

/** Where a leaf stands when its tip is pushed away, and its edges tilted, while the stalk holds its base. */
const swayed = (vertices: Vertex[], [x, y]: Point, tilt: number) =>
  vertices.map(({ along, side, point }): Vertex => {
    const give = along ** 0.8;
    return {
      along,
      side,
      point: [point[0] + x * give, point[1] + y * give - tilt * Math.sign(side) * Math.sin(Math.PI * along)],
    };
  });

/** Groups of one leaf, the darkest on top: its parts are built alike and so move as one. */
function leaf(design: Leaf) {
  // The blade is stretched to its box, and the rest of the leaf with it.
  const rough = outline(design, design.vertices.blade, design.width);
  const from = boxOf(toPath(rough));
  const [left, top, right, bottom] = design.box;
  const stretched = (vertices: Vertex[]) =>
    vertices.map(
      (vertex): Vertex => ({
        ...vertex,
        point: [
          left + ((vertex.point[0] - from[0]) / (from[2] - from[0])) * (right - left),
          top + ((vertex.point[1] - from[1]) / (from[3] - from[1])) * (bottom - top),
        ],
      }),
    );
  const blade = stretched(rough);
  const vein = stretched(outline(design, design.vertices.vein, 0.022, { reach: 0.96 }));
  const fold = stretched(outline(design, design.vertices.blade, design.width, { wayOut: -0.4 }));

  const poses = design.poses.map(([frame, shift, foldShift]) => {
    const middle = (vertices: Vertex[], push: Point, tilt: number) =>
      centre(boxOf(toPath(swayed(vertices, push, tilt))));
    const push: Point = [0, 0];
    let tilt = 0;
    // No formula gives the push that brings a curve's middle to its place: feel for it.
    for (let round = 0; round < 80; round++) {
      for (const axis of [0, 1] as const) {
        push[axis] += shift[axis] - (middle(blade, push, tilt)[axis] - middle(blade, [0, 0], 0)[axis]);
      }
      if (foldShift) tilt += 0.5 * (foldShift - (middle(fold, push, tilt)[1] - middle(fold, [0, 0], 0)[1]));
    }
    return { frame, push, tilt };
  });

  const part = (vertices: Vertex[], colour: string, isEdge = true) => {
    const keys = poses.map(
      ({ frame, push, tilt }): Key<Path> => [
        frame,
        toPath(swayed(vertices, push, isEdge ? tilt : 0)),
        SMOOTH,
      ],
    );
    return group([shape(moving(keys)), fill(colour)]);
  };
  const isFolded = design.poses.some(([, , foldShift]) => foldShift);
  return [
    ...(isFolded ? [part(fold, '#2d6636')] : []),
    part(vein, '#254a25', false),
    part(blade, design.colour),
  ];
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
    poses: [
      [10, STILL],
      [34, [0, 1.3], 3.9],
      [60, [0, -0.6], -2.9],
      [87, [0, 1], 2.4],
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
  [220.5, 256.5],
  [222, 253.5],
  [231, 257],
  [236, 266],
  [237, 250],
  [235, 234],
  [232, 222],
  [235, 222.2],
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
