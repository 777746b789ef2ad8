/*
 * Arranges plants, single leaves and pieces of artwork into SVG text, offered as tables from
 * picture name to a function that draws only when called. Artwork passes through set, which
 * centres and shades it; still and story join such pieces over a palette's colours, and sickLeaf
 * puts damage or insects on a leaf. These end in closeUp, while the cut-outs end in cutOut and
 * take no palette. Whatever comes later in the joined text is painted on top, so the order of the
 * parts matters throughout.
 */
import { art, ball, type Drawing, leaf, lifted, place, random, stamp } from './draw';
import {
  basil,
  calathea,
  chamomile,
  fern,
  lavender,
  mint,
  monstera,
  peaceLily,
  pilea,
  rose,
  snakePlant,
  spiderPlant,
  tulips,
  zzPlant,
} from './plants';
import { closeUp, cutOut, type PaletteName, palettes, potted } from './scenes';

/**
 * x and y are the middle of the piece, size its width, and turn is in degrees clockwise. The name
 * must exist in the artwork, or art throws when the picture is drawn.
 */
type Piece = [name: string, x: number, y: number, size: number, turn?: number];

/**
 * art stands its piece on 0, 0, so the inner place first moves it down by half its size. A piece
 * of 560 then runs from -280 to 280 instead of -560 to 0, and the outer turn spins it around its
 * own middle rather than its foot. The depth of 12 picks the far shadow.
 */
const set = ([name, x, y, size, turn = 0]: Piece) =>
  lifted(place(place(art(name, size), [0, size / 2]), [x, y], { turn }), 12);

/** A few pieces of artwork on plain ground. */
function still(pieces: Piece[], palette: PaletteName): string {
  // Only the first and fourth colours of the palette are used, as the light and dark of the
  // ground.
  const [light, , , dark] = palettes[palette];
  // The seed comes from the content, so it is the same on each run: one tomato gives 1 + 6 = 7,
  // three give 3 + 6 = 9. It reads the first piece, so the list must not be empty.
  return closeUp(pieces.map(set).join(''), [light, dark], {
    seed: pieces.length + pieces[0]![0].length,
    size: 1.2,
  });
}

/**
 * Returns a function rather than a drawing, so it can stand in a table as it is, without an arrow
 * around it.
 */
const one = (name: string, palette: PaletteName) => () => still([[name, 0, 0, 560]], palette);

/** A plant with a few pieces of artwork that tell what a text is about. */
function story(
  plant: Drawing,
  [x, y, size]: [number, number, number],
  pieces: Piece[],
  palette: PaletteName,
): string {
  const [light, , , dark] = palettes[palette];
  // The plant comes first, so the pieces lie in front of it. The list may be empty here, as for
  // the harvested herbs, since the seed needs only its length and x.
  return closeUp(place(plant, [x, y], { size }) + pieces.map(set).join(''), [light, dark], {
    seed: pieces.length + x,
  });
}

/** A single leaf that shows what is wrong with a plant. */
function sickLeaf(
  marks: Drawing,
  ground: [string, string],
  { colours = ['#7cc264', '#3f8f46', '#d5efb6'] as [string, string, string], over = '', size = 1 } = {},
): string {
  // The marks go in as the leaf's pattern: they are cut off at its edge and lie beneath its shaded
  // half and veins. They use the leaf's own coordinates, from the base at 0 up to the tip at -690.
  const drawing = leaf({ outline: 'oval', length: 690, width: 440, colours, veins: 7, pattern: marks });
  const behind = leaf({
    outline: 'oval',
    length: 560,
    width: 330,
    colours: ['#5fa656', '#2f6f3c', '#a9d498'],
    veins: 7,
  });
  // The two hind leaves are painted first. The front one has its base at -10, 350 and, turned by 6
  // degrees, its tip near 62, -336. What is in over comes last, in the coordinates of the scene
  // and not of the leaf, so it may hang past the edge.
  return closeUp(
    `${place(behind, [-170, 330], { turn: -42 })}${place(behind, [190, 330], { turn: 48 })}${lifted(place(drawing, [-10, 350], { turn: 6 }), 12)}${over}`,
    ground,
    { size },
  );
}

/**
 * Strews marks over the leaf of sickLeaf. Each takes its numbers in a fixed order: height, size,
 * whatever draw itself takes, sideways shift, turn. Taking one more anywhere moves all the marks
 * after it, even with the same seed.
 */
