import { animationAssets } from './animation-assets';

type Document = {
  w: number;
  h: number;
  fr: number;
  ip: number;
  op: number;
  layers: { ty: number }[];
  assets: { w?: number; h?: number; p?: string }[];
};

const IMAGE = 2;
const SHAPE = 4;

// Players size their boxes and time their screens by these numbers.
it.each([
  { key: 'single', canvas: [2000, 2000], frames: [0, 240], layers: { image: 3, shape: 0 }, pictures: 3 },
  { key: 'multiple', canvas: [2000, 2000], frames: [0, 240], layers: { image: 2, shape: 0 }, pictures: 5 },
  {
    key: 'identifyScanAnimation',
    canvas: [394, 520],
    frames: [0, 240],
    layers: { image: 0, shape: 27 },
    pictures: 0,
  },
  {
    key: 'loadingSpinner',
    canvas: [600, 600],
    frames: [613, 654],
    layers: { image: 0, shape: 2 },
    pictures: 0,
  },
  { key: 'createGroup', canvas: [1000, 1000], frames: [0, 422], layers: { image: 7, shape: 0 }, pictures: 6 },
  { key: 'planeWindow', canvas: [600, 800], frames: [59, 909], layers: { image: 5, shape: 0 }, pictures: 5 },
  {
    key: 'saveToGardenAnimation',
    canvas: [500, 500],
    frames: [0, 120],
    layers: { image: 0, shape: 3 },
    pictures: 0,
  },
  { key: 'bronzeMedal', canvas: [1000, 1000], frames: [0, 91], layers: { image: 1, shape: 5 }, pictures: 1 },
] as const)(
  '$key plays frames $frames on a canvas of $canvas',
  async ({ key, canvas, frames, layers, pictures }) => {
    const document = (await animationAssets[key]()).default as unknown as Document;

    expect([document.w, document.h]).toEqual(canvas);
    expect([document.ip, document.op]).toEqual(frames);
    expect(document.fr).toBe(60);
    expect(document.layers.filter(({ ty }) => ty === IMAGE)).toHaveLength(layers.image);
    expect(document.layers.filter(({ ty }) => ty === SHAPE)).toHaveLength(layers.shape);

    const embedded = document.assets.filter(({ p }) => p !== undefined);
    expect(embedded).toHaveLength(pictures);
    for (const { p, w, h } of embedded) {
      // A PNG states its size in its first bytes; a player would stretch it to the document's.
      const png = Buffer.from(p!.replace('data:image/png;base64,', ''), 'base64');
      expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([w, h]);
    }
  },
);
