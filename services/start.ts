import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { buildSite } from './build-site';
import { ROOT, runExpo } from './expo';
import { type Services, startServices } from './server';

const SITE = join(ROOT, 'dist');

/** `npm start` serves the built application; `npm run dev` (--dev) serves it through Metro, with live reload. */
async function main() {
  const port = readPort(process.env.PORT ?? '8080');
  // A browser keeps its sign-in by port too, and two running at once must not write over each other.
  const stateDir = process.env.STATE_DIR || join(ROOT, '.state', String(port));
  const isFirstStart = !existsSync(stateDir);
  const metroPort = process.argv.includes('--dev') ? port + 1000 : undefined;
  // Before the long build, so that a port in use or a folder without access is known at once.
  const services = await startServices({ port, stateDir, siteDir: SITE, metroPort });
  // Whoever names a folder wants the state that they know; everybody else meets the product as it would be run.
  if (isFirstStart && !process.env.STATE_DIR) await configureHome(services.url);
  if (metroPort) startMetro(metroPort, services);
  else await buildSite(SITE);
  console.log(`\nVerdlet is ready at ${services.url}\n`);
}

/** All that home can offer, which the application by itself does not know to be ready. */
async function configureHome(url: string): Promise<void> {
  const items = [
    ...['plantIdentifier', 'diseaseIdentifier', 'waterMeter', 'askBotanist', 'plantFinder'],
    ...['mushroomIdentifier', 'toxicityIdentifier', 'treeIdentifier', 'weedIdentifier'],
  ].map((i18nTitleKey, order) => {
    const picture = i18nTitleKey.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    const icon = `${url}/pictures/tool-${picture}.webp`;
    return { id: order, isActive: true, i18nTitleKey, order, icon };
  });
  const body = JSON.stringify({
    plantTools: JSON.stringify({ items }),
    harvestConfig: JSON.stringify({ isActive: true, visibleItemCount: 3 }),
  });
  await fetch(`${url}/control/remote-config`, { method: 'PUT', body });
}

function readPort(text: string): number {
  const port = Number(text);
  if (Number.isInteger(port) && port > 0 && port < 65536) return port;
  throw new Error(`PORT must be a number from 1 to 65535, not "${text}".`);
}

/** Reachable from this machine alone: whoever shares its network must not read the sources. */
function startMetro(port: number, services: Services): void {
  const metro = runExpo(['start', '--localhost', '--port', String(port)]);
  metro.on('exit', async (code) => {
    await services.close();
    process.exit(code ?? 0);
  });
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));

main().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  const port = process.env.PORT ?? '8080';
  console.error(
    isTaken
      ? `Port ${port} is taken. End what uses it, or name another in the environment variable PORT.`
      : error.message,
  );
  process.exit(1);
});
