/*
 * Keeps a table of picture names and functions that make them, and renders the wanted ones to WebP
 * files in FOLDER. Plants and fungi give two pictures each, a whole and a detail under the same
 * name with "-2"; the other tables give one per entry. SVG text goes through drawn or cutOut,
 * ready-made artwork through icon. Building the table draws nothing yet: the work starts when main
 * calls a maker.
 */
import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { categoryPictures } from './catalogue-pictures/categories';
import {
  cutOutPictures,
  diseasePictures,
  itemPictures,
  textPictures,
} from './catalogue-pictures/compositions';
import { fungusPictures } from './catalogue-pictures/fungi';
import { plantPictures } from './catalogue-pictures/plants';
import { MARGIN, SIZE } from './catalogue-pictures/scenes';

/**
 * Draws the pictures that the local services hand out into services/pictures:
 * `npx tsx tools/catalogue-pictures.ts`, or with names behind it only those. The result is committed.
 */
const FOLDER = join(__dirname, '..', 'services', 'pictures');
const ARTWORK = join(__dirname, '..', 'node_modules/@lobehub/fluent-emoji-3d/assets');

/** The plant tools of the home tab, and the artwork behind each. */
const toolIcons = {
  'tool-plant-identifier': '1fab4',
  'tool-disease-identifier': '1f9a0',
  'tool-light-meter': '1f31e',
  'tool-water-meter': '1f4a7',
  'tool-ask-botanist': '1f9d1-200d-1f33e',
  'tool-plant-finder': '1f50d',
  'tool-mushroom-identifier': '1f344',
  'tool-weed-identifier': '1f33f',
  'tool-toxicity-identifier': '2620-fe0f',
  'tool-tree-identifier': '1f333',
};

/**
 * Cuts the inner square out of a larger drawing, so the SVG must reach at least MARGIN + SIZE each
 * way or extract fails. flatten drops the transparency, which cutOut below keeps.
 */
const drawn = (draw: () => string) => () =>
  sharp(Buffer.from(draw()), { unlimited: true })
    .extract({ left: MARGIN, top: MARGIN, width: SIZE, height: SIZE })
    .flatten()
    .webp({ quality: 72, effort: 6 });

const cutOut = (draw: () => string) => () =>
  sharp(Buffer.from(draw()), { unlimited: true })
    .resize(256, 256)
    .webp({ quality: 85, alphaQuality: 90, effort: 6 });

const icon = (file: string) => () =>
  sharp(join(ARTWORK, `${file}.webp`))
    .resize(128, 128)
    .webp({ quality: 90 });

const pictures: [name: string, make: () => Sharp][] = [
  ...Object.entries({ ...plantPictures, ...fungusPictures }).flatMap(([name, draw]): typeof pictures => [
    [name, drawn(() => draw().whole)],
    [`${name}-2`, drawn(() => draw().detail)],
  ]),
  ...Object.entries({ ...diseasePictures, ...textPictures, ...itemPictures, ...categoryPictures }).map(
    ([name, draw]): (typeof pictures)[number] => [name, drawn(draw)],
  ),
  ...Object.entries(cutOutPictures).map(([name, draw]): (typeof pictures)[number] => [name, cutOut(draw)]),
  ...Object.entries(toolIcons).map(([name, file]): (typeof pictures)[number] => [name, icon(file)]),
];

async function main() {
  const wanted = process.argv.slice(2);
  // Only a full run empties the folder, so pictures whose names have left the table do not linger.
  // With names given, the other files stay as they are.
  if (wanted.length === 0 && existsSync(FOLDER)) {
    for (const file of readdirSync(FOLDER)) rmSync(join(FOLDER, file));
  }
  mkdirSync(FOLDER, { recursive: true });
  // The name is also the file name, so a later entry with the same name would overwrite the
  // earlier one.
  for (const [name, make] of pictures) {
    if (wanted.length === 0 || wanted.includes(name)) await make().toFile(join(FOLDER, `${name}.webp`));
  }
}

main();
