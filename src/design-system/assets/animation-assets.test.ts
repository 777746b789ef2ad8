import { animationAssets } from './animation-assets';

type Document = {
  w: number;
  h: number;
  fr: number;
  ip: number;
  op: number;
  assets: { w?: number; h?: number; p?: string }[];
};

// Players size their boxes and time their screens by these numbers.
it.each([
  { key: 'single', canvas: [2000, 2000], frames: [0, 240] },
  { key: 'multiple', canvas: [2000, 2000], frames: [0, 240] },
  { key: 'identifyScanAnimation', canvas: [394, 520], frames: [0, 240] },
  { key: 'loadingSpinner', canvas: [600, 600], frames: [613, 654] },
  { key: 'createGroup', canvas: [1000, 1000], frames: [0, 422] },
  { key: 'planeWindow', canvas: [600, 800], frames: [59, 909] },
  { key: 'saveToGardenAnimation', canvas: [500, 500], frames: [0, 120] },
  { key: 'bronzeMedal', canvas: [1000, 1000], frames: [0, 91] },
] as const)('$key plays frames $frames on a canvas of $canvas', async ({ key, canvas, frames }) => {
  const document = (await animationAssets[key]()).default as unknown as Document;

  expect([document.w, document.h]).toEqual(canvas);
  expect([document.ip, document.op]).toEqual(frames);
  expect(document.fr).toBe(60);

  for (const { p, w, h } of document.assets) {
    if (p === undefined) continue;
    // A PNG states its size in its first bytes; a player would stretch it to the document's.
    const png = Buffer.from(p!.replace('data:image/png;base64,', ''), 'base64');
    expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([w, h]);
  }
});
