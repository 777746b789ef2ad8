import { type Browser, chromium } from 'playwright-core';

/** Chromium with a camera that shows a moving picture. */
export async function launchBrowser(): Promise<Browser> {
  return chromium.launch({
    executablePath: await findBrowser(),
    args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
  });
}

/**
 * The one that comes as a package, and is unpacked the first time, so that every machine tests the same; `CHROMIUM`
 * names another.
 */
export const findBrowser = async () => process.env.CHROMIUM || (await unpackChromium());

async function unpackChromium() {
  // Believing itself in a cloud function, the package also brings the system libraries that a plain machine lacks.
  process.env.AWS_LAMBDA_JS_RUNTIME ??= 'nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return packaged.executablePath();
}
