/*
 * Draws plants as strings of SVG markup and turns each into two pictures, a whole scene and a
 * close-up. Each plant function builds its leaves and flowers around a base at the origin, with
 * height as negative y, and joins them from back to front, since later markup covers earlier.
 * Repeated parts are stamped: their defs must go into the result once, and their use is then
 * placed many times. The record at the end ties names to functions that pass a finished plant to
 * inPot or outside. Helpers such as tuft, arching, trailing, daisies, herb and tree hold the
 * arrangements that several plants share.
 */
import {
  art,
  ball,
  bloom,
  crown,
  type Drawing,
  type Leaf,
  leaf,
  lifted,
  type Point,
  place,
  random,
  rosette,
  Stem,
  spray,
  stamp,
} from './draw';
import { closeUp, garden, type PaletteName, palettes, potted, room } from './scenes';

/** One plant: the picture that stands for it, and one from close by. */
export interface PlantPictures {
  whole: string;
  detail: string;
}

/**
 * Taken from the signature of potted, so the pot names accepted here follow that function without
 * a second list.
 */
type Pot = Parameters<typeof potted>[1];
/**
 * The focus is a point in the plant's own coordinates, before the scene scales or moves it. The
 * two colours in behind replace the backdrop that the close-up would otherwise take from the
 * scene.
 */
type Focus = { focus?: Point; zoom?: number; behind?: [string, string] };

/**
 * Draws the same plant twice, once in a pot inside a room and once enlarged without its pot. The
 * default focus lies 270 above the base. Plants that hang below the rim need a focus with positive
 * y.
 */
function inPot(
  plant: Drawing,
  pot: Pot,
  palette: PaletteName,
  {
    focus = [0, -270],
    zoom = 2.3,
    behind,
    ...look
  }: Focus & { shape?: number; size?: number; width?: number; height?: number; hangs?: number } = {},
): PlantPictures {
  // Width and height belong to the pot and go to potted, while shape, size and hangs stay in the
  // rest and go to room. The width also serves as the seed of the close-up, so changing a pot's
  // width can alter that backdrop; without a width the seed is 7.
  const { width, height, ...scene } = look;
  // The first and fourth palette colours become the close-up's backdrop, which ties it to the room
  // unless behind is given.
  const [wall, , , table] = palettes[palette];
  return {
    whole: room(potted(plant, pot, { width, height }), palette, scene),
    detail: closeUp(place(plant, [-focus[0], -focus[1]]), behind ?? [wall, table], {
      size: zoom,
      seed: width ?? 7,
    }),
  };
}

/**
 * The outdoor counterpart of inPot. It passes the remaining options to garden as they came, so
 * garden applies its own defaults for whatever the caller left out.
 */
function outside(
  plant: Drawing,
  { focus = [0, -380], zoom = 2.1, behind, ...look }: Focus & Parameters<typeof garden>[1] = {},
): PlantPictures {
  // These defaults serve the close-up alone and are not handed to garden. Just the first sky
  // colour and the second hill colour are read, so a caller's hills need two entries.
  const { sky = ['#cfe6a8'], hills = ['', '#5d9150'] } = look;
  return {
    whole: garden(plant, look),
    detail: closeUp(place(plant, [-focus[0], -focus[1]]), behind ?? [sky[0]!, hills[1]!], {
      size: zoom,
      seed: look.seed ?? 2,
    }),
  };
}

const GREEN: Leaf['colours'] = ['#7cc264', '#3f8f46', '#d5efb6'];
const DEEP: Leaf['colours'] = ['#4f9a5b', '#1f5f3d', '#a7d6a0'];
const FRESH: Leaf['colours'] = ['#a5dc6a', '#5fae43', '#e6f8c0'];
const SILVER: Leaf['colours'] = ['#b9cfb0', '#7b9a80', '#eef5e6'];

/** Leaves on long stalks that rise from one place. */
function tuft(
  piece: Drawing,
  stalks: [x: number, y: number, turn: number, size: number][],
  colour: string,
  thickness = 9,
): Drawing {
  // Draws each stalk together with its leaf, so a later entry covers both the stalk and the leaf
  // of an earlier one. List the leaves at the back first. The piece is the use of a stamp, and the
  // caller has to add its defs.
  return stalks
    .map(([x, y, turn, size]) => {
      // The feet are drawn in to 8% of x while the bend sits at a quarter of x and three quarters
      // of the height. A leaf at -150, -230 starts at -12, bends near -37.5, -172.5 and so rises
      // steeply before it leans out.
      const stem = new Stem([x * 0.08, 0], [x * 0.25, y * 0.75], [x, y]);
      return stem.draw(colour, thickness) + lifted(place(piece, [x, y], { turn, size }));
    })
    .join('');
}

export function monstera(): Drawing {
  // One slit in the leaf, shaped like a wedge. It starts as a point 50 from the midrib and is 40
  // tall at 190, beyond the leaf's half width of 150, so it opens through the edge. Side is -1 or
  // 1 and mirrors it; a larger tilt lifts the outer end.
  const cut = (y: number, side: number, tilt: number) =>
    `<path d="M${side * 50} ${y}Q${side * 100} ${y - 14 - tilt} ${side * 190} ${y - 66 - tilt}L${side * 190} ${y - 26 - tilt}Q${side * 100} ${y + 12 - tilt} ${side * 50} ${y}Z" fill="#000"/>`;
  // Each side gets four slits from the base upwards, with the tilt growing from -44 to 18 so that
  // the lowest ones droop and the upper ones point to the tip. The two small ellipses stay near
  // the midrib and do not reach the edge.
  const holes = [-1, 1].flatMap((side) => [
    cut(2, side, -44),
    cut(-42, side, -14),
    cut(-88, side, 4),
    cut(-134, side, 18),
    `<ellipse cx="${side * 24}" cy="-76" rx="6" ry="13" transform="rotate(${side * 58} ${side * 24} -76)" fill="#000"/><ellipse cx="${side * 22}" cy="-128" rx="5" ry="11" transform="rotate(${side * 52} ${side * 22} -128)" fill="#000"/>`,
  ]);
  const piece = stamp(
    leaf({
      outline: 'heart',
      length: 265,
      width: 300,
      colours: ['#58a95c', '#1f6a41', '#b9e2a5'],
      veins: 7,
      holes: holes.join(''),
    }),
  );
  // The biggest leaf is last and low in the middle, where it covers the place the stalks rise
  // from.
  return (
    piece.defs +
    tuft(
      piece.use,
      [
        [-40, -330, -12, 0.82],
        [95, -300, 28, 0.86],
        [-150, -230, -52, 0.86],
        [185, -165, 74, 0.78],
        [-185, -95, -92, 0.7],
        [25, -175, 12, 1],
      ],
      '#5c9a4e',
      11,
    )
  );
}

/**
 * Hangs vines over a pot's rim, one for each length, and then covers their starts with a bunch of
 * leaves. Lengths are positive because y grows downwards. The caller must add the defs of the
 * piece, as the result holds uses alone.
 */
function trailing(
  piece: Drawing,
  colour: string,
  { lengths = [330, 420, 280, 390, 250], size = 1, pairs = 6, spread = 62 } = {},
): Drawing {
  const vines = lengths.map((length, index) => {
    const side = index % 2 ? 1 : -1;
    // Sides alternate, beginning on the left, and each vine reaches 26 further than the one
    // before: -90, 116, -142, 168, -194. That keeps vines on the same side from lying on top of
    // each other.
    const reach = side * (90 + index * 26);
    // The bend lies above the start and further out than the end, so the vine climbs over the rim
    // before it falls. The first default vine ends at about -101, 330.
    const stem = new Stem([side * 20, -6], [reach * 1.5, -70 - index * 8], [reach * 1.12, length]);
    return lifted(
      spray(stem, piece, { pairs, colour, thickness: 6, spread, start: 0.14, taper: 0.35, size }),
    );
  });
  // Painted after the vines on purpose, because all of them start within 20 of the centre and the
  // bare starts would show.
  const top = crown([piece], [0, -44], [125, 60], { count: 16, seed: 4, size: size * 0.95 });
  return vines.join('') + lifted(top);
}

function pothos(): Drawing {
  const gold =
    '<g fill="#f0e58a" opacity=".85"><path d="M-30 -20q14 -30 4 -60q-22 10 -24 34z"/><path d="M10 -30q30 -12 34 -44q-26 4 -34 44z"/><path d="M-8 -62q-12 -12 -8 -28q14 10 8 28z"/></g>';
  const piece = stamp(leaf({ outline: 'heart', length: 104, width: 92, colours: FRESH, pattern: gold }));
  // Four pairs of leaves instead of the default six leave room between these larger leaves.
  return piece.defs + trailing(piece.use, '#86b856', { pairs: 4, size: 0.98 });
}

export function snakePlant(): Drawing {
  const next = random(5);
  // The 26 bands climb in steps of 17 to y -425. They are made once and shared, so each blade
  // shows the same markings, and the random draws do not depend on how many blades there are.
  const bands = Array.from(
    { length: 26 },
    (_, index) =>
      `<path d="M-50 ${-index * 17}q25 ${-14 - next() * 12} 50 0t50 0v${5 + next() * 5}q-25 -12 -50 0t-50 0z" fill="#173f33" opacity=".5"/>`,
  ).join('');
  // Two leaves laid over each other make the pale border. The inner one is 18 narrower and 14
  // shorter, which leaves 9 of the yellow blade on each side and 14 at the tip. It has to be added
  // after the outer one.
  const blade = (length: number) => {
    const inner = leaf({
      outline: 'blade',
      length: length - 14,
      width: 50,
      colours: ['#6ba87c', '#2f6b52', '#5e9a76'],
      pattern: bands,
    });
    return leaf({ outline: 'blade', length, width: 68, colours: ['#f3e07b', '#d6b84a', '#f3e07b'] }) + inner;
  };
  // Each entry is x, turn and length. The tallest blades stand near the front of the list and the
  // shortest at its end, so the short ones are not hidden. Their lengths differ, which is why the
  // blades are drawn one by one and not stamped.
  const blades: [number, number, number][] = [
    [-46, -9, 430],
    [38, 6, 470],
    [-6, -2, 400],
    [78, 15, 330],
    [-84, -17, 310],
    [20, 3, 290],
    [-32, -8, 230],
  ];
  return blades.map(([x, turn, length]) => lifted(place(blade(length), [x, 4], { turn }))).join('');
}

/**
 * Sandwiches the flowers between two rosettes: thirteen full leaves behind, then stalks and
 * flowers, then five smaller leaves. The front leaves cover the feet of the flower stalks.
 */
export function peaceLily(): Drawing {
  const foliage = stamp(leaf({ outline: 'lance', length: 250, width: 92, colours: DEEP, veins: 8 }));
  // The white sheath and the yellow spike are stamped as one piece, so they turn together when a
  // flower leans.
  const sail = stamp(
    `${leaf({ outline: 'drop', length: 150, width: 96, colours: ['#ffffff', '#dbe6cf', '#ffffff'] })}<rect x="-7" y="-78" width="14" height="66" rx="7" fill="#f1e08a"/>`,
  );
  const flowers: [number, number, number][] = [
    [-70, -380, -8],
    [50, -430, 10],
    [150, -330, 24],
  ];
  return `${foliage.defs}${sail.defs}${rosette(foliage.use, 13, { from: -88, to: 88 })}${flowers
    .map(
      ([x, y, turn]) =>
        new Stem([x * 0.1, -40], [x * 0.4, y * 0.6], [x, y]).draw('#8dbb76', 8) +
        lifted(place(sail.use, [x, y], { turn })),
    )
    .join('')}${rosette(foliage.use, 5, { from: -70, to: 70, size: 0.72 })}`;
}