function scatter(count: number, seed: number, draw: (size: number, next: () => number) => Drawing): Drawing {
  const next = random(seed);
  return Array.from({ length: count }, () => {
    // Heights run from -90 to -590, which leaves the base and the tip of the 690 long leaf free.
    const y = -90 - next() * 500;
    // Half the width open to marks at this height, following the bulge of the leaf: 190 at y =
    // -350, but only about 75 at -90. That stays inside the leaf's own half-width of 220 at its
    // broadest.
    const reach = 190 * Math.sin((Math.PI * -y) / 700);
    // Sizes lie between 0.6 and 1.4, and the turn spins a mark on its own spot.
    return place(draw(0.6 + next() * 0.8, next), [(next() * 2 - 1) * reach, y], { turn: next() * 360 });
  }).join('');
}

/**
 * The rim is a wider, see-through circle painted under the middle. With radius 17 and size 1 it
 * reaches 25.5, so a ring of 8.5 shows around the middle.
 */
const spot = (middle: string, rim: string, radius: number) => (size: number) =>
  `<circle r="${radius * size * 1.5}" fill="${rim}" opacity=".75"/><circle r="${radius * size}" fill="${middle}"/>`;

/**
 * Like the other insects below, it is drawn around 0, 0, so that place can turn it on the spot. It
 * has no ids, so the same text can be repeated freely.
 */
const aphid =
  '<ellipse rx="24" ry="17" fill="#b5df5c"/><ellipse cx="-5" cy="-5" rx="10" ry="5" fill="#e9fbb5"/><circle cx="25" r="9" fill="#96c240"/><path d="M-10 14l-7 13M4 15v14M16 12l8 11M-10 -14l-7 -13M4 -15v-14M16 -12l8 -11M32 -4l16 -9M32 4l16 9" stroke="#5d7f22" stroke-width="3"/>';
const bug =
  '<ellipse rx="38" ry="25" fill="#fff"/><path d="M-38 0q-14 -16 -22 -8M-30 14q-16 14 -26 8M38 0q14 -16 22 -8M30 14q16 14 26 8M-12 -24q-6 -16 4 -22M14 -24q10 -14 2 -22M-10 25q-8 12 0 20M14 25q8 12 2 20" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/><path d="M-22 -12v24M-8 -17v34M8 -17v34M22 -12v24" stroke="#d9cfd9" stroke-width="4"/>';
/**
 * ball runs once, when the module loads, so all copies of this text carry the same gradient under
 * the same id.
 */
const scale = `${ball(28, '#c98f56', '#6d4223')}<path d="M-16 -9Q0 -22 16 -9" stroke="#f5d3a3" stroke-width="4" fill="none"/>`;
/**
 * The wings come first so that the body covers the place where they meet. Their rotate turns them
 * around 0, 0 and not around their own middles, which spreads them to both sides.
 */
const gnat =
  '<ellipse cx="-16" cy="-16" rx="34" ry="12" fill="#fff" opacity=".75" transform="rotate(28)"/><ellipse cx="16" cy="-16" rx="34" ry="12" fill="#fff" opacity=".75" transform="rotate(-28)"/><ellipse cy="12" rx="8" ry="26" fill="#2f2a33"/><circle cy="-14" r="10" fill="#2f2a33"/><path d="M-6 4l-22 22M6 4l22 22M-6 16l-16 28M6 16l16 28" stroke="#2f2a33" stroke-width="3"/>';
const mite =
  '<ellipse rx="15" ry="11" fill="#e0512f"/><path d="M-8 8l-12 10M0 10v14M8 8l12 10M-8 -8l-12 -10M0 -10v-14M8 -8l12 -10" stroke="#a8321a" stroke-width="3"/>';

/**
 * Shows a cut through the soil instead of a leaf, so it goes to closeUp without sickLeaf. From
 * back to front: soil and its lighter top strip, grains, pale roots, dark roots, stem, leaves and
 * the patch of water.
 */
