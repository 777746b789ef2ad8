/*
 * Describes six short films as data: each scene has a size, a length and one string of HTML whose
 * movement is pure CSS animation. Small builders return pieces of HTML that nest in one another,
 * and `move` writes the animation for each. Start times count from the beginning of the film, not
 * from that of the surrounding element, so a scene reads as one timeline. build.ts puts `MOVES` in
 * front of the HTML and sets every animation to the time of each frame. Within a scene, later
 * overlapping pieces generally lie above earlier ones.
 */
import {
  at,
  badge,
  box,
  brackets,
  card,
  icon,
  line,
  phone,
  photo,
  render,
  row,
  SHADOW,
  standing,
  text,
  thumbnail,
} from '../pictures/kit';

export interface Scene {
  /**
   * Name of the film without its ending; the build adds .webm and compares its arguments with
   * this, so "onboarding" films three scenes.
   */
  file: string;
  /** In layout units; the film has two pixels to each. */
  width: number;
  height: number;
  /**
   * The film is cut here whatever still moves, so the latest start plus its duration has to stay
   * below this.
   */
  seconds: number;
  html: string;
}

/**
 * Icons keep one colour across cards and chips: drop-fill takes AZURE, sun-fill SUN, the
 * thermometer EMBER. The violet of scissors-fill is written out at each use, so changing it means
 * changing hero, welcome, guide and cure.
 */
const GREEN = '#17B26A';
const AZURE = '#007AFF';
const SUN = '#F5B50A';
const EMBER = '#F0643C';
const MINT = '#E3F6EA';

/** Movements, by name; elements start them with `animation`. */
export const MOVES = `
  @keyframes rise { from { opacity: 0; transform: translateY(46px) } }
  @keyframes pop { from { opacity: 0; transform: scale(.5) } 65% { transform: scale(1.06) } }
  @keyframes show { from { opacity: 0 } }
  @keyframes leave { to { opacity: 0 } }
  @keyframes closer { to { transform: scale(1.12) } }
  @keyframes focus { 0% { transform: scale(1.22) translateX(-22px); opacity: 0 } 30% { transform: scale(1.16) translateX(-22px); opacity: 1 } 62% { transform: scale(1.12) translateX(18px) } }
  @keyframes beam { 0% { top: -90px; opacity: 0 } 12%, 88% { opacity: 1 } 100% { top: 100%; opacity: 0 } }
  @keyframes scroll { to { transform: translateY(-96px) } }
  @keyframes glance { from { transform: translate(-74px, 60px) } 50% { transform: translate(40px, 10px) } }
  @keyframes grow { from { width: 0 } }
`;

type Timing = 'ease-out' | 'ease-in-out' | 'linear' | 'cubic-bezier(.2,.8,.2,1)';
/**
 * In CSS the first time is the duration and the second the delay: `move('rise', 2.8, 0.6)` gives
 * "rise 0.6s 2.8s both …" and ends at 3.4 s. `both` holds the first keyframe during the delay,
 * which keeps an element that fades in unseen until its turn, and the last one afterwards. Where a
 * keyframe is left out, the element's own style stands in for it.
 */
const move = (name: string, start: number, seconds: number, timing: Timing = 'cubic-bezier(.2,.8,.2,1)') =>
  `${name} ${seconds}s ${start}s both ${timing}`;

/**
 * Fills its parent, so that movements can be nested: an outer layer fades a whole stage in while
 * an inner one slowly enlarges the photo. Pass 'none' for a layer that stays still.
 */
const layer = (animation: string, ...children: string[]) =>
  at(0, 0, { width: '100%', height: '100%', animation }, ...children);

/**
 * The mark takes 0.58 of the circle, 17.4 units in one of 30. Without `flexShrink` a crowded row
 * could squeeze the circle into an oval.
 */
const check = (size: number, animation = 'none', ground = GREEN) =>
  row(
    {
      width: size,
      height: size,
      borderRadius: size,
      background: ground,
      justifyContent: 'center',
      flexShrink: '0',
      animation,
    },
    icon('check-bold', size * 0.58, '#fff'),
  );

