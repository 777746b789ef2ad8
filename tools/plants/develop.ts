/**
 * Renders plants and scenes and keeps them ready for pictures: npx tsx tools/plants/develop.ts monstera shelf …
 * Needs Blender and ffmpeg on the machine; the pictures themselves are drawn from the results in renders/.
 */

import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';

const FOLDER = process.env.RENDERS ?? join(tmpdir(), 'verdlet-renders');
mkdirSync(FOLDER, { recursive: true });

async function develop(name: string) {
  const raw = join(FOLDER, `${name}.png`);
  if (!existsSync(raw)) {
    execFileSync('blender', ['-b', '-P', join(__dirname, 'render.py'), '--', name, raw], {
      stdio: 'inherit',
    });
  }
  const smooth = join(FOLDER, `${name}-smooth.png`);
  const isCutOut = !(await sharp(raw).stats()).isOpaque;
  const strength = isCutOut ? 1.6 : 3;
  execFileSync('ffmpeg', [
    '-y',
    '-loglevel',
    'error',
    '-i',
    raw,
    '-vf',
    `format=gbrp,nlmeans=s=${strength}:p=5:r=11`,
    '-frames:v',
    '1',
    smooth,
  ]);

  // The filter knows no transparency: the outline comes from the render as it was.
  const colour = sharp(smooth).modulate({ saturation: 1.15, brightness: 1.03 });
  const finished = isCutOut
    ? sharp(
        await colour
          .joinChannel(await sharp(raw).extractChannel('alpha').toBuffer())
          .png()
          .toBuffer(),
      ).trim({ threshold: 2 })
    : colour;
  const { width, height, size } = await finished
    .webp({ quality: 88, alphaQuality: 90, effort: 6 })
    .toFile(join(__dirname, 'renders', `${name}.webp`));
  console.log(`${name}  ${width} × ${height}  ${Math.round(size / 1024)} KB`);
}

async function main() {
  for (const name of process.argv.slice(2)) await develop(name);
}

main();