function rootRot(): string {
  // Draws roots 26 apart at their bends, starting from the given x. The pale ones bend at -150 to
  // -46 and the dark ones at 10 to 140, so healthy and rotten roots keep to their own sides.
  const roots = (colour: string, from: number, count: number, droop: number) =>
    Array.from({ length: count }, (_, index) => {
      const x = from + index * 26;
      // Roots start close together at 0.3 of x and end spread out at 1.15 of it. The remainder by
      // 3 varies them in turn: with a droop of 40 they end at 210, 250 and 290, with widths of 13,
      // 10 and 7.
      return `<path d="M${x * 0.3} 0Q${x} 110 ${x * 1.15} ${210 + (index % 3) * droop}" stroke="${colour}" stroke-width="${13 - (index % 3) * 3}" fill="none" stroke-linecap="round"/>`;
    }).join('');
  // The leaf is written once and then only referred to. Its defs must go into the same SVG as the
  // uses, which is why they open the text below.
  const piece = stamp(
    leaf({ outline: 'oval', length: 270, width: 130, colours: ['#cfc85a', '#8a9440', '#eef0b5'], veins: 6 }),
  );
  // The outermost leaves come first and the most upright one last, so the upright one lies on top.
  // All spring from a point on the stem, which runs up to -90.
  const leaves = [-104, 100, -66, 62, -24].map((turn) => lifted(place(piece.use, [0, -60], { turn })));
  return closeUp(
    `${piece.defs}<rect x="-600" y="10" width="1200" height="600" fill="#5d402c"/><rect x="-600" y="10" width="1200" height="26" fill="#7b573c"/><g opacity=".6">${scatterSoil()}</g>${roots('#fff1d6', -150, 5, 40)}${roots('#3f2a1c', 10, 6, 60)}<path d="M0 10V-90" stroke="#a3a552" stroke-width="24" stroke-linecap="round"/>${leaves.join('')}<ellipse cx="120" cy="330" rx="170" ry="44" fill="#6fa3bd" opacity=".55"/>`,
    ['#dfe8e4', '#a9bdb6'],
  );
}

/**
 * Grains for rootRot, the same on each run because of the fixed seed. The highest middle is at 60
 * and the largest radius below 11, so none touches the light strip that ends at 36.
 */
function scatterSoil(): Drawing {
  const next = random(4);
  return Array.from(
    { length: 60 },
    () =>
      `<circle cx="${-450 + next() * 900}" cy="${60 + next() * 400}" r="${3 + next() * 8}" fill="${next() > 0.5 ? '#8a6547' : '#3f2a1c'}"/>`,
  ).join('');
}

/**
 * Path data only, for one stroke with seven threads. Each runs from the left side to the top and
 * sags more than the last: the first goes from -330, -330 by -150, -250 to -120, -390, the seventh
 * from -330, -234 by 30, 2 to 252, -390.
 */
const web = Array.from(
  { length: 7 },
  (_, index) =>
    `M-330 ${-330 + index * 16}Q${-150 + index * 30} ${-250 + index * 42} ${-120 + index * 62} -390`,
).join('');

/**
 * The keys become file names. Damage to the leaf itself is passed as marks and is cut off at its
 * edge; insects, webs and fruit are passed as over and are not.
 */