/**
 * Sends one leafy stem to each end point. The bend is at 22% of x but 95% of y, so a stem bound
 * for -190, -300 heads for about -42, -285 first and then arches outwards. Stems are painted in
 * the order given, and the caller supplies the defs of the piece.
 */
function arching(piece: Drawing, stems: Point[], options: Parameters<typeof spray>[2]): Drawing {
  return stems
    .map(([x, y]) => lifted(spray(new Stem([x * 0.1, 0], [x * 0.22, y * 0.95], [x, y]), piece, options)))
    .join('');
}

export function zzPlant(): Drawing {
  const piece = stamp(
    leaf({ outline: 'oval', length: 78, width: 36, colours: ['#5fb46a', '#14563a', '#8fd08a'] }),
  );
  // The middle stem comes last, although it is not the tallest, so that it stands in front of the
  // four around it.
  return (
    piece.defs +
    arching(
      piece.use,
      [
        [-60, -420],
        [90, -400],
        [-190, -300],
        [210, -280],
        [10, -330],
      ],
      { pairs: 11, colour: '#4f8a4a', thickness: 13, spread: 52, start: 0.16, taper: 0.3 },
    )
  );
}

export function spiderPlant(): Drawing {
  const next = random(8);
  const ribbon = (x: number, y: number, width: number) => {
    // Leaves that end higher than 100 above the base bend at 1.35 times that height, so -210 bends
    // at -283.5. Leaves that end lower would come out flat that way, so they bend at -320 or
    // higher instead. Those alone use a random draw.
    const [bx, by] = [x * 0.34, y < -100 ? y * 1.35 : -320 - next() * 60];
    // A ribbon is the space between two curves that meet at the tip. They are w apart at the bend
    // and 0.7 w at the base. The second call, at 42% of the width, lays the pale stripe inside: 26
    // gives about 11.
    const line = (w: number, colour: string) =>
      `<path d="M0 0Q${bx - w / 2} ${by} ${x} ${y}Q${bx + w / 2} ${by + w} ${w * 0.7} 4Z" fill="${colour}"/>`;
    return lifted(line(width, '#5fa64d') + line(width * 0.42, '#f2f5cf'));
  };
  const ends: Point[] = [
    [-300, -40],
    [310, -30],
    [-250, -210],
    [260, -200],
    [-190, 40],
    [200, 50],
    [-130, -330],
    [140, -340],
    [-20, -380],
    [60, -300],
    [-90, -250],
    [-280, -130],
    [290, -120],
  ];
  // Nine small leaves turn from -110 to 106 degrees in steps of 27, which leaves the underside of
  // the young plant open.
  const child = Array.from({ length: 9 }, (_, index) =>
    place(
      '<path d="M-5 0Q-9 -44 0 -78Q9 -44 5 0Z" fill="#77b95d"/><path d="M-1.5 0Q-3 -44 0 -70Q3 -44 1.5 0Z" fill="#f2f5cf"/>',
      [0, 0],
      { turn: -110 + index * 27 },
    ),
  ).join('');
  // The bend at y -230 lifts the runner over the leaves before it drops to an end below the rim.
  const runner = (x: number, y: number) =>
    new Stem([0, -10], [x * 0.7, -230], [x, y]).draw('#d8d68a', 5) + lifted(place(child, [x, y]));
  // The runners go first so that the ribbons hide where they leave the plant.
  return runner(-235, 175) + runner(245, 130) + ends.map(([x, y]) => ribbon(x, y, 26)).join('');
}

function rubberPlant(): Drawing {
  const piece = stamp(
    leaf({ outline: 'oval', length: 190, width: 100, colours: ['#4b8b62', '#143c30', '#d98c7a'], veins: 9 }),
  );
  const stem = new Stem([0, 0], [-14, -250], [10, -470]);
  // Leaves sit at fractions of the way along the stem. Going up, they alternate sides, stand more
  // upright and get smaller: the first turns -74 at full size, the seventh -44 at 0.7. The pairs
  // they belong to come from stem.at, so moving the stem moves them too.
  const leaves = [0.16, 0.3, 0.42, 0.54, 0.66, 0.77, 0.87].map((part, index) =>
    lifted(
      place(piece.use, stem.at(part).point, {
        turn: (index % 2 ? 1 : -1) * (74 - index * 5),
        size: 1 - index * 0.05,
      }),
    ),
  );
  // The red sheath sits on the very tip of the stem, and one small leaf, placed slightly lower,
  // overlaps its foot.
  return `${piece.defs}${stem.draw('#7a5a42', 14)}${leaves.join('')}${lifted(place('<path d="M-9 0Q-16 -60 0 -110Q16 -60 9 0Z" fill="#d5584c"/>', stem.at(1).point))}${lifted(place(piece.use, stem.at(0.95).point, { turn: 14, size: 0.66 }))}`;
}

function fiddleLeafFig(): Drawing {
  const piece = stamp(
    leaf({
      outline: 'fiddle',
      length: 160,
      width: 106,
      colours: ['#77bb62', '#2e7540', '#dff2bd'],
      veins: 6,
    }),
  );
  // The trunk stops at y -330, inside a crown centred on -390, so its end is hidden. Moving one
  // without the other would uncover it.
  return `${piece.defs}${new Stem([0, 0], [22, -150], [0, -330]).draw('#8b6a4c', 17)}${lifted(crown([piece.use], [0, -390], [130, 125], { count: 25, seed: 3, size: 0.95 }))}`;
}

export function pilea(): Drawing {
  const piece = stamp(
    `${ball(56, '#a6db7c', '#3f9150')}<circle r="5" cy="-6" fill="#f2ffd9"/><path d="M0 -6L-34 -26M0 -6L30 -32M0 -6L40 8M0 -6L-40 6M0 -6L0 40" stroke="#d7f2b0" stroke-width="2.5" opacity=".6"/>`,
  );
  // The third number, the turn, is 0 for each of these leaves. They are round discs with a
  // highlight drawn in, and keeping them unturned keeps the veins and the light the same way
  // round.
  const ends: [number, number, number, number][] = [
    [-40, -330, 0, 0.9],
    [70, -350, 0, 0.8],
    [-150, -280, 0, 1],
    [170, -270, 0, 1],
    [-215, -170, 0, 0.95],
    [225, -150, 0, 0.9],
    [10, -250, 0, 1.05],
    [-90, -190, 0, 1.1],
    [105, -175, 0, 1.12],
    [-170, -80, 0, 0.85],
    [175, -70, 0, 0.8],
    [0, -120, 0, 0.95],
  ];
  return piece.defs + tuft(piece.use, ends, '#a86d4e', 6);
}

export function calathea(): Drawing {
  // Seven pairs of dark strokes climb the leaf in steps of 25, alternately thick and thin. Reach
  // widens towards the middle and narrows at the tip to suit the outline. The list holds exactly
  // seven numbers, so a longer loop needs a longer list.
  const feathers = Array.from({ length: 7 }, (_, index) => {
    const y = -34 - index * 25;
    const reach = [26, 38, 44, 44, 38, 28, 16][index]!;
    return [-1, 1]
      .map(
        (side) =>
          `<ellipse cx="${side * reach * 0.55}" cy="${y - 8}" rx="${reach * 0.52}" ry="${index % 2 ? 6 : 9}" transform="rotate(${side * -28} ${side * reach * 0.55} ${y - 8})"/>`,
      )
      .join('');
  }).join('');
  const face = leaf({
    outline: 'oval',
    length: 224,
    width: 124,
    colours: ['#e6efb4', '#a8cf86', '#1f6141'],
    pattern: `<g fill="#1d6544">${feathers}</g><path d="M-62 0Q-80 -110 0 -224Q80 -110 62 0" stroke="#2c7a4c" stroke-width="14" fill="none"/>`,
  });
  // The underside has the same outline and size as the face, so the two can stand in the same
  // clump and differ by colour alone.
  const back = leaf({
    outline: 'oval',
    length: 224,
    width: 124,
    colours: ['#b0567e', '#6a2a55', '#d891b4'],
    veins: 8,
  });
  const [front, behind] = [stamp(face), stamp(back)];
  // The two purple undersides are drawn first and stand behind the six leaves that show their
  // faces.
  return (
    front.defs +
    behind.defs +
    tuft(
      behind.use,
      [
        [-70, -210, -12, 0.9],
        [90, -200, 20, 0.86],
      ],
      '#8a4a63',
    ) +
    tuft(
      front.use,
      [
        [-150, -150, -44, 0.95],
        [165, -140, 48, 0.92],
        [-10, -190, 4, 1],
        [-120, -40, -72, 0.85],
        [135, -35, 76, 0.8],
        [30, -50, 16, 0.92],
      ],
      '#8a4a63',
    )
  );
}

export function fern(): Drawing {
  const piece = stamp(
    leaf({ outline: 'needle', length: 46, width: 15, colours: ['#9fd873', '#4c9b48', '#c9eca0'] }),
  );
  // The fronds go round in all directions, and the ends with positive y fall below the rim. Those
  // are what make the plant spill over its pot. Each frond reuses one stamped leaflet, which keeps
  // the markup small.
  const ends: Point[] = [
    [-70, -330],
    [90, -320],
    [-210, -250],
    [225, -240],
    [-300, -110],
    [305, -90],
    [-260, 50],
    [270, 60],
    [0, -270],
    [-140, -170],
    [150, -150],
    [-150, 90],
    [160, 100],
  ];
  return (
    piece.defs +
    arching(piece.use, ends, {
      pairs: 20,
      colour: '#6fae55',
      thickness: 5,
      spread: 76,
      start: 0.08,
      taper: 0.55,
    })
  );
}

/**
 * A symmetrical five-pointed outline that starts at its stalk on the origin and has its tip at y
 * -108. Ivy and buttercup leaves share it, so a change here shows in both.
 */
const LOBED =
  'M0 0C-12 -8 -34 4 -50 -8C-46 -22 -40 -30 -32 -36C-46 -44 -50 -60 -46 -74C-34 -72 -22 -68 -16 -60C-14 -80 -8 -96 0 -108C8 -96 14 -80 16 -60C22 -68 34 -72 46 -74C50 -60 46 -44 32 -36C40 -30 46 -22 50 -8C34 4 12 -8 0 0Z';

function ivy(): Drawing {
  // The pale rim comes from drawing the outline twice. The green copy is scaled to 0.84 and moved
  // up by 6, which leaves a gap of about 11 at the tip and 6 at the base.
  const piece = stamp(
    `<path d="${LOBED}" fill="#e4efc4"/><g transform="translate(0 -6) scale(.84)"><path d="${LOBED}" fill="#2f7549"/><path d="M0 0V-96M0 -20L-40 -62M0 -20L40 -62M0 -8L-40 -10M0 -8L40 -10" stroke="#bfe0a6" stroke-width="3"/></g>`,
  );
  return (
    piece.defs +
    trailing(piece.use, '#7b8f52', { lengths: [300, 400, 350, 280, 420], size: 0.92, pairs: 5, spread: 70 })
  );
}

