import {
  at,
  badge,
  box,
  brackets,
  card,
  emoji,
  icon,
  line,
  mark,
  phone,
  photo,
  render,
  row,
  SHADOW,
  standing,
  text,
  thumbnail,
} from './kit';

export interface Picture {
  /** Below assets/; the ending decides the format. */
  file: string;
  /** In layout units of the screen that shows it. */
  width: number;
  height: number;
  /** Pixels to one layout unit. */
  scale?: number;
  quality?: number;
  html: string;
}

const GREEN = '#17B26A';
const FOREST = '#0B3B29';
const MINT = '#E3F6EA';
const SAND = '#F6EFE2';
const SKY = '#E4F1FD';
const AZURE = '#007AFF';
const SUN = '#F5B50A';

/** A soft round light behind what matters. */
const glow = (left: number, top: number, size: number, colour: string) =>
  at(left, top, {
    width: size,
    height: size,
    borderRadius: size,
    background: `radial-gradient(closest-side, ${colour}, transparent)`,
  });

const full = (...children: string[]) => at(0, 0, { width: '100%', height: '100%' }, ...children);
/** Shadows and glows that reach the edge end there softly, whatever the screen's ground. */
const softEdged = (...children: string[]) =>
  at(
    0,
    0,
    {
      width: '100%',
      height: '100%',
      maskImage: 'linear-gradient(transparent, #000 2%, #000 97%, transparent)',
    },
    ...children,
  );

const tint = (background: string) => full(box({ width: '100%', height: '100%', background }));

const bars = (...widths: number[]) =>
  box(
    { display: 'flex', flexDirection: 'column', gap: 7 },
    ...widths.map((width, index) => line(width, index ? '#E8EEE9' : '#CBD8CF', index ? 7 : 8)),
  );

const check = (size = 24, ground = GREEN) =>
  row(
    {
      width: size,
      height: size,
      borderRadius: size,
      background: ground,
      justifyContent: 'center',
      flexShrink: '0',
    },
    icon('check-bold', size * 0.58, '#fff'),
  );

const stars = (size: number, gap = 3) =>
  row({ gap }, ...Array.from({ length: 5 }, () => icon('star-fill', size, SUN)));

/** Three steps of a measure, `level` of them full. */
const level = (colour: string, of: number) =>
  row({ gap: 4 }, ...[1, 2, 3].map((step) => line(12, step <= of ? colour : '#E3EAE5', 5)));

const careChip = (name: string, colour: string, ground: string, of: number) =>
  box(
    {
      flex: 1,
      background: '#fff',
      borderRadius: 16,
      padding: '11px 10px',
      boxShadow: '0 1px 6px rgba(16,50,32,.07)',
    },
    badge(name, colour, ground, 30),
    box({ height: 9 }),
    level(colour, of),
  );

const camera = (scene: string) =>
  [
    full(photo(scene)),
    at(0, 0, { width: '100%', height: 90, background: 'linear-gradient(rgba(0,0,0,.28),transparent)' }),
    at(20, 96, {}, brackets(196, '#fff', 4)),
    at(
      0,
      'calc(100% - 118px)',
      { width: '100%', height: 118, background: '#fff', borderRadius: '24px 24px 0 0' },
      row(
        { justifyContent: 'space-between', padding: '26px 26px 0' },
        thumbnail('daisies', 36, MINT, 10),
        box({
          width: 62,
          height: 62,
          borderRadius: 62,
          background: AZURE,
          border: '5px solid #fff',
          boxShadow: `0 0 0 3px ${AZURE}`,
        }),
        row(
          { width: 36, height: 36, borderRadius: 36, background: '#EEF2EF', justifyContent: 'center' },
          icon('lightning-fill', 18, '#3D4A43'),
        ),
      ),
    ),
  ].join('');

