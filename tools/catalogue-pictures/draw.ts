import { readFileSync } from 'node:fs';

/** Everything is drawn as SVG text: the ground of a plant lies at 0, 0 and it grows upwards. */
export type Drawing = string;
export type Point = [x: number, y: number];

/** The same numbers every time, so that a new run changes no picture. */
export function random(seed: number): () => number {
  let state = seed * 2_654_435_761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

let ids = 0;
function newId(): string {
  ids += 1;
  return `d${ids}`;
}

export function place(drawing: Drawing, [x, y]: Point, { turn = 0, size = 1, flip = false } = {}): Drawing {
  const scale = `${(flip ? -size : size).toFixed(3)} ${size.toFixed(3)}`;
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)}) scale(${scale})">${drawing}</g>`;
}

/** A soft shadow that lifts a piece off what lies behind it. */
export function lifted(drawing: Drawing, depth = 7): Drawing {
  return `<g filter="url(#lift${depth > 9 ? '-far' : ''})">${drawing}</g>`;
}

export const SHARED_DEFS = `
<filter id="lift" x="-40%" y="-40%" width="180%" height="180%"><feGaussianBlur in="SourceAlpha" stdDeviation="5"/><feOffset dx="3" dy="7"/><feComponentTransfer><feFuncA type="linear" slope=".28"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>
<filter id="lift-far" x="-40%" y="-40%" width="180%" height="180%"><feGaussianBlur in="SourceAlpha" stdDeviation="13"/><feOffset dx="5" dy="16"/><feComponentTransfer><feFuncA type="linear" slope=".3"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>
<filter id="blur" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="22"/></filter>
<filter id="haze" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="7"/></filter>`;

/** Half-widths of a leaf from its base to its tip, as parts of its width. */
const OUTLINES = {
  oval: [0, 0.62, 0.92, 1, 0.92, 0.7, 0.36, 0],
  round: [0, 0.8, 1, 1.05, 1, 0.86, 0.56, 0],
  lance: [0, 0.5, 0.85, 1, 0.86, 0.6, 0.3, 0],
  blade: [0.62, 0.86, 0.98, 1, 0.94, 0.76, 0.42, 0],
  needle: [0.5, 0.9, 1, 1, 0.95, 0.8, 0.5, 0],
  drop: [0, 0.3, 0.58, 0.84, 1, 0.98, 0.68, 0],
  fiddle: [0, 0.5, 0.62, 0.58, 0.84, 1.05, 0.9, 0],
  thick: [0.9, 1, 0.95, 0.86, 0.72, 0.54, 0.3, 0],
};
export type Outline = keyof typeof OUTLINES | 'heart';

export interface Leaf {
  outline: Outline;
  length: number;
  width: number;
  /** Light side, dark side and veins. */
  colours: [string, string, string];
  veins?: number;
  teeth?: number;
  /** Drawn over the leaf and cut off at its edge. */
  pattern?: Drawing;
  /** Cut out of the leaf. */
  holes?: Drawing;
}

export function leafPath({ outline, length, width, teeth = 0 }: Leaf): string {
  if (outline === 'heart') {
    const [w, l] = [width / 2, length];
    return `M0 0C${-w * 0.25} ${l * 0.2} ${-w * 1.15} ${l * 0.16} ${-w} ${-l * 0.22}C${-w * 0.86} ${-l * 0.56} ${-w * 0.28} ${-l * 0.72} 0 ${-l}C${w * 0.28} ${-l * 0.72} ${w * 0.86} ${-l * 0.56} ${w} ${-l * 0.22}C${w * 1.15} ${l * 0.16} ${w * 0.25} ${l * 0.2} 0 0Z`;
  }
  const widths = OUTLINES[outline];
  const steps = teeth > 0 ? teeth * 2 : 28;
  const side = Array.from({ length: steps + 1 }, (_, step): Point => {
    const at = (step / steps) * (widths.length - 1);
    const low = Math.min(Math.floor(at), widths.length - 2);
    const part = (1 - Math.cos((at - low) * Math.PI)) / 2;
    const smooth =
      widths[low]! + (widths[low + 1]! - widths[low]!) * (teeth > 0 ? at - low : (at - low + part) / 2);
    const tooth = teeth > 0 && step % 2 === 0 && step < steps ? 0.84 : 1;
    return [(smooth * tooth * width) / 2, (-length * step) / steps + (tooth < 1 ? 0 : -length * 0.008)];
  });
  const left = side.map(([x, y]): Point => [-x, y]).reverse();
  return teeth > 0
    ? `M${[...side, ...left].map((point) => point.join(' ')).join('L')}Z`
    : smoothPath([...side, ...left]);
}

