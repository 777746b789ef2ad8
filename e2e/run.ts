import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { buildSite } from '../services/build-site';
import { ROOT } from '../services/expo';
import { launchBrowser } from './browser';

/** Runs the browser tests in files whose name contains this word. */
async function main(word = '') {
  // Listed here, as neither Node 20 nor every shell expands a pattern.
  const files = readdirSync(__dirname).filter((name) => name.endsWith('.test.ts') && name.includes(word));
  if (files.length === 0) throw new Error(`No file in e2e/ is called "${word}".`);

  // The tests run side by side and share both: a machine without a browser is told so once.
  await (await launchBrowser()).close();
  await buildSite(join(ROOT, 'dist'));
  const options = ['--import', 'tsx', '--test', '--test-reporter=spec', '--test-concurrency=4'];
  const tests = files.map((name) => join(__dirname, name));
  const { status } = spawnSync(process.execPath, [...options, ...tests], { stdio: 'inherit' });
  process.exitCode = status ?? 1;
}

main(process.argv[2]);