const task = (
  plant: string,
  ground: string,
  name: string,
  colour: string,
  tone: string,
  done: boolean,
  top: number,
  width: number,
) =>
  row(
    {
      position: 'absolute',
      left: 14,
      top,
      width,
      background: '#fff',
      borderRadius: 18,
      padding: 10,
      gap: 11,
      boxShadow: '0 1px 8px rgba(16,50,32,.08)',
    },
    thumbnail(plant, 46, ground, 13),
    box({ flex: 1 }, bars(62, 42)),
    badge(name, colour, tone, 30),
    done
      ? check(24)
      : box({ width: 24, height: 24, borderRadius: 24, border: '2px solid #D4DDD6', flexShrink: '0' }),
  );

/** Half a wreath, open to the right. */
const laurel = (height: number, colours: [string, string], id: string) => {
  const leaves = Array.from({ length: 7 }, (_, index) => {
    const turn = 114 + index * 20;
    const angle = (turn * Math.PI) / 180;
    const place = `translate(${62 + 42 * Math.cos(angle)} ${50 + 42 * Math.sin(angle)})`;
    const size = 0.64 + 0.26 * Math.sin((index / 6) * Math.PI);
    return [50, 146].map(
      (lean) =>
        `<path d="M0 0C5 -7 16 -7 24 0C16 7 5 7 0 0Z" transform="${place} rotate(${turn + lean}) scale(${size})"/>`,
    );
  });
  return `<svg width="${height * 0.625}" height="${height}" viewBox="0 0 62.5 100" style="flex-shrink:0"><defs>
    <linearGradient id="${id}" x1="0" y1="0" x2="0.4" y2="1"><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient>
    <mask id="${id}-wreath" fill="#fff">${leaves.flat().join('')}</mask></defs>
    <rect width="62.5" height="100" fill="url(#${id})" mask="url(#${id}-wreath)"/></svg>`;
};

/** Blurred grounds need few pixels, but coarse compression draws squares into their dark tones. */
const blurred = { scale: 1, quality: 95 };

/** Out-of-focus leaves beneath white writing. */
const darkGround = (scene: string, blur: number, shade: string, position = '50% 50%') =>
  full(
    photo(scene, {
      filter: `blur(${blur}px) saturate(.85)`,
      transform: 'scale(1.08)',
      objectPosition: position,
    }),
  ) + tint(shade);

