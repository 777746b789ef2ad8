/*
 * Draws the still pictures that the animations embed. Each method builds markup from the kit or
 * from SVG text, has the canvas draw it at a given size, and passes the PNG through sharp to make
 * it smaller. Nothing is drawn until a method is called, and a second call draws again. The sizes
 * given here are repeated where the animations embed the pictures and set their anchors, so they
 * must change in both places.
 */
import sharp from 'sharp';
import type { openCanvas } from '../pictures/canvas';
import { at, box, brackets, icon, line, mark, render, row } from '../pictures/kit';

type Canvas = Awaited<ReturnType<typeof openCanvas>>;
/**
 * Follows whatever the function below returns, so a new picture reaches the animations without an
 * interface to edit.
 */
export type Artist = ReturnType<typeof artist>;

/** PNGs of few colours: documents carry their pictures as text, so every byte counts. */
const few = (png: Buffer, colours = 16) =>
  sharp(png).png({ palette: true, colours, dither: 0.85, compressionLevel: 9, effort: 10 }).toBuffer();
/**
 * Keeps full colour, for pictures whose soft shadows and gradients would show bands in a small
 * palette.
 */
const whole = (png: Buffer) => sharp(png).png({ compressionLevel: 9 }).toBuffer();

const centred = (...children: string[]) =>
  row(
    { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%', justifyContent: 'center' },
    ...children,
  );

/**
 * Draws an arm as one stroke: down from a round top, through a quarter circle and level to the
 * trunk. For the right bar of 127 by 292 the path runs from (98, 29) down to 211, bends to (46,
 * 263) and ends at x 0.
 */
const bar = (width: number, height: number, side: 'left' | 'right') => {
  const [thick, half, bend] = [58, 29, 52];
  // The stroke spreads 29 to each side of its path, so the path keeps that far from the edge or
  // the arm would be cut off.
  const upright = side === 'right' ? width - half : half;
  const level = height - half;
  // The level part runs towards the trunk: to x 0 for the right bar, to the full width for the
  // left. The sweep flag flips with it, or the bend would bulge the wrong way.
  const [end, turn, sweep] = side === 'right' ? [0, upright - bend, 1] : [width, upright + bend, 0];
  return `<svg width="${width}" height="${height}" fill="none" stroke="#80bcff" stroke-width="${thick}"><path d="M${upright} ${half}V${level - bend}A${bend} ${bend} 0 0 ${sweep} ${turn} ${level}H${end}"/><circle cx="${upright}" cy="${half}" r="${half}" fill="#80bcff" stroke="none"/></svg>`;
};

/** The trunk between the two bars, which are its arms. */
const cactus = () =>
  `<svg width="700" height="700" shape-rendering="crispEdges"><rect x="240" y="40" width="220" height="580" rx="110" fill="#80bcff"/><path d="M302 140V520M350 110V520M398 140V520" stroke="#5c9fee" stroke-width="12" stroke-linecap="round"/><path d="M196 552H504V604H486L466 700H234L214 604H196Z" fill="#d98a5f"/></svg>`;

/**
 * Drawn around its own origin and scaled before it is moved, so x and y stay in the units of the
 * whole picture whatever the size.
 */
const cloud = (x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})" fill="${colour}"><ellipse cx="0" cy="0" rx="120" ry="30"/><circle cx="-48" cy="-20" r="38"/><circle cx="12" cy="-36" r="52"/><circle cx="66" cy="-14" r="32"/></g>`;

const clouds = () => {
  // Remainders scatter the clouds without chance, so every run draws the same sky. The cloud at
  // index 5 stands at 3155 % 2751 = 404; sizes run from 0.5 to 1.25.
  const banks = Array.from({ length: 22 }, (_, index) =>
    cloud(
      (index * 631) % 2751,
      130 + ((index * 197) % 330),
      0.5 + ((index * 37) % 10) / 12,
      index % 3 ? '#FFFFFF' : '#E3F1FD',
    ),
  );
  // Each cloud is 324 wide at this scale but only 112 from the next, so they overlap into an
  // unbroken layer. The last stands at 2800, beyond the right edge, and leaves no gap there.
  const floor = Array.from({ length: 26 }, (_, index) =>
    cloud(index * 112, 640 + (index % 3) * 14, 1.35, index % 2 ? '#FFFFFF' : '#EDF6FE'),
  );
  return `<svg width="2751" height="681"><defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#5DB5FD"/><stop offset="1" stop-color="#CDE9FF"/></linearGradient></defs><rect width="2751" height="681" fill="url(#sky)"/>${banks.join('')}${floor.join('')}</svg>`;
};