/**
 * Travels from 90 above its parent to the parent's lower edge, since the keyframes give `top` as
 * -90px and 100%. The first number matches the height here; change them together. The caller
 * supplies a parent with a height and hidden overflow, or the band shows outside the scanned area.
 */
const beam = (start: number, seconds: number) =>
  at(0, 0, {
    width: '100%',
    height: 90,
    background: 'linear-gradient(transparent, rgba(62,226,138,.5))',
    borderBottom: '3px solid #DFFFEA',
    animation: move('beam', start, seconds, 'ease-in-out'),
  });

/**
 * The tick starts 0.35 s after the card and takes 0.4 s, so a card at 2.8 s is complete at 3.55 s.
 * `place` is spread last and can therefore replace the width or padding as well as set the
 * position.
 */
const found = (name: string, family: string, picture: string, start: number, place: Record<string, number>) =>
  card(
    { width: 325, padding: 13, animation: move('rise', start, 0.6), ...place },
    box(
      { width: 58, height: 58, borderRadius: 15, overflow: 'hidden', flexShrink: '0' },
      photo(picture, { objectPosition: '50% 46%', transform: 'scale(1.5)' }),
    ),
    box({ flex: 1 }, text(name, 17, 700), text(family, 14, 500, '#6D7D73', { marginTop: 3 })),
    check(30, move('pop', start + 0.35, 0.4)),
  );

/**
 * Takes half a second from `start`; the width follows from the content, so a longer value reaches
 * further right from the given `left`.
 */
const chip = (name: string, colour: string, value: string, start: number, place: Record<string, number>) =>
  card(
    { padding: '10px 15px 10px 10px', gap: 10, animation: move('pop', start, 0.5), ...place },
    badge(name, '#fff', colour, 38),
    text(value, 16, 700),
  );

/** A step of the recovery plan that ticks itself off. */
const remedy = (name: string, colour: string, tone: string, width: number, start: number) =>
  row(
    { gap: 11, padding: '7px 0' },
    badge(name, colour, tone, 34),
    box({ flex: 1 }, line(width, '#CBD8CF', 8)),
    row(
      { position: 'relative', width: 24, height: 24, borderRadius: 24, border: '2px solid #D4DDD6' },
      at(-2, -2, {}, check(24, move('pop', start, 0.4))),
    ),
  );

/** One photo that turns into another: the same plant, ill and well. */
const recovery = (style: Record<string, string>, start: number) =>
  photo('room-ailing', style) + layer(move('show', start, 0.9, 'ease-in-out'), photo('room-rubber', style));

/**
 * The round corners crop the children only together with the hidden overflow. `style` comes last,
 * so a caller can override anything here, and it has to bring the position.
 */
const lens = (size: number, style: Record<string, string | number>, ...children: string[]) =>
  box(
    {
      position: 'absolute',
      width: size,
      height: size,
      borderRadius: size,
      overflow: 'hidden',
      border: '5px solid #fff',
      boxShadow: SHADOW,
      ...style,
    },
    ...children,
  );

/**
 * Every measure is a multiple of the lens size, so the same spot of the picture shows in a lens of
 * any size. For 132 the render is 448.8 wide and shifted by -33 and about -352. Pass the number
 * given to `lens`, or the crop moves.
 */
const ailingLeaf = (size: number) =>
  render('ailing', { position: 'absolute', width: size * 3.4, left: -size * 0.25, top: -size * 2.67 });

/**
 * Spread into `phone` by the three onboarding scenes, which puts the device in the same spot in
 * each. `as const` makes it a tuple; a plain number[] could not be spread into separate
 * parameters.
 */
const PHONE = [71, 30, 250, 524] as const;