const onboarding: Picture[] = [
  {
    file: 'images/onboarding.webp',
    width: 393,
    height: 540,
    scale: 3,
    html: softEdged(
      glow(-30, 40, 450, '#C9F2D9'),
      standing('monstera', -98, 20, 300),
      standing('rubber', 256, 16, 176),
      phone(72, 12, 250, 504, camera('room-monstera')),
      card(
        { left: 34, top: 322, width: 325, padding: 13 },
        box(
          { width: 58, height: 58, borderRadius: 15, overflow: 'hidden' },
          photo('room-monstera', { objectPosition: '50% 46%', transform: 'scale(1.5)' }),
        ),
        box(
          { flex: 1 },
          text('Monstera deliciosa', 17, 700),
          text('Araceae', 14, 500, '#6D7D73', { marginTop: 3 }),
        ),
        check(30),
      ),
    ),
  },
  {
    file: 'images/onboarding-2.webp',
    width: 393,
    height: 540,
    scale: 3,
    html: softEdged(
      glow(-30, 40, 450, '#F8E7C8'),
      standing('snake', 2, 18, 112),
      phone(
        72,
        12,
        250,
        504,
        full(box({ width: '100%', height: '100%', background: '#F4F7F5' })),
        at(
          0,
          0,
          { width: '100%', height: 226, background: 'linear-gradient(#CFEBD9,#EAF7EF)' },
          render('rubber', { position: 'absolute', left: 70, top: 36, height: 168 }),
        ),
        at(
          0,
          206,
          { width: '100%', height: 400, background: '#F4F7F5', borderRadius: '22px 22px 0 0', padding: 16 },
          text('Ficus elastica', 19, 700),
          text('Moraceae', 13, 500, '#6D7D73', { margin: '2px 0 13px' }),
          row(
            { gap: 8 },
            careChip('drop-fill', AZURE, SKY, 2),
            careChip('sun-fill', SUN, '#FEF5D6', 3),
            careChip('thermometer-simple-fill', '#F0643C', '#FFE9E2', 1),
          ),
          box({ height: 12 }),
          ...[
            [172, 120, 150],
            [140, 160],
          ].map((widths) =>
            box(
              {
                background: '#fff',
                borderRadius: 16,
                padding: 14,
                marginBottom: 10,
                boxShadow: '0 1px 6px rgba(16,50,32,.06)',
              },
              bars(...widths),
            ),
          ),
        ),
      ),
      card(
        { left: 14, top: 150, padding: '11px 15px 11px 11px' },
        badge('drop-fill', '#fff', AZURE, 40),
        box({}, text('7 d', 17, 700), level(AZURE, 2)),
      ),
      card(
        { right: 12, top: 246, padding: '11px 15px 11px 11px' },
        badge('sun-fill', '#fff', SUN, 40),
        box({}, text('6 h', 17, 700), level(SUN, 3)),
      ),
      card(
        { left: 206, top: 436, padding: '11px 15px 11px 11px' },
        badge('thermometer-simple-fill', '#fff', '#F0643C', 40),
        text('18–24°', 17, 700),
      ),
    ),
  },
  {
    file: 'images/onboarding-3.webp',
    width: 393,
    height: 540,
    scale: 3,
    html: softEdged(
      glow(-30, 40, 450, '#CFE6FC'),
      standing('daisies', 262, 18, 146),
      phone(
        72,
        12,
        250,
        504,
        full(box({ width: '100%', height: '100%', background: '#F4F7F5' })),
        at(16, 50, {}, line(96, '#A9BAAF', 11)),
        at(
          12,
          82,
          { width: 212, display: 'flex', justifyContent: 'space-between' },
          ...[12, 13, 14, 15, 16, 17].map((day) =>
            box(
              {
                width: 31,
                height: 50,
                borderRadius: 12,
                background: day === 14 ? AZURE : '#fff',
                textAlign: 'center',
                paddingTop: 10,
              },
              text(`${day}`, 14, 700, day === 14 ? '#fff' : '#33443A'),
              box({
                width: 5,
                height: 5,
                borderRadius: 5,
                margin: '5px auto',
                background: day === 14 ? '#fff' : day % 2 ? '#BFE6CE' : 'transparent',
              }),
            ),
          ),
        ),
        task('monstera', MINT, 'drop-fill', AZURE, SKY, true, 234, 208),
        task('succulent', SAND, 'drop-fill', AZURE, SKY, false, 310, 208),
        task('rubber', MINT, 'scissors-fill', '#9659F5', '#EFE9FE', false, 386, 208),
      ),
      card(
        { left: 26, top: 150, width: 341, padding: 13 },
        thumbnail('monstera', 52, MINT),
        box({ flex: 1 }, bars(150, 104)),
        badge('drop-fill', '#fff', AZURE, 40),
      ),
      at(
        346,
        138,
        {
          width: 30,
          height: 30,
          borderRadius: 30,
          background: '#F04438',
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
          border: '3px solid #fff',
        },
        icon('bell-fill', 14, '#fff'),
      ),
    ),
  },
  {
    file: 'images/get-started.webp',
    width: 393,
    height: 500,
    scale: 3,
    // The first picture that anybody waits for.
    quality: 62,
    html: [
      full(
        photo('shelf', {
          objectPosition: '50% 68%',
          maskImage: 'linear-gradient(transparent, #000 22%, #000 84%, transparent)',
        }),
      ),
      card(
        { left: 28, top: 366, padding: '11px 16px 11px 11px' },
        check(34),
        text('Monstera deliciosa', 16, 700),
      ),
    ].join(''),
  },
  {
    file: 'images/hard-rate.webp',
    width: 393,
    height: 460,
    scale: 3,
    html: [
      glow(-4, 40, 400, '#FCEBC0'),
      standing('daisies', 110, 72, 176),
      standing('tulips', 16, 52, 128),
      standing('succulent', 260, 44, 118),
      card(
        { left: 52, top: 28, width: 289, height: 84, justifyContent: 'center', borderRadius: 28 },
        stars(42, 8),
      ),
      at(186, 104, {
        width: 22,
        height: 22,
        background: '#fff',
        transform: 'rotate(45deg)',
        borderRadius: 4,
      }),
    ].join(''),
  },
  {
    file: 'images/weed-onboarding/weed-onboarding-step-1.webp',
    width: 393,
    height: 540,
    scale: 3,
    html: at(
      20,
      10,
      { width: 353, height: 520, borderRadius: 30, overflow: 'hidden' },
      full(photo('garden', { objectPosition: '40% 50%' })),
      at('50%', 0, {
        width: 3,
        marginLeft: -1.5,
        height: '100%',
        background: '#fff',
        boxShadow: '0 0 14px rgba(0,0,0,.35)',
      }),
      at(
        '50%',
        '50%',
        {
          width: 58,
          height: 58,
          margin: '-29px 0 0 -29px',
          borderRadius: 58,
          background: '#fff',
          boxShadow: SHADOW,
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
        },
        icon('caret-left-fill', 20, '#8B9A90'),
        icon('caret-right-fill', 20, GREEN),
      ),
      at(
        16,
        16,
        {},
        row(
          {
            width: 42,
            height: 42,
            borderRadius: 42,
            background: 'rgba(255,255,255,.92)',
            justifyContent: 'center',
          },
          icon('drop-slash-fill', 23, '#C98B05'),
        ),
      ),
      at(295, 16, {}, check(42)),
    ),
  },
  {
    file: 'images/onboarding-step-bg.webp',
    width: 393,
    height: 852,
    quality: 74,
    html:
      full(photo('foliage')) +
      tint(
        'radial-gradient(110% 60% at 50% 46%, rgba(4,32,20,.52), rgba(4,32,20,.16)), linear-gradient(rgba(3,26,16,.25), transparent 30%, transparent 62%, rgba(3,26,16,.75))',
      ),
  },
  {
    file: 'images/get-started-v4-hero.webp',
    width: 393,
    height: 559,
    scale: 3,
    quality: 82,
    html:
      full(photo('shelf')) +
      at(0, 429, {
        width: '100%',
        height: 130,
        background: 'linear-gradient(rgba(248,248,248,0), rgba(248,248,248,.88) 62%, #F8F8F8)',
      }),
  },
  {
    file: 'images/get-started-v4-rating.webp',
    width: 175,
    height: 70,
    scale: 3,
    quality: 90,
    html: row(
      { width: '100%', height: '100%', justifyContent: 'space-between' },
      laurel(66, ['#3BCC84', '#0B9055'], 'a'),
      stars(17, 1),
      box({ transform: 'scaleX(-1)' }, laurel(66, ['#3BCC84', '#0B9055'], 'b')),
    ),
  },
  {
    file: 'images/blue_leaf.webp',
    width: 50,
    height: 80,
    scale: 4,
    quality: 90,
    html: laurel(80, ['#5DB5FD', '#007AFF'], 'c'),
  },
  {
    file: 'images/onboarding-notification-dialog.webp',
    width: 393,
    height: 312,
    scale: 3,
    html: [
      glow(26, -10, 340, '#D3F1DF'),
      standing('monstera', -26, 36, 176),
      standing('tulips', 276, 30, 110),
      card({ left: 66, top: 14, width: 261, height: 68, opacity: 0.6, transform: 'scale(.9)' }),
      card(
        { left: 42, top: 30, width: 309, padding: 14, borderRadius: 24 },
        row(
          { width: 50, height: 50, borderRadius: 14, background: '#F1FAF4', justifyContent: 'center' },
          mark(34),
        ),
        box({ flex: 1 }, bars(148, 98)),
        thumbnail('monstera', 46, MINT),
      ),
      card(
        { left: 42, top: 122, width: 309, padding: 14, borderRadius: 24 },
        badge('drop-fill', '#fff', AZURE, 50),
        box({ flex: 1 }, bars(120, 150)),
        check(28),
      ),
      at(
        168,
        206,
        {
          width: 58,
          height: 58,
          borderRadius: 58,
          background: SUN,
          boxShadow: SHADOW,
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
          border: '4px solid #fff',
        },
        icon('bell-ringing-fill', 28, '#fff'),
      ),
    ].join(''),
  },
];