export const diseasePictures: Record<string, () => string> = {
  'powdery-mildew': () =>
    sickLeaf(
      `<g filter="url(#haze)">${scatter(26, 3, (size) => `<circle r="${34 * size}" fill="#fff" opacity=".85"/>`)}</g>`,
      ['#e6e9f2', '#8f9bb5'],
    ),
  'root-rot': rootRot,
  'leaf-spot': () => sickLeaf(scatter(22, 8, spot('#4a2c1c', '#e3cf5a', 17)), ['#f3e2bd', '#c08f56']),
  // Many small spots instead of the few large ones of leaf-spot: the widest rim here is 8 x 1.4 x
  // 1.5 = 16.8.
  rust: () => sickLeaf(scatter(70, 5, spot('#e5701b', '#f5b55a', 8)), ['#fbd9bf', '#cd7e57']),
  'late-blight': () =>
    sickLeaf(
      `<path d="M-240 -700H260V-420Q150 -330 60 -430T-120 -370T-240 -450Z" fill="#4c3a26" opacity=".88"/><path d="M-240 -450Q-180 -350 -120 -370T60 -430T260 -420" stroke="#c7c58a" stroke-width="34" fill="none" opacity=".8"/>`,
      ['#d6dde0', '#7d8f97'],
      {
        over:
          lifted(place(art('tomato', 250), [215, 400])) +
          '<path d="M150 290q60 -40 110 20q-30 60 -90 40z" fill="#5c3a20" opacity=".8"/>',
      },
    ),
  'spider-mites': () =>
    sickLeaf(
      scatter(130, 6, (size) => `<circle r="${6 * size}" fill="#f5f3b5"/>`),
      ['#f7dccf', '#b9776a'],
      {
        colours: ['#a9c56a', '#6f9440', '#e3efb5'],
        over: `<path d="${web}" stroke="#fff" stroke-width="3" fill="none" opacity=".85"/>${[
          [-60, -120],
          [70, -30],
          [10, 120],
          [120, -190],
          [-110, 60],
        ]
          .map(([x, y], index) => place(mite, [x!, y!], { turn: index * 70, size: 1.5 }))
          .join('')}`,
      },
    ),
  // The places are set by hand, and the step of 53 degrees makes neighbours face different ways;
  // the ninth gets 424, which is the same as 64. A depth of 5 picks the near shadow, so they seem
  // to sit on the leaf.
  aphids: () =>
    sickLeaf('', ['#d3efe6', '#5fa392'], {
      over: [
        [-90, -190],
        [10, -130],
        [-40, -40],
        [80, -20],
        [-110, 60],
        [20, 90],
        [110, 150],
        [-40, 190],
        [60, -240],
      ]
        .map(([x, y], index) => lifted(place(aphid, [x!, y!], { turn: index * 53, size: 1.35 }), 5))
        .join(''),
    }),
  // The turns start at -30 and grow by 41, up to 134 for the fifth.
  mealybugs: () =>
    sickLeaf('', ['#efe0f3', '#a081b0'], {
      over: [
        [-60, -180],
        [70, -80],
        [-30, 40],
        [60, 170],
        [-120, 130],
      ]
        .map(([x, y], index) => lifted(place(bug, [x!, y!], { turn: index * 41 - 30, size: 1.15 }), 5))
        .join(''),
    }),
  'scale-insects': () =>
    sickLeaf('', ['#fdeec2', '#cfa54b'], {
      colours: ['#5fae6a', '#236b48', '#bfe5b0'],
      over: [
        [0, -250],
        [18, -170],
        [-30, -90],
        [26, -20],
        [-16, 60],
        [30, 130],
        [-60, -10],
        [80, -110],
        [-90, 130],
        [0, 210],
      ]
        .map(([x, y]) => lifted(place(scale, [x!, y!], { size: 1.05 }), 5))
        .join(''),
    }),
  'fungus-gnats': () =>
    sickLeaf('', ['#cfd5dc', '#5f6c7a'], {
      over: [
        [-230, -260],
        [210, -290],
        [30, -90],
        [-100, 130],
        [240, 60],
      ]
        .map(([x, y], index) => lifted(place(gnat, [x!, y!], { turn: index * 37 - 60, size: 1.6 }), 5))
        .join(''),
    }),
  // A brown patch inside a pale one, on the right half near the tip. The pale one runs out to x =
  // 230, past the leaf's half-width of 220, so that the cut at the edge leaves no green border.
  sunburn: () =>
    sickLeaf(
      '<g><path d="M0 -660Q210 -560 230 -350T40 -190Q-30 -300 20 -430T0 -660Z" fill="#e8cfa0"/><path d="M60 -560Q170 -470 160 -350T70 -270Q20 -380 60 -560Z" fill="#b98550"/></g>',
      ['#fff1b8', '#f0a43c'],
    ),
  // Broad green veins on a yellow leaf, starting every 70 from -60 to -550. They run past the edge
  // and are cut there. The third colour is green too, so that the leaf's own thin veins match.
  chlorosis: () =>
    sickLeaf(
      `${Array.from(
        { length: 8 },
        (_, index) =>
          `<path d="M0 ${-60 - index * 70}q110 -20 230 -95M0 ${-60 - index * 70}q-110 -20 -230 -95" stroke="#4d9440" stroke-width="15" fill="none"/>`,
      ).join('')}<path d="M0 0V-690" stroke="#3f8a3c" stroke-width="22"/>`,
      ['#d8ecf6', '#6a9fbe'],
      { colours: ['#f7ee84', '#d9cb45', '#4d9440'] },
    ),
};

