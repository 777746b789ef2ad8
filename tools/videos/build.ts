/** Films the application's videos: npx tsx tools/videos/build.ts [part of a file name …]. Needs ffmpeg. */

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { resolve } from 'node:path';
import { openCanvas } from '../pictures/canvas';
import { MOVES, type Scene, scenes } from './scenes';

/**
 * Feeds both ffmpeg's input rate and the clock of the page, so a scene of 6 seconds gives 180
 * pictures, the last at 5967 ms.
 */
const RATE = 30;

async function film(
  canvas: Awaited<ReturnType<typeof openCanvas>>,
  { file, width, height, seconds, html }: Scene,
) {
  const target = resolve(__dirname, '../../assets/videos', `${file}.webm`);
  const encoder = spawn(
    'ffmpeg',
    `-y -loglevel error -f image2pipe -framerate ${RATE} -c:v mjpeg -i - -c:v libvpx-vp9 -crf 41 -b:v 0 -g 30 -vf scale=out_color_matrix=bt709:out_range=tv:flags=accurate_rnd+full_chroma_int -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv -pix_fmt yuv420p -row-mt 1 -deadline good -cpu-used 2 -an`
      .split(' ')
      .concat(target),
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const page = await canvas.open(`<style>${MOVES}</style>${html}`, width, height, 2);
  for (let frame = 0; frame < seconds * RATE; frame++) {
    await page.evaluate(
      (time) => {
        // Setting the time by hand, on a paused animation, ties each picture to its frame number:
        // a slow screenshot delays the build but never the movement, and endless animations are
        // caught too.
        for (const animation of document.getAnimations()) {
          animation.pause();
          animation.currentTime = time;
        }
      },
      (frame / RATE) * 1000,
    );
    encoder.stdin.write(await page.screenshot({ type: 'jpeg', quality: 96 }));
  }
  await page.close();
  // The end of the input tells ffmpeg that no more pictures follow; only its close means that the
  // file is written.
  encoder.stdin.end();
  await once(encoder, 'close');
  console.log(file);
}

async function main() {
  const wanted = process.argv.slice(2);
  const canvas = await openCanvas();
  try {
    // All wanted films run side by side, each with its own page and encoder, on one canvas that
    // closes even when a film fails.
    await Promise.all(
      scenes
        .filter(({ file }) => !wanted.length || wanted.some((part) => file.includes(part)))
        .map((scene) => film(canvas, scene)),
    );
  } finally {
    await canvas.close();
  }
}

main();