const framed = (file: string, scene: string, size: number, good: boolean, style: Record<string, string>) => ({
  file: `images/identification/${file}.webp`,
  width: size,
  height: size,
  scale: 3,
  quality: 82,
  html: [
    at(
      0,
      0,
      {
        width: size,
        height: size - size * 0.07,
        borderRadius: size * 0.13,
        overflow: 'hidden',
        border: `${size * 0.018}px solid #fff`,
      },
      photo(scene, style),
    ),
    at(
      size * 0.5 - size * 0.1,
      size * 0.8,
      {
        width: size * 0.2,
        height: size * 0.2,
        borderRadius: size,
        background: good ? GREEN : '#F04438',
        border: `${size * 0.018}px solid #fff`,
        display: 'flex',
        alignItems: 'center',
        justifyContent: 'center',
      },
      icon(good ? 'check-bold' : 'x-bold', size * 0.1, '#fff'),
    ),
  ].join(''),
});

const identification: Picture[] = [
  {
    file: 'images/identification/tips-background.webp',
    width: 393,
    height: 852,
    ...blurred,
    html: darkGround(
      'foliage',
      5,
      'linear-gradient(rgba(4,30,20,.62), rgba(4,30,20,.5) 50%, rgba(4,30,20,.8))',
    ),
  },
  framed('tips-checked', 'room-monstera', 200, true, { objectPosition: '50% 55%' }),
  framed('tips-unchecked-1', 'room-monstera', 96, false, {
    transform: 'scale(4.2) translate(-7%, -2%)',
    filter: 'blur(.35px)',
  }),
  framed('tips-unchecked-2', 'room-far', 96, false, {}),
  framed('tips-unchecked-3', 'shelf', 96, false, { objectPosition: '50% 74%' }),
];