/** A closed line that runs softly through the middle between each two points. */
function smoothPath(points: Point[]): string {
  const between = ([a, b]: Point, [c, d]: Point) => `${((a + c) / 2).toFixed(1)} ${((b + d) / 2).toFixed(1)}`;
  const curves = points.map((point, index) => {
    const next = points[(index + 1) % points.length]!;
    return `Q${point[0].toFixed(1)} ${point[1].toFixed(1)} ${between(point, next)}`;
  });
  return `M${between(points.at(-1)!, points[0]!)}${curves.join('')}Z`;
}

/** A leaf that points up from its base at 0, 0: one half in the light, the other in shade. */
export function leaf(kind: Leaf): Drawing {
  const { length, width, colours, veins = 0, pattern = '', holes } = kind;
  const [light, dark, rib] = colours;
  const [id, path] = [newId(), leafPath(kind)];
  const veinLines = Array.from({ length: veins }, (_, index) => {
    const y = -length * (0.1 + (0.7 * index) / veins);
    const reach = width * 0.5;
    return `M0 ${y}q${reach * 0.5} ${-length * 0.03} ${reach} ${-length * 0.13}M0 ${y}q${-reach * 0.5} ${-length * 0.03} ${-reach} ${-length * 0.13}`;
  });
  const mask = holes ? `<mask id="m${id}"><path d="${path}" fill="#fff"/>${holes}</mask>` : '';
  const body = `<path d="${path}" fill="url(#${id})"/><g clip-path="url(#c${id})">${pattern}
    <path d="M0 ${length * 0.3}H${width}V${-length * 1.1}H0Z" fill="${dark}" opacity=".34"/>
    <path d="${veinLines.join('')}" stroke="${rib}" stroke-width="${Math.max(1.2, width * 0.014)}" fill="none" opacity=".5"/>
    <path d="M0 0V${-length}" stroke="${rib}" stroke-width="${Math.max(1.4, width * 0.03)}" opacity=".75"/></g>`;
  return `<defs><linearGradient id="${id}" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
    <clipPath id="c${id}"><path d="${path}"/></clipPath>${mask}</defs><g${holes ? ` mask="url(#m${id})"` : ''}>${body}</g>`;
}

/** Draws a piece once and gives a way to repeat it. */
export function stamp(drawing: Drawing): { defs: Drawing; use: Drawing } {
  const id = newId();
  return { defs: `<defs><g id="${id}">${drawing}</g></defs>`, use: `<use href="#${id}"/>` };
}

/** A stem bent once; `at` gives the place and direction along it. */
export class Stem {
  constructor(
    readonly from: Point,
    readonly bend: Point,
    readonly to: Point,
  ) {}

  at(part: number): { point: Point; turn: number } {
    const rest = 1 - part;
    const mix = (axis: 0 | 1) =>
      rest * rest * this.from[axis] + 2 * rest * part * this.bend[axis] + part * part * this.to[axis];
    const slope = (axis: 0 | 1) =>
      2 * rest * (this.bend[axis] - this.from[axis]) + 2 * part * (this.to[axis] - this.bend[axis]);
    return { point: [mix(0), mix(1)], turn: (Math.atan2(slope(0), -slope(1)) * 180) / Math.PI };
  }

  draw(colour: string, width: number): Drawing {
    return `<path d="M${this.from}Q${this.bend} ${this.to}" stroke="${colour}" stroke-width="${width}" fill="none" stroke-linecap="round"/>`;
  }
}

/** A stem with leaves in pairs, and one at its tip. */
export function spray(
  stem: Stem,
  piece: Drawing,
  {
    pairs,
    colour,
    thickness = 7,
    spread = 55,
    start = 0.2,
    taper = 0.4,
    size = 1,
    tip = true,
  }: {
    pairs: number;
    colour: string;
    thickness?: number;
    spread?: number;
    start?: number;
    /** How much smaller the leaves are at the tip. */
    taper?: number;
    size?: number;
    tip?: boolean;
  },
): Drawing {
  const leaves = Array.from({ length: pairs }, (_, index) => {
    const part = start + ((0.97 - start) * index) / pairs;
    const { point, turn } = stem.at(part);
    const scale = size * (1 - taper * part);
    return (
      place(piece, point, { turn: turn - spread, size: scale }) +
      place(piece, point, { turn: turn + spread, size: scale, flip: true })
    );
  });
  const end = stem.at(1);
  const last = tip ? place(piece, end.point, { turn: end.turn, size: size * (1 - taper) }) : '';
  return stem.draw(colour, thickness) + leaves.join('') + last;
}

/** Leaves around a middle, the hind ones first. */
export function rosette(
  piece: Drawing,
  count: number,
  { from = -95, to = 95, size = 1, rise = 0 } = {},
): Drawing {
  const turns = Array.from(
    { length: count },
    (_, index) => from + ((to - from) * index) / Math.max(1, count - 1),
  );
  // Upright leaves stand at the back, flat ones fall forward.
  turns.sort((a, b) => Math.abs(a) - Math.abs(b));
  return turns
    .map((turn) =>
      lifted(
        place(piece, [turn * 0.25, Math.abs(turn) * rise], { turn, size: size * (1 - Math.abs(turn) / 400) }),
      ),
    )
    .join('');
}

