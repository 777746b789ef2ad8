import { join } from 'node:path';
import sharp from 'sharp';
import { PICTURES } from '../pictures';

const DETAIL = 48;
const GRID = 12;
/** A photo of a picture seldom shows all of it: these parts of its width and height are tried. */
const CROPS = [1, 0.86, 0.73, 0.6, 0.48];

type Colours = Float32Array;

const prints = new Map<string, Promise<Colours[]>>();

/** How unlike a photo and a catalogue picture are: 0 for the same colours in the same places. */
export async function difference(photo: Colours, picture: string): Promise<number> {
  // Not everything has a second picture.
  const known = prints.get(picture) ?? printAll(join(PICTURES, `${picture}.webp`)).catch(() => []);
  prints.set(picture, known);
  return Math.min(...(await known).map((print) => distance(photo, print)));
}

export async function printPhoto(photo: Buffer): Promise<Colours> {
  return crop(await readColours(photo), 1, 1);
}

async function printAll(file: string): Promise<Colours[]> {
  const colours = await readColours(file);
  return CROPS.flatMap((width) => CROPS.map((height) => crop(colours, width, height)));
}

async function readColours(source: string | Buffer): Promise<Buffer> {
  return sharp(source)
    .rotate()
    .flatten({ background: '#ffffff' })
    .resize(DETAIL, DETAIL, { fit: 'fill' })
    .toColourspace('srgb')
    .raw()
    .toBuffer();
}

/** The middle part of a picture as a grid of colours, with its brightness evened out. */
function crop(colours: Buffer, width: number, height: number): Colours {
  const print = new Float32Array(GRID * GRID * 3);
  for (let row = 0; row < GRID; row += 1) {
    for (let column = 0; column < GRID; column += 1) {
      for (let channel = 0; channel < 3; channel += 1) {
        print[(row * GRID + column) * 3 + channel] = average(colours, column, row, width, height, channel);
      }
    }
  }
  const mean = print.reduce((sum, value) => sum + value, 0) / print.length;
  return print.map((value) => value - mean * 0.5);
}

const SAMPLES = 3;

function average(
  colours: Buffer,
  column: number,
  row: number,
  width: number,
  height: number,
  channel: number,
) {
  let sum = 0;
  for (let y = 0; y < SAMPLES; y += 1) {
    for (let x = 0; x < SAMPLES; x += 1) {
      const left = ((1 - width) / 2 + ((column + (x + 0.5) / SAMPLES) / GRID) * width) * DETAIL;
      const top = ((1 - height) / 2 + ((row + (y + 0.5) / SAMPLES) / GRID) * height) * DETAIL;
      sum += colours[(Math.floor(top) * DETAIL + Math.floor(left)) * 3 + channel] ?? 0;
    }
  }
  return sum / SAMPLES ** 2;
}

function distance(a: Colours, b: Colours): number {
  let sum = 0;
  for (let index = 0; index < a.length; index += 1) sum += (a[index]! - b[index]!) ** 2;
  return Math.sqrt(sum / a.length);
}
