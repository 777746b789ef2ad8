/** The parts of the Lottie format that our animations use. Times are frames, colours "#rrggbb". */

export type Point = [number, number];
/** How a value leaves its keyframe and arrives at the next: a cubic Bézier's two handles. */
export type Ease = [number, number, number, number];
/**
 * The ease belongs to the stretch that begins at this key. `hold` keeps the value until the next
 * key and then jumps.
 */
export type Key<T> = [time: number, value: T, ease?: Ease | 'hold'];

/**
 * Both handles lie on the diagonal, so the pace is constant. This is what `moving` takes where a
 * key names no ease.
 */
export const LINEAR: Ease = [0.167, 0.167, 0.833, 0.833];
export const SMOOTH: Ease = [0.333, 0, 0.667, 1];
/**
 * The first handle sits on the start, the second is level with the end: the value sets off at once
 * and slows down to a stop.
 */
export const SETTLE: Ease = [0, 0, 0.667, 1];

/**
 * Three decimals keep the documents small: 1/6 becomes 0.167. Key times do not pass through here.
 */
const rounded = (value: number) => Math.round(value * 1000) / 1000;
/**
 * Goes down into nested lists, but hands objects back as they are; that is why `path` tidies its
 * own lists.
 */
const tidy = <T>(value: T): T =>
  (typeof value === 'number' ? rounded(value) : Array.isArray(value) ? value.map(tidy) : value) as T;

export const still = <T>(value: T) => ({ a: 0, k: tidy(value) });

/**
 * Keys must be in order of time. `a: 1` tells players that `k` is a list of keyframes, where
 * `still` has the bare value.
 */
export const moving = <T>(keys: Key<T>[]) => ({
  a: 1,
  k: keys.map(([t, value, ease = LINEAR], index) => {
    // The format wants a keyframe's value in a list, so a single number or a path is wrapped: 100
    // becomes [100].
    const key = { t, s: Array.isArray(value) ? tidy(value) : [tidy(value)] };
    // Nothing follows the last key, so its ease is dropped, even a `hold`.
    if (index === keys.length - 1) return key;
    if (ease === 'hold') return { ...key, h: 1 };
    // Both handles are stored with the key that begins the stretch: `o` leaves this key, `i`
    // arrives at the next. SETTLE gives o (0, 0) and i (0.667, 1).
    return { ...key, o: { x: [ease[0]], y: [ease[1]] }, i: { x: [ease[2]], y: [ease[3]] } };
  }),
});

type Property = ReturnType<typeof still> | ReturnType<typeof moving>;

/** A path; handles are relative to their vertex, as the format wants them. */
export interface Path {
  /**
   * The three lists belong together by index and need the same length. A path that moves also
   * needs the same number of vertices at each key.
   */
  v: Point[];
  i: Point[];
  o: Point[];
  c: boolean;
}

/**
 * Handles left out are zero, which makes straight sides and sharp corners.
 */
export const path = (
  v: Point[],
  closed = true,
  i = v.map((): Point => [0, 0]),
  o = v.map((): Point => [0, 0]),
): Path => ({
  v: tidy(v),
  i: tidy(i),
  o: tidy(o),
  c: closed,
});

/** A path through the points that is round everywhere but at the given corners. */
export function roundPath(points: Point[], corners: number[] = [], tension = 1 / 6): Path {
  // Wraps around at both ends: of four points, -1 is the last and 4 the first.
  const at = (index: number) => points[(index + points.length) % points.length]!;
  // A handle runs parallel to the line between the two neighbours. With neighbours at [0, 0] and
  // [12, 0] and a tension of 1/6 it is [2, 0].
  const handles = points.map(
    (_, index): Point =>
      corners.includes(index)
        ? [0, 0]
        : [(at(index + 1)[0] - at(index - 1)[0]) * tension, (at(index + 1)[1] - at(index - 1)[1]) * tension],
  );
  // The arriving handle mirrors the leaving one, so the curve passes each round point without a
  // kink.
  return path(
    points,
    true,
    handles.map(([x, y]): Point => [-x, -y]),
    handles,
  );
}

/**
 * Channels run from 0 to 1 here: "#ff0000" gives [1, 0, 0]. The short form "#rgb" does not work,
 * as two digits are read per channel.
 */
const colour = (hex: string) =>
  [1, 3, 5].map((place) => Number.parseInt(hex.slice(place, place + 2), 16) / 255);

export const fill = (hex: string, opacity: Property = still(100)) => ({
  ty: 'fl',
  c: still([...colour(hex), 1]),
  o: opacity,
  r: 1,
});

/** A linear gradient; each stop is [offset, colour, opacity from 0 to 1]. */
export const gradient = (from: Point, to: Point, stops: [number, string, number?][]) => ({
  ty: 'gf',
  o: still(100),
  r: 1,
  t: 1,
  s: still(from),
  e: still(to),
  g: {
    p: stops.length,
    k: still([
      ...stops.flatMap(([offset, hex]) => [offset, ...colour(hex)]),
      ...(stops.some(([, , opacity]) => opacity !== undefined)
        ? stops.flatMap(([offset, , opacity = 1]) => [offset, opacity])
        : []),
    ]),
  },
});