/**
 * The three numbers after the plant are the x and y of its foot and its size. Pieces can hide that
 * foot: in tip-bulbs the tulips stand at y = 330, where the onion covers 230 to 430.
 */
export const textPictures: Record<string, () => string> = {
  'article-watering': () =>
    story(
      potted(peaceLily(), 'clay', { width: 280 }),
      [-40, 460, 1.12],
      [
        ['droplet', 250, -190, 190, 14],
        ['droplet', 330, 40, 120, 14],
        ['droplet', -320, -220, 140, 14],
      ],
      'sky',
    ),
  'article-light': () =>
    story(potted(snakePlant(), 'white'), [-110, 440, 1.1], [['sun', 240, -210, 330]], 'sun'),
  'article-repotting': () =>
    story(
      potted(monstera(), 'clay', { width: 270 }),
      [0, 470, 1.1],
      [
        ['bucket', 300, 290, 230, 8],
        ['worm', -300, 330, 170],
      ],
      'sand',
    ),
  'article-pets': () =>
    story(
      potted(spiderPlant(), 'blue', { height: 250 }),
      [90, 440, 1.1],
      [['cat-face', -210, 230, 340, -6]],
      'mint',
    ),
  'article-cuttings': () =>
    story(potted(pilea(), 'clay'), [-110, 440, 1.15], [['seedling', 290, 250, 270]], 'blush'),
  'article-bees': () =>
    story(
      lavender(),
      [0, 470, 1.5],
      [
        ['honeybee', -180, -250, 190, -12],
        ['honeybee', 230, -150, 140, 10],
      ],
      'lilac',
    ),
  'tip-morning': () => story(tulips(), [-50, 540, 1.25], [['sun-with-face', 290, -300, 220]], 'sky'),
  'tip-turn': () => story(potted(zzPlant(), 'yellow'), [0, 430, 1.15], [['sun', 250, -260, 260]], 'blush'),
  'tip-coffee': () => story(rose(), [-30, 420, 1.35], [['hot-beverage', 230, 240, 330]], 'clay'),
  'tip-shower': () =>
    story(potted(calathea(), 'white'), [-60, 460, 1.15], [['shower', 260, -250, 280]], 'mint'),
  'tip-mulch': () =>
    story(
      fern(),
      [0, 330, 1.5],
      [
        ['worm', 230, 280, 260],
        ['fallen-leaf', -260, 280, 200],
      ],
      'sand',
    ),
  'tip-bulbs': () =>
    story(
      tulips(),
      [-20, 330, 1.2],
      [
        ['garlic', -250, 310, 210],
        ['onion', 0, 330, 200],
        ['garlic', 240, 310, 210],
      ],
      'lilac',
    ),
  'tip-ladybird': () => story(chamomile(), [-30, 470, 1.5], [['lady-beetle', 150, 150, 260, 24]], 'sage'),
  'tip-herbs': () => story(basil(), [-60, 440, 1.75], [['snowflake', 250, -240, 250]], 'sky'),
};

/**
 * Entries made with one are functions already, while calls to story and still need an arrow, or
 * they would draw as soon as the module loads.
 */
export const itemPictures: Record<string, () => string> = {
  'harvest-tomato': one('tomato', 'blush'),
  'harvest-carrot': one('carrot', 'sun'),
  'harvest-lettuce': one('leafy-green', 'mint'),
  'harvest-pepper': one('bell-pepper', 'sand'),
  'harvest-strawberry': one('strawberry', 'sky'),
  'harvest-blueberry': one('blueberries', 'lilac'),
  'harvest-lemon': one('lemon', 'sage'),
  'harvest-cucumber': one('cucumber', 'mint'),
  'harvest-broccoli': one('broccoli', 'sun'),
  'harvest-apple': one('red-apple', 'sky'),
  'harvest-grape': one('grapes', 'sand'),
  'harvest-chamomile': () => story(chamomile(), [0, 430, 1.6], [], 'sky'),
  'harvest-basil': () => story(basil(), [0, 390, 1.8], [], 'blush'),
  'harvest-mint': () => story(mint(), [0, 390, 1.6], [], 'mint'),
  'item-carrot': one('carrot', 'sand'),
  'item-garlic': one('garlic', 'lilac'),
  'item-lettuce': one('leafy-green', 'sun'),
  'item-onion': one('onion', 'sky'),
  'item-marigold': one('rosette', 'sage'),
  'item-beans': one('beans', 'mint'),
  'item-potato': one('potato', 'sage'),
  'item-cucumber': one('cucumber', 'sand'),
  'item-broccoli': one('broccoli', 'blush'),
  'item-bee': one('honeybee', 'sky'),
  'item-ladybird': one('lady-beetle', 'mint'),
  'item-worm': one('worm', 'clay'),
  'item-butterfly': one('butterfly', 'lilac'),
  'item-snail': one('snail', 'sage'),
  'item-caterpillar': one('bug', 'sand'),
  'item-cherry-tomato': () =>
    still(
      [
        ['tomato', -150, -90, 280],
        ['tomato', 150, -120, 260],
        ['tomato', 10, 140, 290],
      ],
      'sun',
    ),
  'tag-shade': one('cloud', 'sky'),
  'tag-bright': one('sun-behind-cloud', 'mint'),
  'tag-sun': one('sun', 'sun'),
};

