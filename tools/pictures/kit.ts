import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

const ROOT = resolve(__dirname, '../..');

/** What a page calls one of the project's files. */
export const fileAddress = (path: string) => pathToFileURL(resolve(ROOT, path)).href;

type Style = Record<string, string | number>;

/** Inline style; plain numbers are layout units. */
export const css = (style: Style) =>
  Object.entries(style)
    .map(([key, value]) => {
      const name = key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
      const plain = /^(opacity|flex|z-index|font-weight|line-height|aspect-ratio)$/.test(name);
      return `${name}:${typeof value === 'number' && !plain ? `${value}px` : value}`;
    })
    .join(';');

export const box = (style: Style, ...children: string[]) =>
  `<div style="${css(style)}">${children.join('')}</div>`;

/** A box at its own place in the picture. */
export const at = (left: number | string, top: number | string, style: Style, ...children: string[]) =>
  box({ position: 'absolute', left, top, ...style }, ...children);

export const row = (style: Style, ...children: string[]) =>
  box({ display: 'flex', alignItems: 'center', ...style }, ...children);

/** A rendered plant or scene; with a width alone it keeps its proportions. */
export const render = (name: string, style: Style) =>
  `<img src="${fileAddress(`tools/plants/renders/${name}.webp`)}" style="${css(style)}">`;

/** Where each pot stands in its render: the middle and the width, as shares of the picture's width. */
const POTS: Record<string, [number, number]> = {
  monstera: [0.5, 0.26],
  rubber: [0.5, 0.5],
  snake: [0.5, 0.86],
  succulent: [0.5, 0.66],
  daisies: [0.52, 0.58],
  tulips: [0.52, 0.58],
  sprout: [0.5, 0.64],
};

/** A plant on the ground: `bottom` is the ground's height in the picture. */
export const standing = (name: string, left: number, bottom: number, width: number) => {
  const [middle, share] = POTS[name] ?? [0.5, 0.6];
  const shadow = width * share * 1.5;
  return (
    at(left + width * middle - shadow / 2, `calc(100% - ${bottom + shadow * 0.075}px)`, {
      width: shadow,
      height: shadow * 0.15,
      background: 'radial-gradient(closest-side, rgba(14,44,28,.42), rgba(14,44,28,.16) 55%, transparent)',
    }) + render(name, { position: 'absolute', left, bottom, width })
  );
};

/** A scene that fills its box. */
export const photo = (name: string, style: Style = {}) =>
  render(name, { width: '100%', height: '100%', objectFit: 'cover', display: 'block', ...style });

export const emoji = (code: string, style: Style) =>
  `<img src="${fileAddress(`node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`)}" style="${css(style)}">`;

export const icon = (name: string, size: number, color: string, style: Style = {}) => {
  const weight = name.match(/-(bold|fill|regular|duotone)$/)?.[1] ?? 'regular';
  const file = weight === 'regular' ? `${name.replace('-regular', '')}` : name;
  const svg = readFileSync(`${ROOT}/node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`, 'utf8');
  return `<span style="${css({ display: 'inline-flex', width: size, height: size, color, flexShrink: '0', ...style })}">${svg}</span>`;
};

/** The application's mark, as its icon component draws it; `gap` keeps one-coloured leaves apart. */
export const mark = (
  size: number,
  style: Style = {},
  colours = ['#82EB53', '#4BCD9D', '#77DA4B', '#1EAA42'],
  gap = 0,
) => {
  const id = `mark${Math.random().toString(36).slice(2)}`;
  const upper = 'M50 84C30 34 72 2 138 4C142 62 108 106 50 84Z';
  const fill = (name: string, place: string, from = '', to = '') =>
    `<linearGradient id="${id}${name}" ${place} gradientUnits="userSpaceOnUse"><stop stop-color="${from}"/><stop offset=".6" stop-color="${to}"/></linearGradient>`;
  return `<svg width="${size}" height="${size}" viewBox="-2 -6 144 142" style="${css(style)}"><defs>
    ${fill('u', 'x1="138" y1="4" x2="50" y2="92"', colours[0], colours[1])}${fill('l', 'x1="4" y1="50" x2="72" y2="126"', colours[2], colours[3])}
    <mask id="${id}m"><rect x="-9" y="-9" width="160" height="160" fill="#fff"/><path d="${upper}" fill="#000" stroke="#000" stroke-width="${gap}"/></mask></defs>
    <path d="M4 50C42 46 70 68 72 126C30 130 0 98 4 50Z" fill="url(#${id}l)" ${gap ? `mask="url(#${id}m)"` : ''}/>
    <path d="${upper}" fill="url(#${id}u)"/></svg>`;
};

