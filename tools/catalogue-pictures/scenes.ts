import { type Drawing, gradient, lifted, place, random, SHARED_DEFS } from './draw';

export const SIZE = 900;

/** Wall, the shape behind the plant, and the table. */
export type Palette = [wall: string, wallBelow: string, shape: string, table: string];

export const palettes = {
  sand: ['#f6ead8', '#ecd7ba', '#fbf5ea', '#d9b48c'],
  blush: ['#fbe3dc', '#f3c5b9', '#fdf2ee', '#d99a85'],
  sage: ['#dfead9', '#bfd4b7', '#f1f6ed', '#9fb892'],
  sky: ['#dcebf5', '#b5d2e6', '#f1f8fc', '#8fb3cc'],
  lilac: ['#e9e2f5', '#cfc2e8', '#f6f2fc', '#ab9ac9'],
  sun: ['#fdf0c4', '#f9dc8b', '#fff9e4', '#e0b04e'],
  mint: ['#d6f0e6', '#a9dcc8', '#effaf5', '#7cbda4'],
  clay: ['#eccdb5', '#dba883', '#f7e6d8', '#b47b55'],
  ink: ['#33524b', '#213a37', '#4a7066', '#17302c'],
  night: ['#3d4468', '#282d4b', '#565f8d', '#1c2038'],
} satisfies Record<string, Palette>;
export type PaletteName = keyof typeof palettes;

/** Blurred shapes pale towards the edge of the canvas: this much around a picture is cut away. */
export const MARGIN = 24;

function frame(content: Drawing): string {
  const canvas = SIZE + 2 * MARGIN;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${canvas}" height="${canvas}" viewBox="0 0 900 900"><defs>${SHARED_DEFS}</defs>${content}</svg>`;
}

const SHAPES = [
  (fill: string) => `<circle cx="450" cy="400" r="318" fill="${fill}"/>`,
  (fill: string) => `<path d="M190 900V390a260 260 0 0 1 520 0V900Z" fill="${fill}"/>`,
  (fill: string) =>
    `<path d="M120 210C250 40 560 70 700 170S850 560 700 680 230 720 140 560 40 320 120 210Z" fill="${fill}"/>`,
  (fill: string) => `<rect x="150" y="110" width="600" height="560" rx="60" fill="${fill}"/>`,
];

/** A plant on a table before a plain wall, or hanging in front of it, with light from a window. */
export function room(
  plant: Drawing,
  palette: PaletteName,
  { shape = 0, hangs, size = 1, x = 450 }: { shape?: number; hangs?: number; size?: number; x?: number } = {},
): string {
  const ground = 800;
  const [wall, wallBelow, form, table] = palettes[palette];
  const [back, front] = [gradient([wall, wallBelow]), gradient([table, wallBelow])];
  return frame(`${back.defs}${front.defs}
    <rect width="900" height="900" fill="${back.fill}"/>
    <g opacity=".85">${SHAPES[shape % SHAPES.length]!(form)}</g>
    <g fill="#fff" opacity=".2" filter="url(#haze)"><path d="M-60 120L330 -80L560 900H130Z"/><path d="M420 -100L540 -130L820 900H700Z"/></g>
    <rect y="${ground - 70}" width="900" height="${970 - ground}" fill="${front.fill}"/>
    ${hangs ? '' : `<ellipse cx="${x + 26}" cy="${ground - 4}" rx="${205 * size}" ry="26" fill="#2a1c10" opacity=".3" filter="url(#haze)"/>`}
    ${place(plant, [x, hangs ?? ground], { size })}`);
}

/** Out of doors: sky, hills and blurred green, with the plant in the grass. */
export function garden(
  plant: Drawing,
  {
    sky = ['#bfe3f5', '#f3f8e6'],
    hills = ['#a8d08d', '#7db86a'],
    grass = ['#6cab55', '#3f7f3c'],
    size = 1,
    ground = 800,
    seed = 1,
    x = 450,
  } = {},
): string {
  const next = random(seed);
  const [air, far, near] = [gradient(sky), gradient(hills), gradient(grass)];
  const glints = Array.from({ length: 16 }, () => {
    const [cx, cy, r] = [next() * 900, 200 + next() * 420, 14 + next() * 44];
    return `<circle cx="${cx.toFixed()}" cy="${cy.toFixed()}" r="${r.toFixed()}"/>`;
  });
  const blades = Array.from({ length: 70 }, () => {
    const [from, lean, height] = [next() * 900, (next() - 0.5) * 36, 26 + next() * 54];
    const y = ground + 10 + next() * 90;
    return `<path d="M${from.toFixed()} ${y.toFixed()}q${(lean / 3).toFixed()} ${(-height / 2).toFixed()} ${lean.toFixed()} ${(-height).toFixed()}q${(-lean / 6).toFixed()} ${(height / 2).toFixed()} ${(8 - lean).toFixed()} ${height.toFixed()}z"/>`;
  });
  return frame(`${air.defs}${far.defs}${near.defs}
    <rect width="900" height="900" fill="${air.fill}"/>
    <circle cx="${seed % 2 ? 690 : 200}" cy="190" r="120" fill="#fff" opacity=".6" filter="url(#blur)"/>
    <g filter="url(#haze)"><path d="M-80 570Q220 ${430 + (seed % 5) * 14} 470 540T980 490V960H-80Z" fill="${far.fill}"/></g>
    <g fill="#fff" opacity=".16" filter="url(#haze)">${glints.join('')}</g>
    <path d="M0 ${ground - 50}Q300 ${ground - 100} 900 ${ground - 40}V900H0Z" fill="${near.fill}"/>
    <ellipse cx="${x + 20}" cy="${ground + 4}" rx="${190 * size}" ry="24" fill="#12300f" opacity=".35" filter="url(#haze)"/>
    ${place(plant, [x, ground], { size })}
    <g fill="${grass[0]}">${blades.join('')}</g>`);
}

