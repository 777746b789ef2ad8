import { join } from 'node:path';
import { buildSite } from '../services/build-site';
import { ROOT } from '../services/expo';
import { launchBrowser } from './browser';

/** Before the tests, which run side by side and share both: a machine without a browser is told so once. */
async function main() {
  await (await launchBrowser()).close();
  await buildSite(join(ROOT, 'dist'));
}

main();
