import { execFileSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';

/** Chromium with a camera that shows a moving picture, and permissions that are given at once. */
export async function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: await findBrowser(),
    args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
  });
}

/** The machine's own, or else the one that comes as a package and is unpacked the first time. */
export const findBrowser = async () =>
  process.env.CHROMIUM || findOnPath('chromium') || (await unpackChromium());

function findOnPath(name: string) {
  try {
    return execFileSync('which', [name], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] }).trim();
  } catch {
    return undefined;
  }
}

async function unpackChromium() {
  // Believing itself in a cloud function, the package also brings the system libraries that a plain machine lacks.
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
