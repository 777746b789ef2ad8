/** Writes the animation documents: npx tsx tools/animations/build.ts [part of a file name …] */

import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { openCanvas } from '../pictures/canvas';
import { createGroup } from './create-group';
import { bronzeMedal } from './medal';
import { multiple, single } from './photo-guides';
import { artist } from './pictures';
import { planeWindow } from './plane-window';
import { saveToGarden } from './potted-plant';
import { identifyScan } from './scan';
import { loadingSpinner } from './spinner';
import { splash } from './splash';

/**
 * Each key is both the name of the file written and what the command line is matched against.
 */
const documents = {
  single,
  multiple,
  'identify-scan': identifyScan,
  'loading-spinner': loadingSpinner,
  'create-group': createGroup,
  'plane-window': planeWindow,
  'save-to-garden': saveToGarden,
  'bronze-medal': bronzeMedal,
  splash,
};

async function main() {
  const wanted = process.argv.slice(2);
  const canvas = await openCanvas();
  try {
    for (const [name, write] of Object.entries(documents)) {
      // Without arguments every document is written. A part may match several names: `plan` picks
      // plane-window alone, `in` also single and loading-spinner.
      if (wanted.length && !wanted.some((part) => name.includes(part))) continue;
      const json = JSON.stringify(await write(artist(canvas)));
      writeFileSync(resolve(__dirname, '../../assets/animations', `${name}.json`), json);
      console.log(`${name}  ${Math.round(json.length / 1024)} KB`);
    }
  } finally {
    // Reached when a document fails, too, so that the canvas does not stay open; files written
    // before the failure remain.
    await canvas.close();
  }
}

main();
