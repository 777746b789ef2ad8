import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT, runExpo } from './expo';

const SOURCES = [
  '.env',
  '.env.local',
  '.env.production',
  '.env.production.local',
  'src',
  'assets',
  'app.config.ts',
  'babel.config.js',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'package.json',
  'public',
  'tsconfig.json',
];

/** Builds the browser application into the folder, unless it stands there already, built from these sources. */
export async function buildSite(folder: string): Promise<void> {
  const stamp = join(folder, '.sources');
  const sources = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  console.log('Building the application. This takes a minute the first time.');
  rmSync(folder, { recursive: true, force: true });
  const build = runExpo(['export', '--platform', 'web', '--output-dir', folder]);
  const [code] = await once(build, 'exit');
  if (code !== 0) throw new Error('The application could not be built; see above.');
  writeFileSync(stamp, sources);
}

/** Changes with any source, and with the settings that a build takes from the environment. */
function fingerprint(): string {
  const hash = createHash('sha1');
  for (const file of SOURCES.flatMap(filesBelow)) hash.update(file).update(readFileSync(join(ROOT, file)));
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return hash.update(JSON.stringify(settings.sort())).digest('hex');
}

function filesBelow(path: string): string[] {
  const found = statSync(join(ROOT, path), { throwIfNoEntry: false });
  if (!found?.isDirectory()) return found ? [path] : [];
  return readdirSync(join(ROOT, path))
    .sort()
    .flatMap((name) => filesBelow(join(path, name)));
}