/** The floor that the five-part hero stands on, so that its lower edge meets the screen. */
const hero: Scene = {
  file: 'get-started-v5',
  width: 393,
  height: 620,
  seconds: 11.6,
  html: [
    layer(
      'none',
      layer(move('closer', 0, 3.6, 'ease-out'), photo('room-monstera', { objectPosition: '50% 60%' })),
    ),
    at(62, 176, { animation: move('focus', 0.3, 1.5, 'ease-in-out') }, brackets(270, '#fff', 5, 0.17, 0.08)),
    at(62, 176, { width: 270, height: 270, overflow: 'hidden', borderRadius: 24 }, beam(1.5, 1.3)),
    found('Monstera deliciosa', 'Araceae', 'room-monstera', 2.8, { left: 34, top: 474 }),

    // A stage is stopped up to a twentieth of a second late, so each one begins with the last one's still.
    layer(
      move('show', 4.13, 0.3, 'linear'),
      layer(move('closer', 4.1, 3.3, 'ease-out'), recovery({ objectPosition: '50% 60%' }, 6.1)),
      lens(
        132,
        {
          left: 232,
          top: 96,
          animation: `${move('glance', 4.4, 1.1, 'ease-in-out')}, ${move('leave', 6, 0.4, 'linear')}`,
        },
        box({ width: '100%', height: '100%', background: '#D9D2C2' }, ailingLeaf(132)),
      ),
      card(
        {
          left: 34,
          top: 404,
          width: 325,
          padding: '12px 16px',
          display: 'block',
          animation: move('rise', 5.2, 0.6),
        },
        remedy('scissors-fill', '#9659F5', '#EFE9FE', 150, 5.9),
        remedy('drop-fill', AZURE, '#E4F1FD', 118, 6.3),
        remedy('sun-fill', SUN, '#FEF5D6', 136, 6.7),
      ),
    ),

    layer(
      move('show', 7.84, 0.3, 'linear'),
      layer(move('closer', 7.8, 3.6, 'ease-out'), photo('shelf', { objectPosition: '50% 70%' })),
      chip('drop-fill', AZURE, '7 d', 8.5, { left: 26, top: 168 }),
      chip('sun-fill', SUN, '6 h', 9, { left: 262, top: 118 }),
      chip('thermometer-simple-fill', EMBER, '18–24°', 9.5, { left: 214, top: 428 }),
      chip('scissors-fill', '#9659F5', '30 d', 10, { left: 22, top: 462 }),
    ),
  ].join(''),
};

/**
 * Cards rise at 0.7, 1.15 and 1.6 s, and the last one has settled at 2.2 s, just as the first tick
 * pops. The ticks follow 0.35 s apart and are done at 3.3 s. The gradient covers the lowest 90
 * units, from 470 to 560, and ends in #F8F8F8.
 */
const welcome: Scene = {
  file: 'get-started-v2',
  width: 393,
  height: 560,
  seconds: 4.4,
  html: [
    layer(move('closer', 0, 4, 'ease-in-out'), photo('shelf', { objectPosition: '50% 72%' })),
    at(0, 470, { width: '100%', height: 90, background: 'linear-gradient(rgba(248,248,248,0), #F8F8F8)' }),
    ...(
      [
        ['monstera', 'drop-fill', AZURE, 150, 56],
        ['succulent', 'sun-fill', SUN, 118, 138],
        ['daisies', 'scissors-fill', '#9659F5', 136, 220],
      ] as const
    ).map(([plant, name, colour, width, top], index) =>
      card(
        { left: 34, top, width: 325, padding: 11, animation: move('rise', 0.7 + index * 0.45, 0.6) },
        thumbnail(plant, 46, MINT),
        box({ flex: 1 }, line(width, '#CBD8CF', 8)),
        badge(name, '#fff', colour, 34),
        check(26, move('pop', 2.2 + index * 0.35, 0.4)),
      ),
    ),
  ].join(''),
};

/**
 * The brackets settle from 0.5 to 1.8 s, the beam runs from 1.7 to 2.8 s, and the result card
 * rises as it ends. Brackets and beam share the corner 20, 118 and the size 196, so move or resize
 * both. The card stands outside the phone, in the scene's own units, and can overlap its frame.
 */