const screens: Picture[] = [
  {
    file: 'images/notifications.webp',
    width: 393,
    height: 410,
    scale: 3,
    html: [
      tint('linear-gradient(#DDF3E5, #F6F6F6)'),
      glow(46, 30, 300, 'rgba(255,255,255,.95)'),
      standing('rubber', 250, 62, 142),
      standing('monstera', -38, 58, 226),
      standing('succulent', 154, 36, 104),
      card(
        { left: 40, top: 96, width: 313, padding: 14, borderRadius: 24 },
        badge('drop-fill', '#fff', AZURE, 50),
        box({ flex: 1 }, bars(150, 110)),
        thumbnail('rubber', 46, MINT),
      ),
      at(
        326,
        78,
        {
          width: 40,
          height: 40,
          borderRadius: 40,
          background: '#F04438',
          border: '4px solid #fff',
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
        },
        icon('bell-ringing-fill', 19, '#fff'),
      ),
      at(0, 330, { width: '100%', height: 80, background: 'linear-gradient(rgba(246,246,246,0), #F6F6F6)' }),
    ].join(''),
  },
  {
    file: 'images/camera-tab.webp',
    width: 120,
    height: 18,
    scale: 4,
    quality: 100,
    html: '<svg width="120" height="18"><path d="M0 18C22 18 27 0 60 0S98 18 120 18Z" fill="#F1F1F1"/></svg>',
  },
  {
    file: 'images/example-plant.webp',
    width: 353,
    height: 470,
    scale: 3,
    quality: 82,
    html: full(photo('room-monstera')),
  },
  {
    file: 'images/tutorial-gallery.webp',
    width: 48,
    height: 48,
    scale: 4,
    quality: 88,
    html: box(
      {
        width: 48,
        height: 48,
        borderRadius: 13,
        overflow: 'hidden',
        border: '2px solid #fff',
        background: '#fff',
      },
      photo('room-snake', { borderRadius: '11px' }),
    ),
  },
  {
    file: 'images/camera-scan-lines.webp',
    width: 340,
    height: 340,
    scale: 3,
    quality: 100,
    html: at(
      4,
      4,
      { filter: 'drop-shadow(0 1px 3px rgba(0,0,0,.3))' },
      brackets(332, '#fff', 5, 0.15, 0.075),
    ),
  },
  {
    file: 'images/nfc-icon.webp',
    width: 48,
    height: 48,
    scale: 4,
    quality: 90,
    html: icon('contactless-payment-fill', 48, AZURE),
  },
  {
    file: 'images/process-background.webp',
    width: 393,
    height: 852,
    ...blurred,
    html: darkGround(
      'foliage',
      9,
      'radial-gradient(90% 42% at 50% 30%, rgba(35,130,84,.34), transparent), linear-gradient(rgba(4,30,20,.5), rgba(4,30,20,.74))',
    ),
  },
  {
    file: 'images/camera-permission-background.webp',
    width: 393,
    height: 720,
    ...blurred,
    html: darkGround('room-monstera', 13, 'linear-gradient(rgba(6,22,16,.62), rgba(6,22,16,.78))'),
  },
  {
    file: 'images/care-tools-top-background.webp',
    width: 353,
    height: 150,
    scale: 3,
    quality: 84,
    html: [
      tint(`linear-gradient(105deg, ${FOREST} 30%, #1C7A50 78%, #3BA873)`),
      glow(176, -70, 260, 'rgba(190,245,200,.42)'),
      // Whatever the language, the title keeps the calm two thirds to itself.
      render('monstera', { position: 'absolute', right: -74, top: 4, width: 190 }),
      tint('linear-gradient(90deg, rgba(8,48,33,.5) 24%, transparent 60%)'),
    ].join(''),
  },
  {
    file: 'images/ask-botanist-banner.webp',
    width: 353,
    height: 110,
    scale: 3,
    quality: 84,
    html: [
      tint('linear-gradient(105deg, #0D3E5E 26%, #1C7480 72%, #3FA58E)'),
      glow(190, -60, 230, 'rgba(205,250,225,.28)'),
      render('rubber', { position: 'absolute', right: -24, top: -4, width: 86 }),
      at(
        240,
        12,
        { padding: '9px 11px', borderRadius: '14px 14px 4px 14px', background: '#fff', boxShadow: SHADOW },
        row({ gap: 5 }, ...['#7FCBB4', '#53AE96', '#39937C'].map((dot) => line(7, dot, 7))),
      ),
    ].join(''),
  },
  {
    file: 'images/empty-group-thumbnail.webp',
    width: 100,
    height: 100,
    scale: 3,
    quality: 84,
    html:
      tint('linear-gradient(160deg, #EAF6EE, #D2EBDB)') +
      glow(10, 6, 80, 'rgba(255,255,255,.9)') +
      render('sprout', {
        position: 'absolute',
        left: 24,
        top: 17,
        width: 52,
        height: 68,
        objectFit: 'contain',
      }),
  },
  {
    file: 'images/empty-garden-banner.webp',
    width: 353,
    height: 160,
    scale: 3,
    quality: 84,
    html:
      [
        [55, 137, 96],
        [179, 145, 122],
        [302, 137, 96],
      ]
        .map(([middle = 0, ground = 0, wide = 0]) =>
          at(middle - wide / 2, ground - 5, {
            width: wide,
            height: 12,
            background: 'radial-gradient(closest-side, rgba(14,44,28,.42), transparent)',
          }),
        )
        .join('') +
      render('waiting', {
        position: 'absolute',
        left: 15,
        top: 4,
        width: 323,
        height: 150,
        objectFit: 'contain',
      }),
  },
  {
    file: 'images/ai-botanist-avatar.webp',
    width: 64,
    height: 64,
    scale: 4,
    quality: 88,
    html: box(
      {
        position: 'relative',
        width: 64,
        height: 64,
        borderRadius: 64,
        overflow: 'hidden',
        background: 'linear-gradient(150deg, #C8F5D8, #37B98B 65%, #0E7F86)',
      },
      render('sprout', {
        position: 'absolute',
        left: 13,
        top: 13,
        width: 38,
        height: 48,
        objectFit: 'contain',
      }),
      icon('sparkle-fill', 15, '#fff', { position: 'absolute', left: 42, top: 9 }),
    ),
  },
  {
    file: 'images/ios-photos.webp',
    width: 34,
    height: 34,
    scale: 5,
    quality: 90,
    html: row(
      { width: 34, height: 34, borderRadius: 34, background: '#F8F8F8', justifyContent: 'center' },
      icon('images-fill', 20, '#141414'),
    ),
  },
  {
    file: 'images/vacation-welcome.webp',
    width: 263,
    height: 263,
    scale: 3,
    quality: 84,
    html: [
      at(4, 4, {
        width: 255,
        height: 255,
        borderRadius: 255,
        background: 'linear-gradient(#BEE2FF, #EFF8FF 72%)',
      }),
      at(38, 56, {
        width: 66,
        height: 22,
        borderRadius: 22,
        background: '#fff',
        boxShadow: '22px -10px 0 2px #fff, 40px 0 0 #fff',
      }),
      at(
        4,
        4,
        { width: 255, height: 255, borderRadius: 255, overflow: 'hidden' },
        at(0, 206, { width: 255, height: 60, background: '#F3E3C6' }),
      ),
      standing('monstera', 2, 46, 156),
      emoji('1f9f3', { position: 'absolute', left: 134, top: 116, width: 116 }),
      emoji('2708-fe0f', { position: 'absolute', left: 160, top: 26, width: 74 }),
    ].join(''),
  },
  {
    file: 'images/app-logo.webp',
    width: 170,
    height: 170,
    scale: 3,
    quality: 90,
    html: at(10, 14, {}, mark(150)),
  },
  ...(
    [
      ['app-store', 'device-mobile-fill', 'App Store'],
      ['play-store', 'play-fill', 'Play Store'],
    ] as const
  ).map(([file, glyph, name]) => ({
    file: `images/${file}-download.webp`,
    width: 160,
    height: 48,
    scale: 3,
    quality: 90,
    html: row(
      { width: 160, height: 48, borderRadius: 14, background: '#10241A', gap: 10, justifyContent: 'center' },
      icon(glyph, 24, '#82EB53'),
      text(name, 17, 600, '#fff'),
    ),
  })),
  {
    file: 'images/weekly-quiz-background.webp',
    width: 393,
    height: 760,
    quality: 94,
    html: [
      tint('linear-gradient(#F4FBF6, #CFEEDB 48%, #7CC79B)'),
      glow(-20, 170, 430, 'rgba(255,255,255,.85)'),
      standing('rubber', 206, 196, 188),
      standing('monstera', -44, 192, 296),
      standing('snake', 178, 158, 84),
      standing('daisies', 22, 138, 112),
      standing('succulent', 272, 134, 102),
      at(0, 590, {
        width: '100%',
        height: 170,
        background: 'linear-gradient(rgba(94,178,130,0), rgba(74,158,110,.9))',
      }),
    ].join(''),
  },
  {
    file: 'images/weekly-quiz-unavailable-background.webp',
    width: 393,
    height: 760,
    quality: 94,
    html: [
      tint('linear-gradient(#F5F8FC, #DCE8F5 50%, #A9C3DE)'),
      glow(-20, 190, 430, 'rgba(255,255,255,.85)'),
      standing('snake', 52, 186, 116),
      standing('tulips', 214, 180, 142),
      standing('succulent', 146, 138, 110),
      at(0, 600, {
        width: '100%',
        height: 160,
        background: 'linear-gradient(rgba(150,180,210,0), rgba(140,172,204,.85))',
      }),
    ].join(''),
  },
  {
    file: 'images/weekly-quiz-section-banner.webp',
    width: 116,
    height: 116,
    scale: 3,
    quality: 84,
    html: [
      tint('linear-gradient(150deg, #DFF5E7, #8ED1AC)'),
      render('daisies', { position: 'absolute', left: 20, top: 16, width: 76 }),
      at(
        72,
        10,
        {
          width: 34,
          height: 34,
          borderRadius: '17px 17px 17px 5px',
          background: '#fff',
          boxShadow: SHADOW,
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'center',
        },
        icon('question-mark-bold', 19, GREEN),
      ),
    ].join(''),
  },
  {
    file: 'images/no-result-background.webp',
    width: 393,
    height: 852,
    ...blurred,
    html: darkGround(
      'foliage',
      9,
      'linear-gradient(rgba(8,24,18,.68), rgba(8,24,18,.62) 45%, rgba(8,24,18,.86))',
      '30% 20%',
    ),
  },
  {
    file: 'images/clipboard-welcome.webp',
    width: 150,
    height: 150,
    scale: 3,
    quality: 84,
    html: [
      at(6, 6, {
        width: 138,
        height: 138,
        borderRadius: 138,
        background: 'linear-gradient(#E4F7EB, #C8EDD6)',
      }),
      at(
        44,
        22,
        {
          width: 72,
          height: 96,
          borderRadius: 14,
          background: '#fff',
          boxShadow: SHADOW,
          padding: '22px 12px',
        },
        bars(44, 34, 44, 24),
      ),
      at(64, 14, { width: 32, height: 16, borderRadius: 8, background: AZURE }),
      standing('succulent', 12, 12, 62),
      at(98, 92, {}, check(32)),
    ].join(''),
  },
  {
    file: 'images/gift-card.webp',
    width: 353,
    height: 334,
    scale: 3,
    quality: 84,
    html: [
      glow(6, 0, 340, '#D7F3E2'),
      standing('tulips', 4, 66, 118),
      standing('monstera', 176, 74, 174),
      at(
        56,
        92,
        {
          width: 240,
          height: 150,
          borderRadius: 22,
          background: 'linear-gradient(135deg, #3BCC84, #0B7A58)',
          boxShadow: SHADOW,
          transform: 'rotate(-6deg)',
          overflow: 'hidden',
        },
        at(150, -60, { width: 180, height: 180, borderRadius: 180, background: 'rgba(255,255,255,.12)' }),
        at(42, 0, { width: 18, height: '100%', background: 'rgba(255,255,255,.9)' }),
        at(0, 54, { width: '100%', height: 18, background: 'rgba(255,255,255,.9)' }),
        at(170, 88, {}, mark(48, {}, ['#fff', '#E3F9EC', '#fff', '#D5F4E2'])),
      ),
      emoji('1f380', { position: 'absolute', left: 60, top: 106, width: 86, transform: 'rotate(-6deg)' }),
    ].join(''),
  },
];

export const pictures: Picture[] = [...onboarding, ...identification, ...screens];
