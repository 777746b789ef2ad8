/** Draws the application's pictures: npx tsx tools/pictures/build.ts [part of a file name …] */

import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { icons } from './icons';
import { pictures } from './pictures';

const ROOT = resolve(__dirname, '../..');
const wanted = process.argv.slice(2);

const face = (weight: string, folder: string) =>
  `@font-face{font-family:Inter;font-weight:${weight};src:url(file://${ROOT}/node_modules/@expo-google-fonts/inter/${folder}/Inter_${folder}.ttf)}`;
const STYLE = `${face('500', '500Medium')}${face('600', '600SemiBold')}${face('700', '700Bold')}${face('800', '800ExtraBold')}
  *{box-sizing:border-box;margin:0} html,body{background:transparent} svg{display:block} span svg{width:100%;height:100%}
  #picture{position:relative;overflow:hidden;font-family:Inter;letter-spacing:-.01em}`;

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  try {
    for (const { file, width, height, scale = 2, quality = 84, html } of [...pictures, ...icons]) {
      if (wanted.length && !wanted.some((part) => file.includes(part))) continue;
      const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
      // Pictures and fonts are read from the disk, which only a page from the disk may do.
      await page.goto(`file://${ROOT}/tools/pictures/blank.html`);
      await page.setContent(
        `<style>${STYLE}#picture{width:${width}px;height:${height}px}</style><div id="picture">${html}</div>`,
      );
      await page.evaluate(() => document.fonts.ready);
      const drawn = sharp(await page.screenshot({ omitBackground: true }));
      const target = resolve(ROOT, 'assets', file);
      mkdirSync(dirname(target), { recursive: true });
      const { size } = await (file.endsWith('.png')
        ? drawn.png({ compressionLevel: 9, palette: quality < 100 }).toFile(target)
        : drawn.webp({ quality, effort: 6, alphaQuality: 90, smartSubsample: true }).toFile(target));
      console.log(`${file}  ${width * scale} × ${height * scale}  ${Math.round(size / 1024)} KB`);
      await page.close();
    }
  } finally {
    await browser.close();
  }
}

main();