/**
 * At 800 wide the piece runs from -400 to 400 around the middle.
 */
const cut = (name: string) => () => cutOut(set([name, 0, 0, 800]));

/** What a food is rich in: the sign of the nutrient, written as strokes, and a food that is known for it. */
const nutrient = (colour: string, sign: string, food: string) => () =>
  cutOut(
    `<circle cx="-30" cy="-30" r="370" fill="${colour}"/>
    <path transform="translate(-50 -50) scale(.84)" d="${sign}" fill="none" stroke="#fff" stroke-width="76" stroke-linecap="round" stroke-linejoin="round"/>` +
      set([food, 230, 230, 380]),
  );

/**
 * Pictures without a ground. In those made by nutrient, the disc runs from -400 to 340 and the
 * food from 40 to 420 both ways, so the food overlaps the lower right of the disc and, coming
 * last, covers part of it. In the mixed ones the last piece named is likewise in front.
 */
export const cutOutPictures: Record<string, () => string> = {
  'cut-tomato': cut('tomato'),
  'cut-carrot': cut('carrot'),
  'cut-lettuce': cut('leafy-green'),
  'cut-pepper': cut('bell-pepper'),
  'cut-strawberry': cut('strawberry'),
  'cut-blueberry': cut('blueberries'),
  'cut-lemon': cut('lemon'),
  'cut-cucumber': cut('cucumber'),
  'cut-broccoli': cut('broccoli'),
  'cut-apple': cut('red-apple'),
  'cut-grape': cut('grapes'),
  'cut-chamomile': () => cutOut(place(chamomile(), [0, 420], { size: 1.5 })),
  'cut-basil': () => cutOut(place(basil(), [0, 390], { size: 1.75 })),
  'cut-mint': () => cutOut(place(mint(), [0, 390], { size: 1.7 })),
  'nutrient-vitamin-c': nutrient('#f0872b', 'M150 -130A200 200 0 1 0 150 130', 'tangerine'),
  'nutrient-vitamin-a': nutrient('#d9573f', 'M-160 180L0 -210L160 180M-105 60H105', 'carrot'),
  'nutrient-potassium': nutrient('#7a63c7', 'M-110 -200V190M140 -200L-110 40M-10 -50L140 190', 'banana'),
  'nutrient-iron': nutrient(
    '#4c7fa8',
    'M-210 190V-200H-20M-210 -10H-60M0 80H210A105 105 0 1 0 165 175',
    'leafy-green',
  ),
  'nutrient-fibre': () =>
    cutOut(`<circle cx="-30" cy="-30" r="370" fill="#f7e6b4"/>${set(['sheaf-of-rice', 20, 20, 640])}`),
  'cut-vegetables': () =>
    cutOut(
      set(['bell-pepper', 190, -200, 480]) + set(['carrot', -200, 170, 520]) + set(['tomato', 180, 190, 500]),
    ),
  'cut-fruits': () =>
    cutOut(
      set(['lemon', 170, -190, 500]) +
        set(['strawberry', -190, 80, 560]) +
        set(['blueberries', 190, 200, 480]),
    ),
  'cut-herbs': () =>
    cutOut(place(mint(), [100, 230], { size: 1.35 }) + place(basil(), [-30, 430], { size: 1.5 })),
};