/** Near enough to touch, before blurred greenery. */
export function closeUp(
  subject: Drawing,
  [light, dark]: [string, string],
  { size = 1, seed = 3, x = 450, y = 450 } = {},
): string {
  const next = random(seed);
  const ground = gradient([light, dark]);
  const lights = Array.from({ length: 13 }, () => {
    const [cx, cy, r] = [next() * 900, next() * 900, 40 + next() * 110];
    return `<circle cx="${cx.toFixed()}" cy="${cy.toFixed()}" r="${r.toFixed()}" opacity="${(0.08 + next() * 0.16).toFixed(2)}"/>`;
  });
  return frame(`${ground.defs}<rect width="900" height="900" fill="${ground.fill}"/>
    <g fill="#fff" filter="url(#haze)">${lights.join('')}</g>
    ${lifted(place(subject, [x, y], { size }), 12)}`);
}

/** Without a ground, for small tiles that bring their own. */
export const cutOut = (subject: Drawing) => frame(place(subject, [450, 450]));

/** A group of plants in the lower right corner: a title stands undisturbed over the rest. */
export function corner(plants: Drawing, palette: PaletteName): string {
  const [wall, wallBelow, form, table] = palettes[palette];
  const [back, front] = [gradient([wall, wallBelow]), gradient([table, wallBelow])];
  // Tiles are wider than high and show the middle: the table stands well above the lower edge.
  return frame(`${back.defs}${front.defs}
    <rect width="900" height="900" fill="${back.fill}"/>
    <circle cx="690" cy="450" r="300" fill="${form}" opacity=".8"/>
    <rect y="672" width="900" height="228" fill="${front.fill}"/>
    ${plants}`);
}

type PotKind = 'clay' | 'white' | 'bowl' | 'basket' | 'blue' | 'black' | 'yellow' | 'hanging';

const GLAZES: Record<PotKind, string[]> = {
  clay: ['#e39a6b', '#cf7c4d', '#a95a33'],
  white: ['#ffffff', '#eee9e2', '#c4bbb0'],
  bowl: ['#9db7c9', '#6f8fa6', '#4c6a80'],
  basket: ['#e7c690', '#d0a464', '#a87c42'],
  blue: ['#6f9fd0', '#3f72ab', '#274f80'],
  black: ['#5a5f66', '#383c42', '#202329'],
  yellow: ['#ffd76a', '#f2b632', '#c98915'],
  hanging: ['#f7efe6', '#e2d3c2', '#b9a48e'],
};

/** A pot whose soil lies at 0, -height; the plant is set on it. */
export function potted(plant: Drawing, kind: PotKind, { width = 250, height = 190 } = {}): Drawing {
  const [half, foot] = [width / 2, kind === 'bowl' ? width * 0.3 : width * 0.36];
  const glaze = gradient(GLAZES[kind], { across: true });
  const weave = Array.from({ length: 8 }, (_, row) => `M${-half} ${-height + 20 + row * 24}H${half}`).join(
    '',
  );
  const clip = `pot${width}${kind}${height}`;
  const body = `M${-half} ${-height + 14}C${-half} ${-height * 0.4} ${-foot - 6} -18 ${-foot} -8Q0 16 ${foot} -8C${foot + 6} -18 ${half} ${-height * 0.4} ${half} ${-height + 14}Z`;
  const rim =
    kind === 'clay'
      ? `<rect x="${-half - 12}" y="${-height - 14}" width="${width + 24}" height="46" rx="12" fill="${glaze.fill}"/><rect x="${-half}" y="${-height + 32}" width="${width}" height="10" fill="#5d2c12" opacity=".22"/>`
      : '';
  const strings =
    kind === 'hanging'
      ? `<path d="M${-half + 8} ${-height}L0 -900L${half - 8} ${-height}" stroke="#a58a6c" stroke-width="5" fill="none"/>`
      : '';
  return `${glaze.defs}<defs><clipPath id="${clip}"><path d="${body}"/></clipPath></defs>${strings}
    <ellipse cy="${-height}" rx="${half}" ry="20" fill="#4a3222"/>
    <path d="${body}" fill="${glaze.fill}"/>
    <g clip-path="url(#${clip})"><path d="M${-half + 22} ${-height}Q${-half + 18} -60 ${-foot + 18} 0h22Q${-half + 50} -70 ${-half + 56} ${-height}Z" fill="#fff" opacity=".25"/>
    ${kind === 'basket' ? `<path d="${weave}" stroke="#8a6330" stroke-width="5" stroke-dasharray="18 8" opacity=".5"/>` : ''}</g>${rim}
    ${place(plant, [0, -height + (kind === 'clay' ? -10 : 2)])}`;
}
