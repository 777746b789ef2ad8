import { existsSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { diseasePictures, itemPictures, textPictures } from './catalogue-pictures/compositions';
import { fungusPictures } from './catalogue-pictures/fungi';
import { plantPictures } from './catalogue-pictures/plants';
import { MARGIN, SIZE } from './catalogue-pictures/scenes';

/**
 * Draws the pictures of the local services' catalogue into services/pictures: `npx tsx tools/catalogue-pictures.ts`,
 * or with names behind it only those. The result is committed.
 */
const FOLDER = join(__dirname, '..', 'services', 'pictures');

async function main() {
  const wanted = process.argv.slice(2);
  const pairs = Object.entries({ ...plantPictures, ...fungusPictures }).flatMap(([name, draw]) => [
    [name, () => draw().whole] as const,
    [`${name}-2`, () => draw().detail] as const,
  ]);
  const all = [...pairs, ...Object.entries({ ...diseasePictures, ...textPictures, ...itemPictures })];
  if (wanted.length === 0 && existsSync(FOLDER)) {
    for (const file of readdirSync(FOLDER)) rmSync(join(FOLDER, file));
  }
  mkdirSync(FOLDER, { recursive: true });
  let bytes = 0;
  for (const [name, draw] of all) {
    if (wanted.length > 0 && !wanted.includes(name)) continue;
    const picture = sharp(Buffer.from(draw()), { unlimited: true })
      .extract({ left: MARGIN, top: MARGIN, width: SIZE, height: SIZE })
      .flatten()
      .webp({ quality: 72, effort: 6 });
    bytes += (await picture.toFile(join(FOLDER, `${name}.webp`))).size;
  }
  console.log(`${all.length} pictures, ${Math.round(bytes / 1024)} KB`);
}

main();
