import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

/** Chromium with a camera that shows a moving picture. */
export async function launchBrowser(): Promise<Browser> {
  const executablePath = await findBrowser();
  return chromium.launch({
    executablePath,
    env: { ...process.env, FONTCONFIG_FILE: writeFontList() },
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

/** The packaged browser has neither Japanese letters nor emoji, and would leave them blank. */
function writeFontList() {
  const folder = join(tmpdir(), 'verdlet-fonts');
  mkdirSync(folder, { recursive: true });
  const fonts = ['noto-sans-jp/400Regular', 'noto-sans-jp/700Bold', 'noto-color-emoji/400Regular'].map(
    (font) => {
      const [name, cut] = font.split('/') as [string, string];
      return join(dirname(require.resolve(`@expo-google-fonts/${name}/package.json`)), cut);
    },
  );
  const list = join(folder, 'fonts.conf');
  writeFileSync(
    list,
    `<?xml version="1.0"?><!DOCTYPE fontconfig SYSTEM "fonts.dtd"><fontconfig>
${[join(tmpdir(), 'fonts'), '/usr/share/fonts', ...fonts].map((path) => `<dir>${path}</dir>`).join('\n')}
<cachedir>${folder}</cachedir></fontconfig>`,
  );
  return list;
}