/** Words that no translation needs: botanical names, numbers. */
export const text = (content: string, size: number, weight: number, color = '#10241A', style: Style = {}) =>
  box(
    { fontSize: size, fontWeight: weight, color, lineHeight: 1.25, whiteSpace: 'nowrap', ...style },
    content,
  );

/** A line of writing that says nothing in particular. */
export const line = (width: number | string, color = '#E3EAE5', height = 7) =>
  box({ width, height, borderRadius: height, background: color });

export const SHADOW = '0 1px 2px rgba(16,50,32,.06), 0 14px 34px rgba(16,50,32,.16)';

export const card = (style: Style, ...children: string[]) =>
  row(
    {
      position: 'absolute',
      background: '#fff',
      borderRadius: 20,
      padding: 12,
      gap: 12,
      boxShadow: SHADOW,
      ...style,
    },
    ...children,
  );

export const badge = (name: string, color: string, ground: string, size = 40) =>
  row(
    {
      width: size,
      height: size,
      borderRadius: size * 0.32,
      background: ground,
      justifyContent: 'center',
      flexShrink: '0',
    },
    icon(name, size * 0.56, color),
  );

/** A small square photo of a plant on a soft ground. */
export const thumbnail = (name: string, size: number, ground: string, radius = size * 0.28, grow = 1.05) =>
  box(
    {
      width: size,
      height: size,
      borderRadius: radius,
      background: ground,
      overflow: 'hidden',
      flexShrink: '0',
      display: 'flex',
      justifyContent: 'center',
      alignItems: 'center',
    },
    render(name, { width: size * grow, height: size * grow * 0.94, objectFit: 'contain' }),
  );

export const phone = (left: number, top: number, width: number, height: number, ...screen: string[]) =>
  at(
    left,
    top,
    {
      width,
      height,
      borderRadius: 46,
      padding: 7,
      background: 'linear-gradient(145deg,#3d4a44,#101814 30%,#1c2722 70%,#46544d)',
      boxShadow: '0 30px 60px rgba(16,50,32,.28), 0 4px 10px rgba(16,50,32,.12)',
    },
    box(
      {
        position: 'relative',
        width: '100%',
        height: '100%',
        borderRadius: 39,
        overflow: 'hidden',
        background: '#fff',
      },
      ...screen,
      at('50%', 9, {
        width: 72,
        height: 20,
        marginLeft: -36,
        borderRadius: 12,
        background: '#0b100d',
        zIndex: 9,
      }),
    ),
  );

/** The viewfinder's four corners. */
export const brackets = (size: number, colour = '#fff', stroke = 4, arm = 0.2, radius = 0.09) => {
  const r = size * radius;
  const a = size * arm;
  const s = stroke / 2;
  const e = size - s;
  return `<svg width="${size}" height="${size}" fill="none" stroke="${colour}" stroke-width="${stroke}" stroke-linecap="round"><path d="
    M${s} ${s + a}V${s + r}A${r} ${r} 0 0 1 ${s + r} ${s}H${s + a}M${e - a} ${s}H${e - r}A${r} ${r} 0 0 1 ${e} ${s + r}V${s + a}
    M${e} ${e - a}V${e - r}A${r} ${r} 0 0 1 ${e - r} ${e}H${e - a}M${s + a} ${e}H${s + r}A${r} ${r} 0 0 1 ${s} ${e - r}V${e - a}"/></svg>`;
};