/** Pieces scattered over an ellipse like the leaves of a crown, lit from the upper left. */
export function crown(
  pieces: Drawing[],
  [x, y]: Point,
  [width, height]: Point,
  { count, seed, size = 1 }: { count: number; seed: number; size?: number },
): Drawing {
  const next = random(seed);
  const spots = Array.from({ length: count }, (_, index) => {
    const [angle, reach] = [index * 2.399963, Math.sqrt((index + 0.5) / count)];
    return { x: x + Math.cos(angle) * reach * width, y: y + Math.sin(angle) * reach * height, reach, angle };
  });
  // The middle would stay bare, since every leaf points away from it.
  const middle = Array.from({ length: 12 }, (_, index) => {
    const spot: Point = [x + (next() - 0.5) * width * 0.5, y + (next() - 0.3) * height * 0.6];
    return place(pieces[index % pieces.length]!, spot, { turn: (next() - 0.5) * 200, size });
  });
  return spots
    .reverse()
    .map((spot) => {
      const outward = (Math.atan2(spot.x - x, y - spot.y + height * 0.15) * 180) / Math.PI;
      const piece = pieces[Math.floor(next() * pieces.length)]!;
      return place(piece, [spot.x, spot.y], {
        turn: outward + (next() - 0.5) * 50,
        size: size * (0.82 + next() * 0.36),
      });
    })
    .concat(middle)
    .join('');
}

/** A flower seen from the front. */
export function bloom(
  petals: number,
  petal: Leaf,
  heart: { colour: string; rim?: string; size: number; dots?: string },
  layers = 1,
): Drawing {
  const piece = stamp(leaf(petal));
  const ring = (shift: number, size: number) =>
    Array.from({ length: petals }, (_, index) =>
      place(piece.use, [0, 0], { turn: ((index + shift) * 360) / petals, size }),
    ).join('');
  const rings = Array.from({ length: layers }, (_, layer) => ring(layer / 2, 1 - layer * 0.24)).join('');
  const { colour, rim = colour, size, dots } = heart;
  const seeds = dots
    ? Array.from({ length: 14 }, (_, index) => {
        const [angle, reach] = [index * 2.4, size * 0.82 * Math.sqrt(index / 14)];
        return `<circle cx="${Math.cos(angle) * reach}" cy="${Math.sin(angle) * reach}" r="${size * 0.11}" fill="${dots}"/>`;
      }).join('')
    : '';
  const id = newId();
  return `${piece.defs}<defs><radialGradient id="${id}" cx=".35" cy=".3"><stop stop-color="${colour}"/><stop offset="1" stop-color="${rim}"/></radialGradient></defs>${rings}<circle r="${size}" fill="url(#${id})"/>${seeds}`;
}

/** A ball that shines, such as a berry or a pearl. */
export function ball(radius: number, light: string, dark: string): Drawing {
  const id = newId();
  return `<defs><radialGradient id="${id}" cx=".35" cy=".28" r=".8"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient></defs><circle r="${radius}" fill="url(#${id})"/>`;
}

export function gradient(colours: string[], { across = false } = {}): { defs: Drawing; fill: string } {
  const id = newId();
  const stops = colours.map(
    (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
  );
  const end = across ? 'x2="1" y2="0"' : 'x2="0" y2="1"';
  return {
    defs: `<defs><linearGradient id="${id}" ${end}>${stops.join('')}</linearGradient></defs>`,
    fill: `url(#${id})`,
  };
}

const artwork = JSON.parse(
  readFileSync(require.resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
) as {
  icons: Record<string, { body: string }>;
};

/** The artwork paints these in raspberry; turned a little towards orange they look ripe. */
const RED_FRUIT = ['hot-pepper', 'strawberry', 'tomato'];

/** A piece of the Fluent artwork, `size` wide, standing on 0, 0. */
export function art(name: string, size: number): Drawing {
  const icon = artwork.icons[name];
  if (!icon) throw new Error(`There is no artwork called "${name}"`);
  const prefix = newId();
  // Each copy has its own ids, or the gradients of one would colour another.
  const body = icon.body
    .replace(/id="([^"]+)"/g, `id="${prefix}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`);
  const ripe = RED_FRUIT.includes(name)
    ? `<defs><filter id="${prefix}h"><feColorMatrix type="hueRotate" values="8"/></filter></defs><g filter="url(#${prefix}h)">${body}</g>`
    : body;
  return `<g transform="translate(${-size / 2} ${-size}) scale(${size / 32})">${ripe}</g>`;
}