const snap: Scene = {
  file: 'onboarding-step-1',
  width: 393,
  height: 580,
  seconds: 4.2,
  html: [
    box({
      width: '100%',
      height: '100%',
      background: 'radial-gradient(70% 55% at 50% 48%, #D3F1DF, #F8F8F8)',
    }),
    layer(move('rise', 0, 0.7), standing('monstera', -98, 40, 300), standing('rubber', 256, 36, 176)),
    at(
      0,
      0,
      { animation: move('rise', 0, 0.7) },
      phone(
        ...PHONE,
        layer(move('closer', 0.4, 3, 'ease-out'), photo('room-monstera')),
        at(20, 118, { animation: move('focus', 0.5, 1.3, 'ease-in-out') }, brackets(196, '#fff', 4)),
        at(20, 118, { width: 196, height: 196, overflow: 'hidden', borderRadius: 18 }, beam(1.7, 1.1)),
        at(
          0,
          392,
          { width: '100%', height: 118, background: '#fff', borderRadius: '24px 24px 0 0' },
          row(
            { justifyContent: 'center', paddingTop: 26 },
            box({
              width: 62,
              height: 62,
              borderRadius: 62,
              background: AZURE,
              border: '5px solid #fff',
              boxShadow: `0 0 0 3px ${AZURE}`,
            }),
          ),
        ),
      ),
    ),
    found('Monstera deliciosa', 'Araceae', 'room-monstera', 2.8, { left: 34, top: 360 }),
  ].join(''),
};

/**
 * Bars stand in for the words: `widths` gives the length of the upper and the lower one, 7 units
 * apart.
 */
const guideRow = (name: string, colour: string, tone: string, widths: [number, number]) =>
  row(
    {
      gap: 11,
      background: '#fff',
      borderRadius: 16,
      padding: 12,
      marginBottom: 10,
      boxShadow: '0 1px 6px rgba(16,50,32,.06)',
    },
    badge(name, colour, tone, 36),
    box({}, line(widths[0], '#CBD8CF', 8), box({ height: 7 }), line(widths[1])),
  );

/**
 * The page inside the phone scrolls up by 96 between 1.1 and 2.7 s. Its sheet is pulled 14 units
 * over the header, so that the round corners show the header behind them. The chips come after the
 * phone rather than inside it, hence they stay put; the last one is done at 3.6 s.
 */
const guide: Scene = {
  file: 'onboarding-step-2',
  width: 393,
  height: 580,
  seconds: 4.2,
  html: [
    box({
      width: '100%',
      height: '100%',
      background: 'radial-gradient(70% 55% at 50% 48%, #FBEBCB, #F8F8F8)',
    }),
    layer(move('rise', 0, 0.7), standing('snake', 2, 40, 112), standing('tulips', 280, 38, 124)),
    at(
      0,
      0,
      { animation: move('rise', 0, 0.7) },
      phone(
        ...PHONE,
        layer('none', box({ width: '100%', height: '100%', background: '#EAF7EF' })),
        at(
          0,
          0,
          { width: '100%', animation: move('scroll', 1.1, 1.6, 'ease-in-out') },
          box(
            { height: 236, background: 'linear-gradient(#CFEBD9,#EAF7EF)', position: 'relative' },
            render('rubber', { position: 'absolute', left: 66, top: 40, height: 182 }),
          ),
          box(
            {
              background: '#F4F7F5',
              borderRadius: '22px 22px 0 0',
              padding: 16,
              marginTop: -14,
              position: 'relative',
              height: 500,
            },
            text('Ficus elastica', 19, 700),
            text('Moraceae', 13, 500, '#6D7D73', { margin: '2px 0 13px' }),
            guideRow('drop-fill', AZURE, '#E4F1FD', [110, 84]),
            guideRow('sun-fill', SUN, '#FEF5D6', [92, 118]),
            guideRow('thermometer-simple-fill', EMBER, '#FFE9E2', [120, 70]),
            guideRow('scissors-fill', '#9659F5', '#EFE9FE', [84, 104]),
            guideRow('potted-plant-fill', GREEN, MINT, [104, 90]),
          ),
        ),
      ),
    ),
    chip('drop-fill', AZURE, '7 d', 2.5, { left: 12, top: 84 }),
    chip('sun-fill', SUN, '6 h', 2.8, { left: 286, top: 236 }),
    chip('thermometer-simple-fill', EMBER, '18–24°', 3.1, { left: 14, top: 400 }),
  ].join(''),
};

