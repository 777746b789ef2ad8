import assert from 'node:assert/strict';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import type { Response } from 'playwright-core';
import { type Services, startServices } from '../services/server';
import { LONGEST_WAIT } from './application';
import { launchBrowser } from './browser';

test('a browser finds its user again after the services were restarted', async () => {
  const stateDir = await mkdtemp(join(tmpdir(), 'verdlet-'));
  const browser = await launchBrowser();
  let services: Services | undefined;
  after(async () => {
    await browser.close();
    await services?.close();
    await rm(stateDir, { recursive: true });
  });

  services = await startServices({ port: 0, stateDir, siteDir: 'dist' });
  const page = await browser.newPage();
  page.setDefaultTimeout(LONGEST_WAIT);
  const credits = () => page.waitForResponse((response) => response.url().endsWith('/api/user/credit'));
  const open = async () => (await Promise.all([credits(), page.goto(services!.url)]))[0];
  const userId = (response: Response) => response.request().headers()['x-userid'];
  const first = await open();
  assert.equal(first.status(), 200);
  assert.ok(userId(first));

  const port = Number(new URL(services.url).port);
  await services.close();
  services = await startServices({ port, stateDir, siteDir: 'dist' });
  const second = await open();
  assert.equal(second.status(), 200);
  assert.equal(userId(second), userId(first));
});
