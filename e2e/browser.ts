import { mkdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { type Browser, chromium, type LaunchOptions } from 'playwright-core';

/** Chromium with a camera that shows a moving picture. */
export const launchBrowser = () =>
  launchChromium({
    env: { ...process.env, FONTCONFIG_FILE: writeFontList() },
    args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
  });

/**
 * The browser that comes as a package, so that every machine tests the same. It is a Linux program for Intel
 * processors; elsewhere the installed Chrome or Edge serves. `CHROMIUM` names another.
 */
export async function launchChromium(options: LaunchOptions = {}): Promise<Browser> {
  const executablePath = process.env.CHROMIUM || (await unpackChromium());
  if (executablePath) return chromium.launch({ ...options, executablePath });
  const launchInstalled = (channel: string) => chromium.launch({ ...options, channel });
  return launchInstalled('chrome').catch(() =>
    launchInstalled('msedge').catch((cause) => {
      throw new Error(
        'Install Chrome or Edge, or name the program of another Chromium in the environment variable CHROMIUM.',
        { cause },
      );
    }),
  );
}

/** Undefined where the package doesn't run. */
async function unpackChromium() {
  if (process.platform !== 'linux' || process.arch !== 'x64') return undefined;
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