/**
 * The beam ends at 1.9 s, the lens pops up at 1.5, the plan rises at 2.1 and its steps tick off
 * from 2.9. The photo turns healthy from 3.3 to 4.2 s, while the lens leaves from 3.2. `leave`
 * names no first state, so until then the lens keeps the opacity that `pop` gives it.
 */
const cure: Scene = {
  file: 'onboarding-step-3',
  width: 393,
  height: 580,
  seconds: 4.8,
  html: [
    box({
      width: '100%',
      height: '100%',
      background: 'radial-gradient(70% 55% at 50% 48%, #DCEBFB, #F8F8F8)',
    }),
    layer(move('rise', 0, 0.7), standing('succulent', 6, 44, 104), standing('daisies', 270, 40, 132)),
    at(
      0,
      0,
      { animation: move('rise', 0, 0.7) },
      phone(
        ...PHONE,
        layer('none', recovery({ objectPosition: '50% 60%' }, 3.3)),
        at(0, 0, { width: '100%', height: 340, overflow: 'hidden' }, beam(0.7, 1.2)),
      ),
    ),
    lens(
      126,
      { left: 240, top: 106, animation: `${move('pop', 1.5, 0.5)}, ${move('leave', 3.2, 0.4, 'linear')}` },
      box({ width: '100%', height: '100%', background: '#D9D2C2' }, ailingLeaf(126)),
    ),
    card(
      {
        left: 34,
        top: 372,
        width: 325,
        padding: '12px 16px',
        display: 'block',
        animation: move('rise', 2.1, 0.6),
      },
      remedy('scissors-fill', '#9659F5', '#EFE9FE', 150, 2.9),
      remedy('drop-fill', AZURE, '#E4F1FD', 118, 3.25),
      remedy('sun-fill', SUN, '#FEF5D6', 136, 3.6),
    ),
  ].join(''),
};

/**
 * Six plants at one second each: a plant rests for 0.45 s and the row then moves on for 0.55 s.
 * The number six is also written into the keyframes, the animation's duration and the scene's
 * length, so another count of plants means changing those too.
 */
const PARADE = ['monstera', 'daisies', 'snake', 'succulent', 'rubber', 'tulips'];
/**
 * Both the width of a plant's cell and the distance of one move. The row begins with the last
 * plant and ends with the first two, nine cells in all; its left of -38 puts the second cell, the
 * monstera, in the middle at 100. After six moves, at -552, the second monstera stands there
 * between the same neighbours, so the film can repeat without a jump.
 */
const STEP = 92;

/** Plants pass under a magnifier, one after the other; the last picture is the first one again. */
const matching: Scene = {
  file: 'plant-finder-loading',
  width: 200,
  height: 200,
  seconds: 6,
  html: [
    `<style>@keyframes parade { ${PARADE.map((_, index) => `${(index / 6) * 100}%, ${((index + 0.45) / 6) * 100}% { transform: translateX(${-index * STEP}px) }`).join(' ')} to { transform: translateX(${-6 * STEP}px) } }
      @keyframes nod { 0%, 100% { transform: scale(1) } 50% { transform: scale(1.05) } }</style>`,
    box({ width: '100%', height: '100%', background: '#fff' }),
    row(
      { position: 'absolute', left: 100 - STEP * 1.5, top: 50, animation: 'parade 6s both ease-in-out' },
      ...[...PARADE.slice(-1), ...PARADE, ...PARADE.slice(0, 2)].map((plant) =>
        row(
          { width: STEP, height: 100, justifyContent: 'center', flexShrink: '0' },
          render(plant, { maxWidth: 74, maxHeight: 84 }),
        ),
      ),
    ),
    at(0, 0, { width: 46, height: 200, background: 'linear-gradient(90deg,#fff 20%,transparent)' }),
    at(154, 0, { width: 46, height: 200, background: 'linear-gradient(270deg,#fff 20%,transparent)' }),
    at(44, 44, { animation: 'nod 1s infinite ease-in-out' }, brackets(112, AZURE, 5, 0.2, 0.14)),
  ].join(''),
};

/**
 * The build films only what is listed here. The order decides which film starts first, not which
 * is finished first.
 */
export const scenes = [matching, welcome, hero, snap, guide, cure];
