import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { launchBrowser } from '../e2e/browser';
import { buildSite } from '../services/build-site';
import { ROOT } from '../services/expo';
import { startServices } from '../services/server';

const ROUNDS = 5;

/**
 * Until the first screen of a new user, beside an empty application with the same libraries: the part of the
 * time that is ours. The splash keeps nobody waiting by itself, so nothing is taken off.
 */
export default {
  name: 'Start: from opening the page to the first screen (floor: an empty application)',
  async run() {
    const floorSite = join(ROOT, '.cache/floor');
    await buildSite(join(ROOT, 'dist'));
    buildFloor(floorSite);
    const browser = await launchBrowser();
    try {
      const floor = await measure(browser, floorSite, 'Ready');
      const verdlet = await measure(browser, join(ROOT, 'dist'), 'Get Started');
      return {
        'time, ms': verdlet.time,
        'script, ms': verdlet.script,
        'bytes, KB': verdlet.bytes,
        'script against the floor': `${(verdlet.script / floor.script).toFixed(2)} × ${floor.script} ms`,
        'bytes against the floor': `${(verdlet.bytes / floor.bytes).toFixed(2)} × ${floor.bytes} KB (at most 3.3)`,
      };
    } finally {
      await browser.close();
    }
  },
};

function buildFloor(folder: string) {
  const args = [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', folder];
  execFileSync(process.execPath, args, { cwd: join(ROOT, 'bench/floor'), stdio: 'inherit' });
}

async function measure(browser: Browser, siteDir: string, firstText: string) {
  const services = await startServices({ port: 0, stateDir: 'memory', siteDir });
  const rounds: Awaited<ReturnType<typeof open>>[] = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await open(browser, services.url, firstText));
  await services.close();
  const median = (name: 'time' | 'script' | 'bytes') =>
    Math.round(rounds.map((round) => round[name]).sort((a, b) => a - b)[Math.floor(ROUNDS / 2)]!);
  return { time: median('time'), script: median('script'), bytes: median('bytes') };
}

async function open(browser: Browser, url: string, firstText: string) {
  const context = await browser.newContext({ viewport: { width: 393, height: 852 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');
  await session.send('Network.enable');
  let bytes = 0;
  session.on('Network.loadingFinished', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  const start = performance.now();
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByText(firstText, { exact: true }).waitFor();
  const time = performance.now() - start;
  const { metrics } = await session.send('Performance.getMetrics');
  const script = (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0) * 1000;
  await context.close();
  return { time, script, bytes: bytes / 1024 };
}