/** Draws the pictures within the animations, in the manner of the application's other pictures. */
export const artist = (canvas: Canvas) => ({
  emblem: async () =>
    whole(
      await canvas.draw(
        at(4, 0, {}, mark(136, {}, ['#9A4E1F', '#84401A', '#9A4E1F', '#84401A'], 10)),
        144,
        135,
      ),
    ),

  disc: async (size: number) =>
    few(
      await canvas.draw(
        box({ width: size, height: size, borderRadius: size, background: '#E6F6EC' }),
        size,
        size,
      ),
    ),

  // 836 with 8 on either side makes 852, and with 9 above and below 854, which puts the middle at
  // the anchor (426, 427) used by the guides.
  viewfinder: async () =>
    few(await canvas.draw(at(8, 9, {}, brackets(836, '#007AFF', 34, 0.2, 0.12)), 852, 854)),

  subject: async () => few(await canvas.draw(centred(render('monstera', { width: 760 })), 764, 764)),

  // Four colours are enough: blue, the darker ribs, the pot and transparency. The drawing's
  // crispEdges avoids blended shades along the edges; another colour in it would need a higher
  // count here.
  middle: async () => few(await canvas.draw(cactus(), 700, 700), 4),

  bars: async () => ({
    right: await few(await canvas.draw(bar(127, 292, 'right'), 127, 292)),
    left: await few(await canvas.draw(bar(111, 175, 'left'), 111, 175)),
  }),

  // The pictures are drawn side by side, yet Promise.all returns them in the order of the names. A
  // plant of at most 220 by 230 has a diagonal of about 318, so it fits a disc of 330 when
  // centred.
  items: () =>
    Promise.all(
      ['daisies', 'succulent', 'snake'].map(async (plant) =>
        few(
          await canvas.draw(
            row(
              {
                width: 330,
                height: 330,
                margin: 10,
                borderRadius: 330,
                background: '#fff',
                justifyContent: 'center',
              },
              render(plant, { maxWidth: 220, maxHeight: 230 }),
            ),
            350,
            350,
          ),
        ),
      ),
    ),

  strip: async () =>
    few(
      await canvas.draw(
        row(
          {
            width: 408,
            height: 100,
            borderRadius: 50,
            background: '#007AFF',
            justifyContent: 'center',
            gap: 22,
          },
          icon('leaf-fill', 50, '#fff'),
          line(190, '#fff', 20),
        ),
        408,
        100,
      ),
    ),

  // The green panel comes second and so lies on the white card, leaving a border of 30 all round:
  // 30 + 493 + 30 = 553.
  group: async () =>
    few(
      await canvas.draw(
        [
          at(0, 0, { width: 553, height: 555, borderRadius: 96, background: '#fff' }),
          at(30, 30, { width: 493, height: 495, borderRadius: 72, background: '#CDEBD8' }),
        ].join(''),
        553,
        555,
      ),
    ),

  // Frame, shade and pane share one opening of 334 by 488. It sits centred in the frame, as 76 +
  // 334 + 76 = 486 and 82 + 488 + 82 = 652, so layers placed by their middles line up.
  plane: async () => {
    // The wall is painted by the shadows alone. Outer shadows are not drawn inside their own box,
    // so the opening stays clear for the layers beneath. The first shadow lies on top, which makes
    // rings of 3, 26 and 30 before the widest one fills the rest.
    const hole = at(76, 82, {
      width: 334,
      height: 488,
      borderRadius: 150,
      boxShadow:
        '0 0 0 3px #C9D3DA, 0 0 0 26px #F3F6F8, 0 0 0 30px #D5DDE3, 0 0 0 420px #E9EEF1, inset 0 10px 26px rgba(20,50,70,.28)',
    });
    return {
      frame: await whole(
        await canvas.draw(
          at(0, 0, { width: 486, height: 652, borderRadius: 206, overflow: 'hidden' }, hole),
          486,
          652,
        ),
      ),
      shade: await whole(
        await canvas.draw(
          at(
            0,
            0,
            {
              width: 334,
              height: 488,
              borderRadius: 10,
              background: 'linear-gradient(#E4EAEE, #F6F8F9 88%, #CBD5DB)',
            },
            ...[1, 2, 3, 4, 5, 6].map((fold) =>
              at(0, fold * 62, { width: '100%', height: 2, background: 'rgba(120,140,152,.16)' }),
            ),
            at(117, 436, { width: 100, height: 14, borderRadius: 7, background: '#AEBBC3' }),
          ),
          334,
          488,
        ),
      ),
      pane: await whole(
        await canvas.draw(
          at(
            0,
            0,
            {
              width: 334,
              height: 488,
              borderRadius: 150,
              overflow: 'hidden',
              boxShadow: 'inset 0 0 0 5px rgba(255,255,255,.55), inset 0 0 34px rgba(30,70,100,.22)',
            },
            at(-90, 60, {
              width: 520,
              height: 60,
              background: 'rgba(255,255,255,.16)',
              transform: 'rotate(-38deg)',
            }),
            at(-60, 160, {
              width: 520,
              height: 22,
              background: 'rgba(255,255,255,.13)',
              transform: 'rotate(-38deg)',
            }),
          ),
          334,
          488,
        ),
      ),
      plant: await sharp(await canvas.draw(centred(render('rubber', { height: 850 })), 572, 862))
        .png({ palette: true, colours: 128, effort: 10 })
        .toBuffer(),
      view: await few(await canvas.draw(clouds(), 2751, 681), 32),
    };
  },
});
