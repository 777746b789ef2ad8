/** Draws the application's pictures: npx tsx tools/pictures/build.ts [part of a file name …] */

import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import sharp from 'sharp';
import { openCanvas } from './canvas';
import { icons } from './icons';
import { pictures } from './pictures';

async function main() {
  const wanted = process.argv.slice(2);
  const canvas = await openCanvas();
  try {
    for (const { file, width, height, scale = 2, quality = 84, html } of [...pictures, ...icons]) {
      if (wanted.length && !wanted.some((part) => file.includes(part))) continue;
      const drawn = sharp(await canvas.draw(html, width, height, scale));
      const target = resolve(__dirname, '../../assets', file);
      mkdirSync(dirname(target), { recursive: true });
      const { size } = await (file.endsWith('.png')
        ? drawn.png({ compressionLevel: 9 }).toFile(target)
        : drawn.webp({ quality, effort: 6, alphaQuality: 95, smartSubsample: true }).toFile(target));
      console.log(`${file}  ${width * scale} × ${height * scale}  ${Math.round(size / 1024)} KB`);
    }
  } finally {
    await canvas.close();
  }
}

main();