function palm(): Drawing {
  const piece = stamp(
    leaf({ outline: 'needle', length: 105, width: 15, colours: ['#a0d870', '#4a9a4d', '#d4f0a8'] }),
  );
  // Three canes spread as they rise; the one starting at -34 ends near -61. They are added before
  // the fronds, which then cover their tops.
  const canes = [-34, 6, 40]
    .map((x) => new Stem([x, 0], [x * 1.3, -100], [x * 1.8, -200]).draw('#d9c26a', 15))
    .join('');
  const ends: Point[] = [
    [-90, -520],
    [110, -510],
    [-240, -400],
    [255, -385],
    [-300, -230],
    [305, -215],
    [10, -450],
  ];
  return (
    piece.defs +
    canes +
    arching(piece.use, ends, {
      pairs: 17,
      colour: '#b9c45e',
      thickness: 6,
      spread: 44,
      start: 0.3,
      taper: 0.45,
    })
  );
}

function anthurium(): Drawing {
  const foliage = stamp(leaf({ outline: 'heart', length: 170, width: 130, colours: DEEP, veins: 5 }));
  const flower = stamp(
    `${leaf({ outline: 'heart', length: 140, width: 130, colours: ['#ff6a5e', '#c01f2e', '#ff9d8f'], veins: 4 })}<path d="M-40 -40Q-36 -90 -10 -110" stroke="#fff" stroke-width="10" stroke-linecap="round" fill="none" opacity=".35"/><rect x="-8" y="-86" width="16" height="80" rx="8" fill="#ffd35c" transform="rotate(14)"/>`,
  );
  // Leaves come first and flowers second, each through its own tuft call. The stalks of the
  // flowers therefore pass in front of the leaves.
  return (
    foliage.defs +
    flower.defs +
    tuft(
      foliage.use,
      [
        [-150, -160, -50, 1],
        [160, -150, 54, 1],
        [10, -230, 6, 1],
        [-110, -60, -86, 0.9],
        [120, -50, 88, 0.9],
      ],
      '#6d9a53',
    ) +
    tuft(
      flower.use,
      [
        [-95, -330, -24, 0.95],
        [110, -345, 26, 0.9],
        [8, -190, 4, 1],
      ],
      '#9ac074',
    )
  );
}

function aloe(): Drawing {
  // Eleven pairs of teeth follow the edge as it narrows, from 37 at the base to 11 at y -250. The
  // minus sign for the left side is written into the text, so the number after it must stay
  // positive; beyond index 14 it would not, and the path would break.
  const teeth = Array.from(
    { length: 11 },
    (_, index) =>
      `<path d="M-${37 - index * 2.6} ${-index * 25}l-10 -7l10 -8zM${37 - index * 2.6} ${-index * 25}l10 -7l-10 -8z" fill="#e9f2cf"/>`,
  ).join('');
  // Multiplying by 37 and wrapping at 44 spreads the specks across the leaf without random
  // numbers: x runs -22, 15, 8, 1 and so on.
  const specks = Array.from(
    { length: 12 },
    (_, index) =>
      `<ellipse cx="${((index * 37) % 44) - 22}" cy="${-20 - index * 18}" rx="3" ry="7" fill="#dff0d3" opacity=".8"/>`,
  ).join('');
  // The teeth are added before the leaf, so the leaf's edge covers their roots and just the points
  // stick out.
  const piece = stamp(
    teeth +
      leaf({
        outline: 'thick',
        length: 310,
        width: 76,
        colours: ['#a9d6a0', '#4f9678', '#9cd0a2'],
        pattern: specks,
      }),
  );
  // Four short leaves in front fill the middle, where the eleven long ones meet.
  return (
    piece.defs +
    rosette(piece.use, 11, { from: -76, to: 76 }) +
    rosette(piece.use, 4, { from: -42, to: 46, size: 0.62 })
  );
}