/**
 * The numbers are the format's codes: cap 1 is butt and 2 round, join 1 is a mitre, cut off by the
 * limit `ml`.
 */
export const stroke = (hex: string, width: number, cap: 'butt' | 'round' = 'butt') => ({
  ty: 'st',
  c: still([...colour(hex), 1]),
  o: still(100),
  w: still(width),
  lc: cap === 'round' ? 2 : 1,
  lj: 1,
  ml: 4,
});

/**
 * The size is the full width and height, not the radii, and the position is the centre.
 */
export const ellipse = (size: Point, position: Point = [0, 0]) => ({
  ty: 'el',
  d: 1,
  s: still(size),
  p: still(position),
});
export const shape = (ks: ReturnType<typeof still<Path>> | ReturnType<typeof moving<Path>>) => ({
  ty: 'sh',
  ks,
});

/** Shapes with the paint that follows them, and a place of their own. */
export const group = (items: object[], position: Point = [0, 0], name = 'g') => ({
  ty: 'gr',
  nm: name,
  it: [
    ...items,
    { ty: 'tr', p: still(position), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});

/**
 * Scale and opacity are percentages, rotation is in degrees. The anchor is the point of the layer
 * that lands on `position` and about which it turns and grows.
 */
export interface Transform {
  anchor?: Property;
  position?: Property;
  scale?: Property;
  rotation?: Property;
  opacity?: Property;
}

/**
 * The layer shows from `from` up to, but not including, `to`. `parent` is a place in the finished
 * list, counted from 1; the parent passes on its place, turn and size, but not its opacity.
 */
export interface LayerOptions extends Transform {
  name?: string;
  from: number;
  to: number;
  start?: number;
  parent?: number;
}

/**
 * `ty` is the format's code for the kind of layer: 0 nested, 2 image, 4 shapes. Transforms left
 * out get values that change nothing.
 */
const layer = (ty: number, { name, from, to, start = 0, parent, ...transform }: LayerOptions) => ({
  ddd: 0,
  ty,
  ...(name === undefined ? {} : { nm: name }),
  ...(parent === undefined ? {} : { parent }),
  sr: 1,
  ks: {
    o: transform.opacity ?? still(100),
    r: transform.rotation ?? still(0),
    p: transform.position ?? still([0, 0, 0]),
    a: transform.anchor ?? still([0, 0, 0]),
    s: transform.scale ?? still([100, 100, 100]),
  },
  ao: 0,
  ip: from,
  op: to,
  st: start,
  bm: 0,
});

export const shapeLayer = (shapes: object[], options: LayerOptions) => ({ ...layer(4, options), shapes });
/**
 * The image must be the id of an asset in the same animation, as given to `embedded`.
 */
export const imageLayer = (image: string, options: LayerOptions) => ({ ...layer(2, options), refId: image });
export const nestedLayer = (id: string, size: Point, options: LayerOptions) => ({
  ...layer(0, options),
  refId: id,
  w: size[0],
  h: size[1],
});

/** Shows only what lies within the path, which is given in the layer's own pixels. */
export const masked = <T extends object>(masked: T, within: ReturnType<typeof moving<Path>>) => ({
  ...masked,
  hasMask: true,
  masksProperties: [{ inv: false, mode: 'a', pt: within, o: still(100), x: still(0) }],
});

export const rectangle = (left: number, top: number, right: number, bottom: number): Path =>
  path([
    [right, top],
    [left, top],
    [left, bottom],
    [right, bottom],
  ]);

/**
 * The picture travels inside the JSON as base64, about a third larger than the PNG; `e: 1` tells
 * players not to look for a file.
 */
export const embedded = (id: string, png: Buffer, [w, h]: Point) => ({
  id,
  w,
  h,
  u: '',
  p: `data:image/png;base64,${png.toString('base64')}`,
  e: 1,
});

/** Numbers the layers from the top, which is what `parent` counts. */
export const numbered = (layers: object[]) => layers.map((made, index) => ({ ind: index + 1, ...made }));

export interface Header {
  name?: string;
  version?: string;
  size: Point;
  from: number;
  to: number;
  assets?: object[];
}

/**
 * Layers come topmost first and are numbered here. The rate is fixed at 60 frames a second, so 422
 * frames last about seven seconds.
 */
export const animation = (
  { name, version = '5.7.0', size, from, to, assets = [] }: Header,
  layers: object[],
) => ({
  v: version,
  fr: 60,
  ip: from,
  op: to,
  w: size[0],
  h: size[1],
  ...(name === undefined ? {} : { nm: name }),
  ddd: 0,
  assets,
  layers: numbered(layers),
});