function jade(): Drawing {
  const piece = stamp(
    `${leaf({ outline: 'round', length: 66, width: 46, colours: ['#a3d98a', '#3f8b52', '#7fc274'] })}<path d="M-14 -56Q0 -72 14 -56" stroke="#e0694f" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  );
  // The first limb is the trunk and is drawn 36 thick; the others get 20. Each of those starts at
  // a point close to the trunk's curve, so changing the trunk means moving the starts with it.
  const limbs: [Point, Point, Point][] = [
    [
      [0, 0],
      [-6, -90],
      [-20, -170],
    ],
    [
      [-10, -90],
      [-80, -150],
      [-120, -230],
    ],
    [
      [-6, -110],
      [60, -170],
      [120, -220],
    ],
    [
      [-18, -160],
      [-10, -230],
      [10, -300],
    ],
  ];
  // The first three clumps sit about 25 above the ends of the three branches and hide them. The
  // last two fill the gaps lower down. Each clump has its own seed, so they do not look alike.
  const tops: Point[] = [
    [-130, -255],
    [130, -245],
    [5, -325],
    [-60, -190],
    [70, -180],
  ];
  return (
    piece.defs +
    limbs.map((limb, index) => new Stem(...limb).draw('#9a7453', index ? 20 : 36)).join('') +
    tops
      .map((top, index) => lifted(crown([piece.use], top, [78, 58], { count: 13, seed: index + 2 })))
      .join('')
  );
}

export function echeveria(): Drawing {
  // The pink tip is part of the stamp and so turns and shrinks with the petal.
  const piece = stamp(
    `${leaf({ outline: 'drop', length: 150, width: 92, colours: ['#d4ebe4', '#7fb3aa', '#b9dcd4'] })}<path d="M-20 -132Q0 -160 20 -132L0 -146Z" fill="#e58a94"/>`,
  );
  // Pairs of leaf count and size, from the outside in. The order matters, because each smaller
  // ring has to lie on the larger one before it.
  const rings = [
    [10, 1.25],
    [9, 1.02],
    [8, 0.8],
    [6, 0.58],
    [5, 0.36],
    [3, 0.2],
  ] as const;
  // A ring divides 360 degrees by its count and is turned 23 degrees further than the one before,
  // so petals fall between their neighbours. The outer ring reaches 187.5 and the innermost 30.
  // The plant is centred on the origin rather than standing on it, so the caller must lift it.
  return (
    piece.defs +
    rings
      .map(([count, size], ring) =>
        Array.from({ length: count }, (_, index) =>
          lifted(place(piece.use, [0, 0], { turn: ring * 23 + (index * 360) / count, size })),
        ).join(''),
      )
      .join('')
  );
}

function pearls(): Drawing {
  const next = random(12);
  const bead = stamp(
    `${ball(15, '#c9ec9b', '#4f9a4a')}<path d="M-3 -12q7 10 3 23" stroke="#e8fbd0" stroke-width="2" fill="none" opacity=".7"/>`,
  );
  // Seventeen strands start 16 apart, drawn in slightly, and spread as they fall. A random draw of
  // 0.5 gives a strand that ends straight on course at y 305. Each strand uses its draws for the
  // end first and for the beads after, so changing the bead count alters later strands.
  const strands = Array.from({ length: 17 }, (_, index) => {
    const x = -128 + index * 16;
    const stem = new Stem(
      [x * 0.8, -6],
      [x * 1.25, 20],
      [x * 1.18 + (next() - 0.5) * 30, 170 + next() * 270],
    );
    // Beads sit at fifteenths of the strand, the last one right at its end, and step 7 to the left
    // and right in turn so that the thread shows between them.
    const beads = Array.from({ length: 15 }, (_, step) =>
      place(
        bead.use,
        [stem.at((step + 1) / 15).point[0] + (step % 2 ? 7 : -7), stem.at((step + 1) / 15).point[1]],
        { size: 0.8 + next() * 0.3 },
      ),
    );
    return lifted(stem.draw('#7aa860', 3) + beads.join(''), 5);
  });
  // A layer of 70 loose beads covers the soil and the starts of the strands, so it must come after
  // them.
  const top = Array.from({ length: 70 }, () =>
    place(bead.use, [(next() - 0.5) * 250, -6 - next() * 26]),
  ).join('');
  return bead.defs + strands.join('') + top;
}

export function pricklyPear(): Drawing {
  // Rows of five dots, 27 apart, with odd rows moved by 13, about half a step. Index 7 is the
  // middle of row 1 and lands at 13, -43. The seventh row has four dots, as 34 is not a multiple
  // of 5.
  const dots = Array.from(
    { length: 34 },
    (_, index) =>
      `<g transform="translate(${((index % 5) - 2) * 27 + (Math.floor(index / 5) % 2) * 13} ${-16 - Math.floor(index / 5) * 27})"><circle r="4.5" fill="#fff0b0"/><path d="M0 -8V8M-8 0H8M-5 -5L5 5M5 -5L-5 5" stroke="#f2d77c" stroke-width="1.5"/></g>`,
  ).join('');
  const piece = stamp(
    leaf({
      outline: 'round',
      length: 180,
      width: 138,
      colours: ['#8fce7e', '#3a8a58', '#6db56c'],
      pattern: dots,
    }),
  );
  // Each entry is x, y, turn and size of a pad, measured at its foot. The large bottom pad comes
  // first, and the later ones start a little below the top of the pad that carries them, so the
  // joints overlap.
  const pads: [number, number, number, number][] = [
    [0, 12, 0, 1.1],
    [-62, -150, -30, 0.9],
    [62, -160, 24, 0.95],
    [-140, -268, -16, 0.62],
    [-66, -290, 14, 0.55],
    [96, -310, -10, 0.66],
    [160, -268, 42, 0.56],
  ];
  const flower = bloom(
    7,
    { outline: 'drop', length: 42, width: 26, colours: ['#ffe46b', '#f2a81d', '#fff3b0'] },
    { colour: '#e58b12', size: 9 },
    2,
  );
  // The flowers are placed by hand near the tops of the fourth and sixth pads. Moving either pad
  // means moving its flower.
  return (
    piece.defs +
    pads.map(([x, y, turn, size]) => lifted(place(piece.use, [x, y], { turn, size }))).join('') +
    lifted(place(flower, [-148, -384])) +
    lifted(place(flower, [92, -430]))
  );
}

function orchid(): Drawing {
  const petal = leaf({ outline: 'round', length: 62, width: 62, colours: ['#ffffff', '#f3cfe3', '#e39cc6'] });
  const sepal = leaf({ outline: 'oval', length: 66, width: 36, colours: ['#ffffff', '#efc2dc', '#e39cc6'] });
  // Three narrow sepals go down first, then the two broad petals across them, then the lip. The
  // stamp holds the finished flower, so the petal and sepal markup appears once in the defs.
  const flower = stamp(
    [0, 125, 235].map((turn) => place(sepal, [0, 0], { turn })).join('') +
      [72, -72].map((turn) => place(petal, [0, 0], { turn })).join('') +
      '<path d="M-15 4Q0 -14 15 4Q18 26 0 34Q-18 26 -15 4Z" fill="#c9317f"/><circle cy="3" r="7" fill="#ffd75e"/>',
  );
  const foliage = stamp(leaf({ outline: 'oval', length: 210, width: 88, colours: DEEP }));
  const stems = [new Stem([-6, 0], [-120, -400], [170, -420]), new Stem([6, 0], [60, -310], [-190, -300])];
  // Five flowers sit along the outer half of each stem, 26 below it so that they seem to hang.
  // They shrink towards the tip from 1.12 to 0.76. The two stems turn their flowers by -6 and 6
  // degrees.
  const blooms = stems.map(
    (stem, index) =>
      stem.draw('#7f8f4f', 8) +
      [0.52, 0.64, 0.76, 0.88, 0.99]
        .map((part, step) =>
          lifted(
            place(flower.use, [stem.at(part).point[0], stem.at(part).point[1] + 26], {
              turn: index * 12 - 6,
              size: 1.12 - step * 0.09,
            }),
          ),
        )
        .join(''),
  );
  // The leaves come after the stems and cover their feet. The first two are full size and the next
  // two, at 0.72, lie in front of them.
  return `${flower.defs}${foliage.defs}${blooms.join('')}${[-82, 80, -58, 60].map((turn, index) => lifted(place(foliage.use, [0, 0], { turn, size: index > 1 ? 0.72 : 1 }))).join('')}`;
}

export function rose(): Drawing {
  const petal = (size: number, light: string, dark: string) =>
    leaf({ outline: 'round', length: size, width: size * 1.12, colours: [light, dark, light] });
  const [outer, middle, inner] = [
    stamp(petal(86, '#ff9eb0', '#d9486a')),
    stamp(petal(66, '#ffb3c0', '#e0557a')),
    stamp(petal(42, '#ffc4cf', '#cf3c62')),
  ];
  // Spreads petals evenly round a circle, starting at the shift. Seven petals are about 51 degrees
  // apart. The different shifts of the three rings keep their petals from lining up.
  const ring = (piece: Drawing, count: number, shift: number) =>
    Array.from({ length: count }, (_, index) =>
      lifted(place(piece, [0, 0], { turn: shift + (index * 360) / count }), 4),
    ).join('');
  // A stamp made of other stamps: it refers to the three petals by use, so their defs have to be
  // in the result along with its own.
  const flower = stamp(
    ring(outer.use, 7, 0) +
      ring(middle.use, 6, 20) +
      ring(inner.use, 5, 45) +
      '<circle r="13" fill="#b92c52"/>',
  );
  const foliage = stamp(leaf({ outline: 'oval', length: 84, width: 54, colours: DEEP, teeth: 9, veins: 5 }));
  const stems: Point[] = [
    [-150, -300],
    [150, -320],
    [0, -430],
    [-230, -170],
    [230, -180],
  ];
  // The bush covers most of the stalks, and the flowers are then placed on top of it at fixed
  // points, not at the ends of the stalks.
  const bush = crown([foliage.use], [0, -220], [250, 190], { count: 60, seed: 5 });
  return (
    outer.defs +
    middle.defs +
    inner.defs +
    flower.defs +
    foliage.defs +
    stems.map(([x, y]) => new Stem([0, 0], [x * 0.3, y * 0.6], [x, y]).draw('#4c7d45', 9)).join('') +
    lifted(bush) +
    (
      [
        [-125, -300, 1.15],
        [130, -330, 1.1],
        [0, -180, 1.3],
        [-10, -440, 0.85],
        [215, -170, 0.75],
        [-215, -150, 0.7],
      ] as const
    )
      .map(([x, y, size]) => lifted(place(flower.use, [x, y], { size })))
      .join('')
  );
}

function hibiscus(): Drawing {
  // The stamens are drawn over the open petals and lean to the right. They belong to the stamp, so
  // the small turn given to each flower moves them as well.
  const flower = stamp(
    `${bloom(5, { outline: 'round', length: 118, width: 112, colours: ['#ff8a7a', '#e0304e', '#ffc2b8'], veins: 6 }, { colour: '#8f1533', size: 18 })}<path d="M0 0Q30 -40 74 -58" stroke="#ffd9a0" stroke-width="9" stroke-linecap="round" fill="none"/><g fill="#ffdf5a"><circle cx="58" cy="-62" r="6"/><circle cx="68" cy="-46" r="6"/><circle cx="78" cy="-66" r="6"/><circle cx="50" cy="-46" r="5"/></g>`,
  );
  const foliage = stamp(
    leaf({
      outline: 'oval',
      length: 108,
      width: 72,
      colours: ['#6fbd5b', '#236b3c', '#bfe5a0'],
      teeth: 8,
      veins: 5,
    }),
  );
  return (
    flower.defs +
    foliage.defs +
    lifted(crown([foliage.use], [0, -230], [210, 190], { count: 50, seed: 9 })) +
    (
      [
        [-95, -290, 1],
        [110, -180, 1.08],
        [90, -400, 0.72],
      ] as const
    )
      .map(([x, y, size]) => lifted(place(flower.use, [x, y], { size, turn: x / 8 })))
      .join('')
  );
}

export function lavender(): Drawing {
  const next = random(6);
  const bud = stamp(`${ball(10, '#c9a8f2', '#6a45b5')}`);
  // Eleven rows of three buds, narrowing from 13 to 5 on each side and shrinking from 1.15 to 0.6.
  // The double minus puts the outer buds 4 lower than the middle one, which gives each row a
  // slight arch.
  const spike = stamp(
    Array.from({ length: 11 }, (_, row) =>
      [-1, 0, 1]
        .map((side) =>
          place(bud.use, [side * (13 - row * 0.8), -row * 13 - Math.abs(side) * -4], {
            size: 1.15 - row * 0.055,
          }),
        )
        .join(''),
    ).join(''),
  );
  const blade = stamp(leaf({ outline: 'needle', length: 120, width: 13, colours: SILVER }));
  // Stepping by 173 and wrapping at 500 mixes left and right, so neighbours in depth are not
  // neighbours in place: -250, -77, 96, -231.
  const stems = Array.from({ length: 29 }, (_, index) => {
    const x = -250 + ((index * 173) % 500);
    // The last term lowers the outer stems, by 105 at the far left, and makes the clump round on
    // top. The random part raises a stem by up to about 130.
    const y = -330 - next() * 130 + Math.abs(x) * 0.42;
    const stem = new Stem([x * 0.2, 0], [x * 0.5, y * 0.6], [x, y]);
    // The property called art is this stem's markup. Where it is unpacked below, the name hides
    // the imported art function, which cannot be called inside that callback.
    return { x, y, art: stem.draw('#87a37a', 5) + place(spike.use, [x, y], { turn: x / 9 }) };
  });
  // The narrow leaves go last and hide the crowded feet of the stems.
  return (
    bud.defs +
    spike.defs +
    blade.defs +
    lifted(stems.map(({ art }) => art).join('')) +
    rosette(blade.use, 22, { from: -85, to: 85 })
  );
}

/** Many small flowers that form a ball. */
function globe(floret: Drawing, radius: number, count: number): Drawing {
  // Lays florets on a spiral from the rim inwards, so those in the middle lie on top and the head
  // looks domed. The radius must not be 0, because the size divides by it; a count of 0 gives an
  // empty drawing.
  return Array.from({ length: count }, (_, index) => {
    // The angle is the golden angle in radians, which keeps florets from forming visible rows. The
    // square root spaces them evenly by area. With radius 98 and 60 florets the first lies at 98
    // and the last at about 12.7.
    const [angle, reach] = [index * 2.399963, radius * Math.sqrt((count - index) / count)];
    // The height is pressed to 0.92, and florets grow from 0.77 at the rim to nearly 1.12 in the
    // middle.
    return place(floret, [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.92], {
      turn: index * 47,
      size: 1.12 - (reach / radius) * 0.35,
    });
  }).join('');
}

function hydrangea(): Drawing {
  const floret = (light: string, dark: string) =>
    stamp(
      bloom(
        4,
        { outline: 'round', length: 25, width: 26, colours: [light, dark, '#ffffff'] },
        { colour: '#f7f3d0', size: 4 },
      ),
    );
  const [blue, violet] = [floret('#c6dcff', '#5f86dc'), floret('#e3ccff', '#9069d0')];
  // The const assertion keeps this a pair, so that the 0 or 1 in the list below can pick a head
  // without a check for a missing one.
  const heads = [stamp(globe(blue.use, 98, 60)), stamp(globe(violet.use, 98, 60))] as const;
  const foliage = stamp(
    leaf({ outline: 'oval', length: 150, width: 100, colours: GREEN, teeth: 10, veins: 6 }),
  );
  // Heads refer to florets by use, so five sets of defs are needed here. The leaves come next, and
  // the four heads last, alternating between neighbours so that both colours show.
  return (
    blue.defs +
    violet.defs +
    heads[0].defs +
    heads[1].defs +
    foliage.defs +
    lifted(crown([foliage.use], [0, -170], [210, 130], { count: 26, seed: 2 })) +
    (
      [
        [-165, -250, 0, 1],
        [160, -260, 1, 1],
        [0, -370, 0, 1.05],
        [0, -170, 1, 1.1],
      ] as const
    )
      .map(([x, y, head, size]) => lifted(place(heads[head].use, [x, y], { size }), 12))
      .join('')
  );
}

function daisies(
  heads: Drawing,
  spots: [number, number, number][],
  foliage: Drawing,
  colour: string,
): Drawing {
  // The foliage is finished markup and goes behind. Each spot then adds its stem and head
  // together, so later heads cover earlier stems. Heads tilt outwards by a twelfth of x, which is
  // about 20 degrees at 235.
  return (
    foliage +
    spots
      .map(
        ([x, y, size]) =>
          new Stem([x * 0.35, 0], [x * 0.5, y * 0.5], [x, y]).draw(colour, 7) +
          lifted(place(heads, [x, y], { size, turn: x / 12 })),
      )
      .join('')
  );
}

/**
 * Each entry is x, y and size. Shared by the meadow flowers, and listed roughly from the tall ones
 * at the back to the low ones in front. One plant leaves out an entry by its index, so a new order
 * would drop a different flower.
 */
const SPOTS: [number, number, number][] = [
  [-30, -470, 0.8],
  [120, -430, 0.85],
  [-170, -400, 0.9],
  [235, -320, 0.8],
  [30, -340, 1],
  [-250, -260, 0.75],
  [-100, -250, 1.05],
  [150, -210, 1],
];

export function chamomile(): Drawing {
  const head = stamp(
    bloom(
      14,
      { outline: 'oval', length: 60, width: 20, colours: ['#ffffff', '#dfe6ea', '#ffffff'] },
      { colour: '#ffe066', rim: '#e09a15', size: 24, dots: '#f9c73a' },
    ),
  );
  const frond = stamp(leaf({ outline: 'needle', length: 30, width: 5, colours: FRESH }));
  // Many thin, short leaflets on six stems make the foliage look feathery. The taller flower stems
  // pass in front of it.
  const feathers = arching(
    frond.use,
    [
      [-190, -170],
      [180, -190],
      [-70, -230],
      [80, -240],
      [-250, -80],
      [250, -90],
    ],
    { pairs: 12, colour: '#86b562', thickness: 4, spread: 55 },
  );
  return head.defs + frond.defs + daisies(head.use, SPOTS, feathers, '#86b562');
}

function poppies(): Drawing {
  // The dark ellipse lies near the base of each petal, so the four together form the blotch around
  // the centre.
  const head = stamp(
    bloom(
      4,
      {
        outline: 'round',
        length: 82,
        width: 110,
        colours: ['#ff7a5c', '#d0231f', '#b81a1a'],
        veins: 5,
        pattern: '<ellipse cy="-8" rx="22" ry="26" fill="#3a1020"/>',
      },
      { colour: '#9dbb6a', rim: '#4d6b34', size: 14, dots: '#2a1420' },
    ),
  );
  const frond = stamp(leaf({ outline: 'lance', length: 64, width: 18, colours: SILVER, teeth: 5 }));
  const foliage = arching(
    frond.use,
    [
      [-170, -150],
      [170, -160],
      [-60, -200],
      [90, -190],
    ],
    { pairs: 5, colour: '#8aa873', thickness: 5 },
  );
  // Leaves out the fourth spot, at 235, -320, because these heads are far wider than the others
  // that use the list. Seven remain.
  return (
    head.defs +
    frond.defs +
    daisies(
      head.use,
      SPOTS.filter((_, index) => index !== 3),
      foliage,
      '#7d9b5f',
    )
  );
}

function buttercups(): Drawing {
  const head = stamp(
    bloom(
      5,
      { outline: 'round', length: 50, width: 50, colours: ['#fff07a', '#f2bd0e', '#fff6b8'] },
      { colour: '#e3e26a', rim: '#b5a41c', size: 13, dots: '#f6cf2d' },
    ),
  );
  const foliage = stamp(
    `<path d="${LOBED}" fill="#4d9a4a"/><path d="M0 0V-96M0 -20L-40 -62M0 -20L40 -62" stroke="#d5efb6" stroke-width="4"/>`,
  );
  // The crown is lifted before it is handed over, so the leaves cast one shared effect and stay
  // behind the flowers.
  return (
    head.defs +
    foliage.defs +
    daisies(
      head.use,
      SPOTS,
      lifted(crown([foliage.use], [0, -90], [250, 90], { count: 24, seed: 8 })),
      '#79ad58',
    )
  );
}

function geranium(): Drawing {
  const floret = stamp(
    bloom(
      5,
      { outline: 'round', length: 24, width: 22, colours: ['#ff7f78', '#d52b3a', '#ffb3a8'] },
      { colour: '#fff2e0', size: 4 },
    ),
  );
  // The head is a stamp filled with uses of the floret, so both defs have to appear in the result.
  const head = stamp(globe(floret.use, 74, 36));
  // A band drawn inside the leaf, centred at half of its length of 92. As a pattern it is part of
  // the stamp and turns with each leaf.
  const ring = '<circle cy="-46" r="27" fill="none" stroke="#8a5a3c" stroke-width="11" opacity=".55"/>';
  const foliage = stamp(
    leaf({ outline: 'round', length: 92, width: 104, colours: GREEN, veins: 5, pattern: ring }),
  );
  // Stalks, then leaves, then heads. Three heads cover the ends of the three stalks, each about 30
  // to 50 lower than the end. The fourth, at -20, -200, has no stalk since it sits in front of the
  // leaves.
  return (
    floret.defs +
    head.defs +
    foliage.defs +
    (
      [
        [-120, -330],
        [40, -380],
        [170, -300],
      ] as const
    )
      .map(([x, y]) => new Stem([x * 0.3, 0], [x * 0.5, y * 0.6], [x, y]).draw('#7fae5c', 9))
      .join('') +
    lifted(crown([foliage.use], [0, -130], [200, 95], { count: 30, seed: 6 })) +
    (
      [
        [-130, -300, 1],
        [45, -350, 1.12],
        [180, -250, 0.92],
        [-20, -200, 0.8],
      ] as const
    )
      .map(([x, y, size]) => lifted(place(head.use, [x, y], { size }), 12))
      .join('')
  );
}

function africanViolet(): Drawing {
  const flower = stamp(
    bloom(
      5,
      { outline: 'round', length: 46, width: 46, colours: ['#b38cf0', '#5f33b0', '#cdb2f7'] },
      { colour: '#ffe36b', rim: '#eba91c', size: 9 },
    ),
  );
  const foliage = stamp(
    leaf({ outline: 'round', length: 130, width: 108, colours: ['#7fb56a', '#35663f', '#c3dfa6'], veins: 5 }),
  );
  // The flowers form a tight bunch above the middle of the rosette. Each is turned 31 degrees
  // further than the one before, so the same stamp does not look repeated.
  const posy: Point[] = [
    [-90, -190],
    [0, -230],
    [90, -195],
    [-45, -150],
    [50, -150],
    [-130, -130],
    [130, -130],
    [0, -180],
  ];
  return (
    flower.defs +
    foliage.defs +
    rosette(foliage.use, 11, { from: -100, to: 100, size: 1.25 }) +
    posy.map((spot, index) => lifted(place(flower.use, spot, { turn: index * 31, size: 1.05 }))).join('')
  );
}

/**
 * Grows a bushy pot herb out of one leaf shape. It includes the defs of its own stamp, so a caller
 * can use the result as it is or add flowers after it.
 */
function herb(
  kind: Leaf,
  { count = 9, pairs = 5, colour = '#77a957', spread = 58, height = 300, width = 200, size = 1 } = {},
): Drawing {
  const piece = stamp(leaf(kind));
  const ends = Array.from({ length: count }, (_, index): Point => {
    // Spreads the stems evenly from minus to plus the width. The count must be at least 2, because
    // 1 would divide 0 by 0 and put NaN into the path.
    const x = ((index / (count - 1)) * 2 - 1) * width;
    // Stems get shorter towards the sides, and the remainder by 3 varies their height in steps of
    // 34. With height 290 and width 170 the first ends at -213.5 and the middle one, index 4, at
    // -324.
    return [x, -height + Math.abs(x) * 0.45 - (index % 3) * 34];
  });
  // Sorting by y puts the tallest stems first, as height is negative, so the shorter ones are
  // painted in front of them.
  return (
    piece.defs +
    arching(
      piece.use,
      ends.sort((a, b) => a[1] - b[1]),
      { pairs, colour, spread, start: 0.25, taper: 0.3, size },
    )
  );
}

export function basil(): Drawing {
  return herb(
    { outline: 'oval', length: 96, width: 66, colours: FRESH, veins: 4 },
    { pairs: 4, height: 290, width: 170 },
  );
}

export function mint(): Drawing {
  const colours: Leaf['colours'] = ['#7fdba0', '#2c9566', '#d0f7dc'];
  return herb(
    { outline: 'oval', length: 90, width: 52, colours, teeth: 8, veins: 5 },
    { pairs: 5, height: 350, width: 190 },
  );
}

function rosemary(): Drawing {
  const flower = bloom(
    3,
    { outline: 'drop', length: 20, width: 14, colours: ['#c4d3ff', '#6f86dd', '#ffffff'] },
    { colour: '#ffffff', size: 3 },
  );
  // These points are set by hand to fall among the stems that herb lays out for a height of 380.
  // They do not follow if the height or width changes.
  const spots: Point[] = [
    [-150, -250],
    [-60, -330],
    [40, -370],
    [130, -280],
    [190, -200],
    [-20, -250],
    [80, -220],
    [-110, -180],
  ];
  return (
    herb(
      { outline: 'needle', length: 54, width: 9, colours: ['#8fb58a', '#3c6b55', '#d3e6cb'] },
      { count: 9, pairs: 19, spread: 38, height: 380, colour: '#8b7355' },
    ) + spots.map((spot) => place(flower, spot)).join('')
  );
}

/** Leaves and fruit on a plant tied to a stake. */
export function fruiting(
  foliage: Leaf,
  fruit: Drawing,
  spots: Point[],
  { height = 400, stake = false, seed = 4 } = {},
): Drawing {
  // The leaf is stamped, but the fruit is plain markup and is repeated in full at each spot.
  const piece = stamp(leaf(foliage));
  // The stake ends at the ground and stands 120 higher than the stem, so its top shows above the
  // leaves. At height 470 it reaches -590.
  const stick = stake
    ? `<rect x="-8" y="${-height - 120}" width="14" height="${height + 120}" rx="6" fill="#c49a66"/>`
    : '';
  // From back to front: stake, stem, leaves, fruit. The crown follows the height: at 470 it is
  // centred on about -291 and reaches some 226 up and down. The spots do not scale, so a new
  // height needs new spots.
  return `${piece.defs}${stick}${new Stem([0, 0], [14, -height * 0.5], [0, -height]).draw('#6f9c4d', 13)}${lifted(crown([piece.use], [0, -height * 0.62], [170, height * 0.48], { count: 42, seed }))}${spots.map((spot) => lifted(place(fruit, spot))).join('')}`;
}

function strawberryPlant(): Drawing {
  const leaflet = leaf({ outline: 'round', length: 88, width: 74, colours: GREEN, teeth: 9, veins: 5 });
  // The middle leaflet is last in the list so that it overlaps the two at its sides.
  const trio = stamp([-68, 68, 0].map((turn) => place(leaflet, [0, 0], { turn })).join(''));
  const flower = bloom(
    5,
    { outline: 'round', length: 28, width: 28, colours: ['#ffffff', '#e6ebe0', '#ffffff'] },
    { colour: '#ffe066', rim: '#e0a51a', size: 10 },
  );
  const stalks: [number, number, number, number][] = [
    [-150, -170, -34, 1],
    [150, -180, 32, 1],
    [0, -240, 0, 1.05],
    [-70, -110, -14, 0.95],
    [90, -100, 20, 0.95],
  ];
  // Fruit stalks bend at y -60 and then drop over the rim. Each ends at y minus the size plus 14,
  // so for a fruit placed at 40 with size 110 the stalk stops at -56. Leaves are drawn before the
  // fruit, and the two flowers after it.
  return `${trio.defs}${tuft(trio.use, stalks, '#86b55c', 7)}${(
    [
      [-190, 40, 110],
      [-95, 92, 128],
      [10, 60, 118],
      [115, 100, 130],
      [205, 36, 108],
    ] as const
  )
    .map(
      ([x, y, size]) =>
        new Stem([x * 0.5, -20], [x, -60], [x, y - size + 14]).draw('#8dbb62', 5) +
        lifted(place(art('strawberry', size), [x, y])),
    )
    .join('')}${lifted(place(flower, [-20, -130]))}${lifted(place(flower, [165, -80]))}`;
}

/**
 * Builds a tree from a trunk, three limbs and one crown that mixes the given pieces. It writes out
 * the defs of the pieces itself, so callers pass whole stamps and not just their uses.
 */
function tree(
  pieces: { defs: Drawing; use: Drawing }[],
  {
    trunk = '#8a6546',
    width = 46,
    radius = [250, 190] as Point,
    at = -430,
    count = 110,
    size = 1,
    seed = 3,
    bark = '',
  } = {},
): Drawing {
  // The limbs are fixed: they start inside the trunk, between -170 and -200, and end between -370
  // and -430. They do not move with the crown, so a different centre or radius still has to cover
  // those ends.
  const limbs = [
    new Stem([0, -170], [-50, -260], [-130, -370]),
    new Stem([0, -190], [60, -270], [140, -380]),
    new Stem([0, -200], [0, -300], [10, -430]),
  ];
  const half = width / 2;
  // The trunk stops at y -230 and flares at the foot. A width of 66 gives 26.4 to each side at the
  // top and 56 to 59 at the ground. A dark strip shades the right side. The bark lies on the trunk
  // but under the limbs, and the crown comes last and hides the joints.
  return `${pieces.map(({ defs }) => defs).join('')}<path d="M${-half * 1.7} 6Q${-half} -60 ${-half * 0.8} -230H${half * 0.8}Q${half} -60 ${half * 1.8} 6Z" fill="${trunk}"/><path d="M${half * 0.2} 6Q${half * 0.4} -90 ${half * 0.3} -230H${half * 0.8}Q${half} -60 ${half * 1.8} 6Z" fill="#000" opacity=".16"/>${bark}${limbs.map((limb) => limb.draw(trunk, width * 0.42)).join('')}${lifted(
    crown(
      pieces.map(({ use }) => use),
      [0, at],
      radius,
      { count, seed, size },
    ),
    12,
  )}`;
}

function spruces(): Drawing {
  const bough = (colours: Leaf['colours']) =>
    stamp(leaf({ outline: 'lance', length: 118, width: 46, colours, teeth: 9 }));
  // Two tones that alternate along each row and from row to row, so that single boughs stay
  // visible.
  const boughs = [bough(['#6fa88a', '#24584c', '#b5d8c2']), bough(['#5a9478', '#1c4a42', '#9cc7b0'])];
  const cone =
    '<path d="M-9 0Q-14 40 0 66Q14 40 9 0Z" fill="#a8713f"/><path d="M-10 14L10 22M-11 28L10 36M-9 42L7 48" stroke="#7a4c28" stroke-width="3"/>';
  // Thirteen rows go from the bottom up, each overlapping the one below. The reach shrinks from
  // 205 to about 23, and the number of boughs from 14 to a minimum of 5, which also keeps the
  // division by count minus 1 away from zero. Boughs are turned by about 180 degrees so that they
  // hang, and fan out by 48 at the sides.
  const spruce = stamp(
    `<rect x="-15" y="-90" width="30" height="96" rx="6" fill="#75523b"/>${Array.from(
      { length: 13 },
      (_, row) => {
        const reach = 205 * (1 - row / 13.5);
        const count = Math.max(5, Math.round(reach / 15));
        return lifted(
          Array.from({ length: count }, (_, index) => {
            const side = (index / (count - 1)) * 2 - 1;
            const spot: Point = [side * reach * 0.72, -130 - row * 39 + Math.abs(side) * 16];
            return place(boughs[(index + row) % 2]!.use, spot, {
              turn: 180 - side * 48,
              size: 1.02 - row * 0.034,
            });
          }).join(''),
          5,
        );
      },
    ).join('')}${(
      [
        [-110, -190],
        [60, -240],
        [-40, -330],
        [90, -150],
        [10, -420],
      ] as const
    )
      .map((spot) => lifted(place(cone, [...spot], { size: 0.8 }), 5))
      .join('')}`,
  );
  // The two smaller trees come first and stand about 40 higher, which sets them further back. The
  // full-size one is then drawn at the origin. Since the tree is a stamp of boughs, both kinds of
  // defs are needed.
  return `${boughs.map(({ defs }) => defs).join('')}${spruce.defs}${place(spruce.use, [-265, -44], { size: 0.62 })}${place(spruce.use, [270, -40], { size: 0.68 })}${spruce.use}`;
}

/**
 * The base is at the origin and the tip just above y -100, like the other leaves, so a crown can
 * turn it about its stalk.
 */
const OAK =
  'M0 0C-4 -10 -22 -6 -22 -20C-22 -30 -14 -30 -16 -36C-30 -36 -36 -48 -30 -58C-24 -64 -20 -60 -18 -66C-30 -72 -30 -88 -18 -92C-12 -94 -8 -90 -6 -94C-6 -106 6 -106 6 -94C8 -90 12 -94 18 -92C30 -88 30 -72 18 -66C20 -60 24 -64 30 -58C36 -48 30 -36 16 -36C14 -30 22 -30 22 -20C22 -6 4 -10 0 0Z';
/**
 * Stamps an outline with a straight midrib. The rib ends at -92, so it suits outlines about 100
 * tall.
 */
const lobed = (path: string, colour: string, vein: string) =>
  stamp(`<path d="${path}" fill="${colour}"/><path d="M0 0V-92" stroke="${vein}" stroke-width="3"/>`);

export function oak(): Drawing {
  const leaves = [
    lobed(OAK, '#6cae4f', '#cfe8a8'),
    lobed(OAK, '#4f9145', '#b9dc98'),
    lobed(OAK, '#85c05a', '#dff2b6'),
  ];
  // The nut hangs below the origin and the stalk rises above it, so a spot marks the point where
  // the cup begins.
  const acorn =
    '<ellipse cy="14" rx="15" ry="22" fill="#c98f4a"/><ellipse cx="-5" cy="8" rx="4" ry="10" fill="#fff" opacity=".35"/><path d="M-19 2Q0 -24 19 2Q0 10 -19 2Z" fill="#7b5734"/><path d="M0 -11V-22" stroke="#7b5734" stroke-width="4"/>';
  // Acorns are added after the whole tree, or the crown would cover them.
  return (
    tree(leaves, { width: 66, radius: [270, 195], count: 130, size: 0.86 }) +
    (
      [
        [-150, -330],
        [60, -290],
        [170, -420],
        [-60, -470],
      ] as const
    )
      .map((spot) => lifted(place(acorn, [...spot], { size: 1.15 })))
      .join('')
  );
}

function maple(): Drawing {
  // Seven narrow leaves fan out from one point. The length falls by a fifth of the angle, from 62
  // in the middle to 39.6 at 112 degrees, which gives the shape of a hand.
  const hand = (light: string, dark: string) =>
    stamp(
      [-112, -72, -36, 0, 36, 72, 112]
        .map((turn) =>
          place(
            leaf({
              outline: 'lance',
              length: 62 - Math.abs(turn) * 0.2,
              width: 19,
              colours: [light, dark, '#ffd0a8'],
            }),
            [0, 0],
            { turn },
          ),
        )
        .join(''),
    );
  return tree([hand('#ff8f5a', '#cf3327'), hand('#f2583e', '#a81f2a'), hand('#ffb45e', '#e0552a')], {
    trunk: '#6d4a3c',
    width: 34,
    radius: [265, 170],
    count: 120,
    seed: 7,
    size: 0.95,
  });
}

export function cherry(): Drawing {
  const flower = (light: string, dark: string) =>
    stamp(
      bloom(
        5,
        { outline: 'round', length: 34, width: 32, colours: [light, dark, '#fff'] },
        { colour: '#d9487c', size: 6 },
      ),
    );
  // The crown is made of blossoms alone, with no leaves. They are small, so it takes 190 of them
  // to close over the limbs.
  return tree([flower('#ffffff', '#f9bfd3'), flower('#ffe6ee', '#f290b4'), flower('#fff4f8', '#f6a9c5')], {
    trunk: '#5f4038',
    width: 44,
    radius: [280, 185],
    count: 190,
    seed: 4,
  });
}

function birch(): Drawing {
  const leaves = (colours: Leaf['colours']) =>
    stamp(leaf({ outline: 'oval', length: 40, width: 30, colours, teeth: 6 }));
  // Nine marks climb the trunk in steps of 24, from -20 to -212, just short of its top at -230.
  // Odd ones start at the left edge and even ones near the middle, and their widths go round 16,
  // 20 and 24.
  const marks = Array.from(
    { length: 9 },
    (_, index) =>
      `<path d="M${index % 2 ? -20 : 2} ${-20 - index * 24}q10 -5 ${16 + (index % 3) * 4} 0q-10 6 -${16 + (index % 3) * 4} 0z" fill="#3a3a3a"/>`,
  ).join('');
  return tree([leaves(['#d6ea7a', '#8dbb45', '#f2f8c8']), leaves(['#bfe06a', '#6fa63f', '#e9f5b5'])], {
    trunk: '#f3f1ea',
    width: 40,
    radius: [185, 235],
    at: -420,
    count: 190,
    seed: 5,
    bark: marks,
    size: 1.05,
  });
}

function olive(): Drawing {
  const leaves = stamp(
    leaf({ outline: 'lance', length: 62, width: 16, colours: ['#c3d3b4', '#6f8a6c', '#eef4e2'] }),
  );
  const darker = stamp(
    leaf({ outline: 'lance', length: 62, width: 16, colours: ['#8fa985', '#4c6a52', '#dbe8cd'] }),
  );
  const fruit = ball(12, '#8a7a9a', '#3b2b46');
  const green = ball(12, '#c5d57a', '#6f8a35');
  const spots: Point[] = [
    [-120, -270],
    [-50, -330],
    [60, -280],
    [130, -330],
    [0, -230],
    [-90, -380],
    [90, -400],
    [10, -370],
  ];
  // A slender bent trunk with one side branch, used in place of the shared tree because this one
  // stands in a pot. The branch starts near the curve of the trunk and is about half as thick.
  const trunk =
    new Stem([0, 0], [-44, -90], [4, -190]).draw('#9c8468', 34) +
    new Stem([-10, -90], [50, -140], [70, -220]).draw('#9c8468', 18);
  // The olives are drawn over the leaves, green at even indexes and dark at odd ones. They are not
  // stamped, so there are no defs for them.
  return (
    leaves.defs +
    darker.defs +
    trunk +
    lifted(crown([leaves.use, darker.use], [0, -310], [185, 145], { count: 170, seed: 9 })) +
    spots.map((spot, index) => lifted(place(index % 2 ? fruit : green, spot), 5)).join('')
  );
}

export function dandelion(): Drawing {
  const head = stamp(
    bloom(
      22,
      { outline: 'needle', length: 60, width: 11, colours: ['#ffe34d', '#f2a60d', '#fff3a0'] },
      { colour: '#ffcf24', rim: '#e89a0c', size: 14 },
      3,
    ),
  );
  // Places 46 hairs with the golden angle, as in globe, but from the inside out. Adding 6 to the
  // index keeps the first hair 24 away from the centre, and dividing by 52 holds the last one at
  // about 69, inside the disc of 76.
  const hairs = Array.from({ length: 46 }, (_, index) => {
    const [angle, reach] = [index * 2.399963, 70 * Math.sqrt((index + 6) / 52)];
    const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
    return `<path d="M0 0L${x} ${y}" stroke="#fff" stroke-width="1.3" opacity=".7"/><g transform="translate(${x} ${y})" stroke="#fff" stroke-width="1.6"><path d="M-7 0H7M0 -7V7M-5 -5L5 5M5 -5L-5 5"/></g>`;
  }).join('');
  const clock = stamp(`<circle r="76" fill="#fff" opacity=".3"/>${hairs}<circle r="9" fill="#a58a5c"/>`);
  const foliage = stamp(leaf({ outline: 'lance', length: 240, width: 76, colours: GREEN, teeth: 7 }));
  // Each entry brings its own head, so flowers and the one seed head share the code that draws
  // stems.
  const stems: [number, number, number, Drawing][] = [
    [-150, -370, 1, head.use],
    [20, -280, 1.15, head.use],
    [150, -430, 1.2, clock.use],
    [-60, -470, 0.8, head.use],
    [240, -240, 0.85, head.use],
  ];
  return (
    head.defs +
    clock.defs +
    foliage.defs +
    rosette(foliage.use, 11, { from: -86, to: 86 }) +
    stems
      .map(
        ([x, y, size, flower]) =>
          new Stem([x * 0.1, -10], [x * 0.4, y * 0.6], [x, y]).draw('#b5cf86', 10) +
          lifted(place(flower, [x, y], { size })),
      )
      .join('')
  );
}

function clover(): Drawing {
  const mark = '<path d="M-30 -34L0 -50L30 -34" stroke="#e0f2c4" stroke-width="7" fill="none" opacity=".8"/>';
  // Three round leaflets, 118 degrees apart, leave a wider gap at the bottom for the stalk. The
  // pale mark is part of each leaflet and points outwards with it.
  const trio = stamp(
    [-118, 0, 118]
      .map((turn) =>
        place(leaf({ outline: 'round', length: 74, width: 72, colours: GREEN, pattern: mark }), [0, 0], {
          turn,
        }),
      )
      .join(''),
  );
  const floret = stamp(
    leaf({ outline: 'lance', length: 34, width: 12, colours: ['#ffffff', '#e8d5dc', '#ffffff'] }),
  );
  // Each floret turns 137.5 degrees further and gets smaller, from 1.9 down to about 0.44. The
  // long ones must come first, so that the short ones fill the middle on top of them.
  const head = stamp(
    Array.from({ length: 44 }, (_, index) =>
      place(floret.use, [0, 0], { turn: index * 137.5, size: 1.9 - index * 0.034 }),
    ).join(''),
  );
  const leaves: [number, number, number, number][] = [
    [-220, -190, -10, 0.95],
    [-120, -260, 14, 1],
    [0, -210, -8, 1.05],
    [120, -270, 20, 1],
    [225, -190, 4, 0.95],
    [-170, -90, 24, 0.95],
    [-50, -100, -20, 1],
    [80, -110, 8, 1.05],
    [190, -80, -16, 0.9],
  ];
  return (
    trio.defs +
    floret.defs +
    head.defs +
    tuft(trio.use, leaves, '#8bbb65', 6) +
    (
      [
        [-70, -390, 1],
        [90, -420, 1.1],
        [-220, -330, 0.85],
      ] as const
    )
      .map(
        ([x, y, size]) =>
          new Stem([x * 0.3, 0], [x * 0.6, y * 0.5], [x, y]).draw('#9bc474', 7) +
          lifted(place(head.use, [x, y], { size })),
      )
      .join('')
  );
}

function nettle(): Drawing {
  const piece = stamp(
    leaf({
      outline: 'oval',
      length: 150,
      width: 84,
      colours: ['#6fb05c', '#23633b', '#c3e2a4'],
      teeth: 11,
      veins: 6,
    }),
  );
  // Foot, bend and end of each stem. The tallest stands in the middle and is listed last, so its
  // leaves overlap those of the other two.
  const stems: [Point, Point, Point][] = [
    [
      [-90, 0],
      [-130, -200],
      [-150, -400],
    ],
    [
      [90, 0],
      [120, -190],
      [150, -380],
    ],
    [
      [0, 0],
      [6, -260],
      [0, -530],
    ],
  ];
  return (
    piece.defs +
    stems
      .map((stem) =>
        lifted(
          spray(new Stem(...stem), piece.use, {
            pairs: 6,
            colour: '#7a9a58',
            thickness: 11,
            spread: 66,
            start: 0.14,
            taper: 0.5,
          }),
        ),
      )
      .join('')
  );
}

function plantain(): Drawing {
  // The middle rib is missing from the list because a side of 0 would draw a straight line. A
  // curve like this comes half as far out as its bend, so the outer ribs pass 44 from the centre,
  // inside the half width of 66, and meet at the tip.
  const ribs = [-2, -1, 1, 2]
    .map(
      (side) =>
        `<path d="M0 0Q${side * 44} -110 0 -220" stroke="#cfe9ac" stroke-width="3.5" fill="none" opacity=".8"/>`,
    )
    .join('');
  const piece = stamp(leaf({ outline: 'oval', length: 220, width: 132, colours: GREEN, pattern: ribs }));
  const spikes = (
    [
      [-150, -330],
      [-80, -430],
      [-10, -480],
      [70, -440],
      [140, -350],
    ] as const
  ).map(([x, y]) => {
    const stem = new Stem([x * 0.1, 0], [x * 0.4, y * 0.6], [x, y]);
    // The flower spike begins a little over halfway up the stem and runs straight to its end,
    // while the stem itself may curve.
    const top = stem.at(0.55).point;
    // The point is an array put straight into the path text, where it turns into "x,y", a form
    // that SVG paths accept. The dashes of 2 with gaps of 6 over a darker, slightly wider line
    // give the spike its beaded look.
    return (
      stem.draw('#9ab56a', 7) +
      `<path d="M${top}L${x} ${y}" stroke="#7d8a46" stroke-width="17" stroke-linecap="round"/><path d="M${top}L${x} ${y}" stroke="#b9b56c" stroke-width="15" stroke-dasharray="2 6" stroke-linecap="round"/>`
    );
  });
  // The leaves go last and cover the feet of the spikes.
  return piece.defs + lifted(spikes.join('')) + rosette(piece.use, 9, { from: -92, to: 92 });
}

export function tulips(): Drawing {
  // Five petals make a closed cup: two dark ones behind, two lighter ones moved out by 20 and
  // leaning outwards, and a shorter one in front.
  const cup = (light: string, dark: string) =>
    stamp(
      `${place(leaf({ outline: 'oval', length: 118, width: 62, colours: [dark, dark, dark] }), [0, 0], { turn: -9 })}${place(leaf({ outline: 'oval', length: 118, width: 62, colours: [dark, dark, dark] }), [0, 0], { turn: 9 })}${place(leaf({ outline: 'oval', length: 112, width: 58, colours: [light, dark, light] }), [-20, 0], { turn: -10 })}${place(leaf({ outline: 'oval', length: 112, width: 58, colours: [light, dark, light] }), [20, 0], { turn: 10 })}${leaf({ outline: 'oval', length: 100, width: 62, colours: [light, dark, light] })}`,
    );
  const cups = [cup('#ff9bc2', '#d93a7d'), cup('#ffd25e', '#ee8d1d'), cup('#ff8a70', '#d33234')];
  const blade = stamp(
    leaf({ outline: 'lance', length: 290, width: 60, colours: ['#8fc784', '#3f8a5c', '#cdebbd'] }),
  );
  const spots: [number, number][] = [
    [-60, -440],
    [80, -460],
    [-200, -380],
    [215, -390],
    [10, -320],
    [-120, -260],
    [140, -270],
  ];
  // Colours go round the three cups in order. Each plant adds its stem, then its blade, then its
  // flower. The cup sits 8 below the end of the stem to hide it, and the blades lean 14 degrees
  // left and right in turn.
  return (
    cups.map(({ defs }) => defs).join('') +
    blade.defs +
    spots
      .map(
        ([x, y], index) =>
          new Stem([x * 0.8, 0], [x * 0.85, y * 0.5], [x, y]).draw('#79b266', 11) +
          lifted(place(blade.use, [x * 0.8, 6], { turn: x / 14 + (index % 2 ? 14 : -14), size: 0.8 })) +
          lifted(place(cups[index % 3]!.use, [x, y + 8], { turn: x / 24 })),
      )
      .join('')
  );
}

export function sunflowers(): Drawing {
  // The very large centre of 60 covers almost half the length of the petals, which is what sets
  // this flower apart from the other ones built with bloom.
  const head = stamp(
    bloom(
      17,
      { outline: 'oval', length: 128, width: 46, colours: ['#ffe14d', '#f29a0c', '#fff0a0'] },
      { colour: '#9a6234', rim: '#4a2a14', size: 60, dots: '#c78a45' },
      2,
    ),
  );
  const foliage = stamp(leaf({ outline: 'heart', length: 150, width: 130, colours: GREEN, veins: 5 }));
  // The largest plant is listed last, so it stands in front of the two beside it.
  const plants: [number, number, number][] = [
    [-190, -430, 0.78],
    [205, -400, 0.82],
    [0, -500, 1.15],
  ];
  return (
    head.defs +
    foliage.defs +
    plants
      .map(([x, y, size]) => {
        // Stem thickness grows with the plant, from about 14 to 20.7. The leaves take their places
        // from the stem at 0.3, 0.45 and 0.62 of its length and change sides, so they stay
        // attached if the stem moves.
        const stem = new Stem([x * 0.8, 0], [x * 0.7, y * 0.5], [x, y]);
        return `${stem.draw('#6f9c48', 18 * size)}${[0.3, 0.45, 0.62].map((part, index) => lifted(place(foliage.use, stem.at(part).point, { turn: index % 2 ? 74 : -74, size }))).join('')}${lifted(place(head.use, [x, y], { size }), 12)}`;
      })
      .join('')
  );
}

function hyacinths(): Drawing {
  const bell = (light: string, dark: string) =>
    stamp(
      bloom(
        6,
        { outline: 'lance', length: 31, width: 15, colours: [light, dark, '#ffffff'] },
        { colour: '#fff6d0', size: 4 },
      ),
    );
  const bells = [bell('#b9b3ff', '#5b50cf'), bell('#ffd0e6', '#e0629f'), bell('#ffffff', '#d5dcf0')];
  const spike = (piece: Drawing) =>
    Array.from({ length: 42 }, (_, index) => {
      // Three bells to a row give 14 rows. The rows move 9 left and right in turn, narrow from 38
      // to about 20 on each side, and shrink from 1.05 to 0.725. The first bell lands at -47, 0.
      const row = Math.floor(index / 3);
      return place(piece, [((index % 3) - 1) * (38 - row * 1.4) + (row % 2 ? 9 : -9), -row * 16], {
        turn: index * 37,
        size: 1.05 - row * 0.025,
      });
    }).join('');
  const blade = stamp(leaf({ outline: 'blade', length: 260, width: 42, colours: GREEN }));
  // The third column picks the colour. For each plant the four blades cover the stem, and the
  // flower spike then covers the blades.
  return (
    bells.map(({ defs }) => defs).join('') +
    blade.defs +
    (
      [
        [-150, -150, 0],
        [155, -140, 1],
        [0, -190, 2],
      ] as const
    )
      .map(
        ([x, y, kind]) =>
          new Stem([x * 0.9, 0], [x, y / 2], [x, y]).draw('#8fc06a', 18) +
          [-22, 22, -36, 36].map((turn) => lifted(place(blade.use, [x, 4], { turn, size: 0.8 }))).join('') +
          lifted(place(spike(bells[kind]!.use), [x, y], { size: 1.08 })),
      )
      .join('')
  );
}

function lotus(): Drawing {
  const petal = stamp(
    leaf({ outline: 'drop', length: 170, width: 76, colours: ['#fff0f6', '#ec7fac', '#ffd3e4'], veins: 0 }),
  );
  // The same angle to the left and right keeps each fan upright and symmetrical.
  const ring = (count: number, reach: number, size: number) =>
    rosette(petal.use, count, { from: -reach, to: reach, size });
  const pad = stamp(
    '<ellipse rx="190" ry="52" fill="#3f9160"/><ellipse cy="-6" rx="184" ry="48" fill="#67b777"/><path d="M0 -6L-170 -20M0 -6L170 -20M0 -6L-90 34M0 -6L90 34M0 -6L0 40M0 -6L-90 -46M0 -6L90 -46" stroke="#a9dca0" stroke-width="4"/>',
  );
  // The yellow centre is added after the two back rings and before the front one, so it seems to
  // lie inside the flower.
  const flower =
    ring(9, 78, 1.16) +
    ring(6, 52, 1) +
    '<ellipse cy="-34" rx="36" ry="22" fill="#f6d14c"/>' +
    ring(5, 62, 0.72);
  // Two pads lie behind. The third is drawn after the main stem and covers its foot, so the stem
  // seems to come up through the water. The bud reuses the petal in a narrow fan of four.
  return (
    petal.defs +
    pad.defs +
    place(pad.use, [-230, -30], { size: 0.9 }) +
    place(pad.use, [240, -50], { size: 0.85 }) +
    new Stem([0, 20], [-10, -80], [0, -170]).draw('#6aa85c', 16) +
    place(pad.use, [60, 30], { size: 1.1 }) +
    lifted(place(flower, [0, -170], { size: 1.25 }), 12) +
    new Stem([-170, 0], [-190, -150], [-180, -260]).draw('#6aa85c', 11) +
    lifted(place(rosette(petal.use, 4, { from: -16, to: 16, size: 0.7 }), [-180, -250]))
  );
}

/**
 * Scene options that give the ground blue tones, so that garden draws a pond where the others have
 * grass.
 */
const WATER = {
  grass: ['#69b3c9', '#2b7391'],
  hills: ['#8cc7a0', '#4f9a7a'],
  sky: ['#fde6dc', '#e8f3ee'],
  ground: 760,
};

/**
 * The entries are functions, so a plant is not drawn until its entry is called, and each call
 * draws it anew. The seeds given to outside differ from plant to plant, which keeps their gardens
 * from looking the same.
 */
export const plantPictures: Record<string, () => PlantPictures> = {
  monstera: () => inPot(monstera(), 'white', 'blush', { size: 1.02 }),
  // Hanging plants put the focus at a positive y, since the vines fall below the rim and the
  // default would show the space above them.
  pothos: () =>
    inPot(pothos(), 'hanging', 'sage', { hangs: 470, shape: 1, width: 210, height: 150, focus: [0, 60] }),
  'snake-plant': () => inPot(snakePlant(), 'yellow', 'sky', { shape: 1, width: 230, focus: [0, -260] }),
  'peace-lily': () => inPot(peaceLily(), 'clay', 'lilac', { shape: 2, size: 0.95, width: 280 }),
  'zz-plant': () => inPot(zzPlant(), 'black', 'sand', { shape: 3, size: 1.05 }),
  'spider-plant': () =>
    inPot(spiderPlant(), 'blue', 'sun', { width: 230, height: 250, size: 1.08, focus: [0, -260] }),
  'rubber-plant': () => inPot(rubberPlant(), 'basket', 'clay', { shape: 1, focus: [0, -330], size: 0.94 }),
  'fiddle-leaf-fig': () =>
    inPot(fiddleLeafFig(), 'basket', 'mint', { shape: 0, focus: [0, -390], size: 0.82 }),
  pilea: () => inPot(pilea(), 'clay', 'sky', { shape: 2, size: 1.15, focus: [0, -210] }),
  // Gives its own close-up colours in place of the two that the room's palette would supply.
  calathea: () => inPot(calathea(), 'white', 'ink', { shape: 0, size: 1.1, behind: ['#a8b58f', '#3f5a48'] }),
  'boston-fern': () =>
    inPot(fern(), 'white', 'clay', { shape: 3, height: 250, focus: [0, -150], size: 1.05 }),
  'english-ivy': () =>
    inPot(ivy(), 'hanging', 'blush', { hangs: 450, shape: 2, width: 210, height: 150, focus: [0, 90] }),
  'areca-palm': () => inPot(palm(), 'clay', 'sun', { shape: 1, width: 220, focus: [0, -360] }),
  anthurium: () => inPot(anthurium(), 'black', 'sage', { shape: 0, size: 1.08, focus: [0, -270] }),

  'aloe-vera': () => inPot(aloe(), 'clay', 'mint', { shape: 3, size: 1.12, focus: [0, -170] }),
  'jade-plant': () =>
    inPot(jade(), 'bowl', 'sand', { shape: 0, size: 1.12, width: 280, height: 150, focus: [0, -260] }),
  // The plant is drawn round its own centre, so it is lifted by 130 to rest above the pot. The
  // focus is measured after that move, 40 to the right of the middle and 30 above it.
  echeveria: () =>
    inPot(place(echeveria(), [0, -130]), 'clay', 'lilac', {
      shape: 0,
      width: 330,
      height: 150,
      size: 1.25,
      focus: [40, -160],
    }),
  'string-of-pearls': () =>
    inPot(pearls(), 'hanging', 'ink', {
      hangs: 380,
      shape: 0,
      width: 260,
      height: 130,
      size: 1.05,
      focus: [0, 120],
      behind: ['#d7d2b0', '#7d8a5c'],
    }),
  'prickly-pear': () => inPot(pricklyPear(), 'yellow', 'blush', { shape: 1, size: 1.08, focus: [0, -200] }),

  'moth-orchid': () =>
    inPot(orchid(), 'white', 'night', {
      shape: 0,
      size: 1.1,
      focus: [40, -330],
      behind: ['#b9a3cc', '#564a80'],
    }),
  rose: () => outside(rose(), { seed: 3, focus: [0, -230], size: 1.05 }),
  tulip: () => outside(tulips(), { seed: 4, sky: ['#cfe9fb', '#fff7e0'], size: 1.08 }),
  sunflower: () =>
    outside(sunflowers(), {
      seed: 5,
      sky: ['#7fc4f0', '#d9f0fb'],
      hills: ['#f4d35e', '#dba927'],
      size: 1.08,
      focus: [0, -500],
    }),
  hibiscus: () => inPot(hibiscus(), 'blue', 'sun', { shape: 0, size: 1.1, focus: [-30, -270] }),
  lavender: () =>
    outside(lavender(), {
      seed: 6,
      sky: ['#f7d9e6', '#fdf1dc'],
      hills: ['#b79ad9', '#8467b5'],
      grass: ['#9a8fc0', '#5f5a8c'],
      size: 1.1,
      behind: ['#e6d3f2', '#8a74b8'],
    }),
  hydrangea: () =>
    outside(hydrangea(), { seed: 7, hills: ['#8cbf9a', '#5c9678'], size: 1.12, focus: [0, -270] }),
  // The wide, low pot has to hold three bulbs that stand about 135 to either side of the middle.
  // The width of 430 is passed on as the close-up's seed as well.
  hyacinth: () =>
    inPot(hyacinths(), 'basket', 'mint', { shape: 2, width: 430, height: 140, size: 1.08, focus: [0, -260] }),
  chamomile: () =>
    outside(chamomile(), {
      seed: 8,
      sky: ['#fff0bf', '#fdf8e6'],
      hills: ['#d6dd8a', '#a3bd62'],
      size: 1.1,
      focus: [-20, -300],
    }),
  // The shared water colours fill in the scene, but the close-up takes its two colours from
  // behind.
  lotus: () =>
    outside(lotus(), { ...WATER, seed: 9, size: 1.1, focus: [0, -230], behind: ['#bfe3dc', '#3f8590'] }),
  poppy: () =>
    outside(poppies(), {
      seed: 10,
      sky: ['#bfe0f2', '#f7efd5'],
      hills: ['#e8cf7d', '#cba54a'],
      size: 1.1,
      focus: [0, -340],
      behind: ['#f2e2a8', '#9aa653'],
    }),
  geranium: () =>
    inPot(geranium(), 'clay', 'sky', { shape: 3, width: 420, height: 150, size: 1.05, focus: [40, -270] }),
  'african-violet': () =>
    inPot(africanViolet(), 'white', 'sand', {
      shape: 0,
      size: 1.3,
      width: 210,
      height: 140,
      focus: [0, -150],
    }),

  basil: () => inPot(basil(), 'clay', 'blush', { shape: 3, size: 1.2, focus: [0, -190] }),
  rosemary: () => inPot(rosemary(), 'bowl', 'sun', { shape: 2, size: 1.05 }),
  mint: () => inPot(mint(), 'white', 'mint', { shape: 1, size: 1.1 }),
  // The fruit spots lie between -100 and -370, within the crown that a height of 470 gives. The
  // stake makes this the one staked plant here.
  tomato: () =>
    outside(
      fruiting(
        { outline: 'oval', length: 96, width: 62, colours: GREEN, teeth: 6, veins: 4 },
        art('tomato', 128),
        [
          [-120, -210],
          [110, -170],
          [-20, -100],
          [120, -330],
          [-90, -370],
          [20, -260],
        ],
        { stake: true, height: 470 },
      ),
      { seed: 11, size: 1.12, focus: [0, -250] },
    ),
  // Needs more drop than the other hanging pots because the fruit falls well below the rim. The
  // focus at the origin shows the place where leaves and fruit stalks part.
  strawberry: () =>
    inPot(strawberryPlant(), 'hanging', 'sky', {
      hangs: 600,
      shape: 0,
      width: 320,
      height: 130,
      size: 1.12,
      focus: [0, 0],
    }),
  'lemon-tree': () =>
    inPot(
      fruiting(
        { outline: 'oval', length: 84, width: 44, colours: DEEP },
        art('lemon', 104),
        [
          [-110, -260],
          [100, -230],
          [-10, -330],
          [130, -370],
          [-100, -410],
          [10, -200],
        ],
        { height: 460, seed: 7 },
      ),
      'clay',
      'sky',
      { shape: 1, focus: [0, -310] },
    ),
  // The pepper is turned by 14 degrees before it is handed over, so each copy hangs at the same
  // slant wherever it is placed.
  chilli: () =>
    inPot(
      fruiting(
        { outline: 'lance', length: 92, width: 40, colours: GREEN },
        place(art('hot-pepper', 108), [0, 0], { turn: 14 }),
        [
          [-120, -140],
          [-30, -90],
          [80, -130],
          [150, -210],
          [-70, -240],
          [50, -270],
        ],
        { height: 350, seed: 5 },
      ),
      'black',
      'sun',
      { shape: 0, size: 1.15, focus: [0, -190] },
    ),

  'norway-spruce': () =>
    outside(spruces(), {
      seed: 12,
      sky: ['#cfdcf0', '#f2f5fb'],
      hills: ['#8fa8bd', '#5f7f96'],
      grass: ['#7fa08c', '#47705f'],
      focus: [0, -360],
    }),
  'english-oak': () => outside(oak(), { seed: 13, size: 1.0 }),
  'japanese-maple': () =>
    outside(maple(), {
      seed: 14,
      sky: ['#fbe3c8', '#fdf6ea'],
      hills: ['#d9a066', '#b5763f'],
      grass: ['#a8a05a', '#6f7a3c'],
      size: 1.15,
      behind: ['#f6d9b0', '#b8743c'],
    }),
  'cherry-blossom': () =>
    outside(cherry(), {
      seed: 15,
      sky: ['#a9d8f5', '#eaf7fd'],
      grass: ['#a3cf7d', '#5f9d55'],
      size: 1.12,
      behind: ['#cfeafa', '#7fb4d8'],
    }),
  'silver-birch': () =>
    outside(birch(), {
      seed: 16,
      focus: [0, -420],
      sky: ['#8ecbf0', '#e6f5fb'],
      hills: ['#b9cc6a', '#8aa648'],
      size: 1.05,
    }),
  'olive-tree': () =>
    inPot(olive(), 'clay', 'sky', {
      shape: 2,
      size: 1,
      width: 270,
      focus: [0, -310],
      behind: ['#dfe3c8', '#8f9a72'],
    }),

  dandelion: () => outside(dandelion(), { seed: 17, size: 1.1, focus: [-30, -330] }),
  'white-clover': () =>
    outside(clover(), {
      seed: 18,
      sky: ['#d3f0dc', '#f4faea'],
      hills: ['#8acb9a', '#55a070'],
      size: 1.15,
      focus: [0, -260],
    }),
  'stinging-nettle': () =>
    outside(nettle(), {
      seed: 19,
      sky: ['#c9d9b8', '#edf2dc'],
      hills: ['#7a9a6a', '#4c7350'],
      grass: ['#557f45', '#2f5a34'],
      size: 1.1,
    }),
  buttercup: () =>
    outside(buttercups(), {
      seed: 20,
      sky: ['#bfe6f0', '#eef8f0'],
      hills: ['#7fc0a0', '#4a967c'],
      size: 1.1,
      focus: [0, -310],
    }),
  plantain: () =>
    outside(plantain(), {
      seed: 21,
      sky: ['#f0e4cc', '#faf5e8'],
      hills: ['#d2bd92', '#ad9468'],
      grass: ['#a8a060', '#75743f'],
      size: 1.15,
      focus: [0, -180],
    }),
};
