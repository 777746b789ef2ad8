import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { LONGEST_WAIT, prepareApplication } from './application';
import { visit } from './on-page';

const app = prepareApplication();

const home = (page: Page) => page.getByRole('button', { name: 'Identify', exact: true });
const pathname = (page: Page) => new URL(page.url()).pathname;
const offline = { type: 'none', isConnected: false, isInternetReachable: false };

test('a configuration server that hangs keeps nobody from the first screen', async () => {
  const silent = { delayMs: 2 * LONGEST_WAIT, times: 1 };
  await app.answer({ service: 'config', method: 'GET', path: '/config', ...silent });
  const page = await app.openAsUser();
  await home(page).waitFor();
  // The steps behind the one that hung still run.
  await app.waitForEvent('analytics', 'splash_done');

  await app.configure({ forceUpdateMinVersion: '99.0.0' });
  await page.reload();
  await page.getByText('Update Required').waitFor();
});

test('without a connection, the user waits on the offline screen and then is home', async () => {
  await app.setDevice({ connection: offline });
  const page = await app.openAsUser();
  await page.getByText('You are offline').waitFor();

  const tryAgain = page.getByRole('button', { name: 'Try Again' });
  await tryAgain.click();
  // It can't be pressed before the connection has been looked at.
  await page.getByRole('button', { name: 'Try Again', disabled: false }).waitFor();
  assert.ok(await page.getByText('You are offline').isVisible());

  await app.setDevice({ connection: null });
  await tryAgain.click();
  await page.getByText('You are offline').waitFor({ state: 'detached' });
  await home(page).waitFor();
  assert.equal(pathname(page), '/home');
});

test('who starts without a connection to identify a plant is home after the camera', async () => {
  await app.setDevice({ connection: offline, launchAction: 'identify' });
  const page = await app.openAsUser();
  // Beneath the notice, where nobody sees it yet.
  const shutter = page.getByRole('button', { name: 'Take a Photo', includeHidden: true });
  await shutter.waitFor({ state: 'attached' });
  await app.setDevice({ connection: null });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('button', { name: 'Close' }).click();
  await home(page).click();
  await shutter.waitFor();
});

test('an outdated version can only be updated', async () => {
  await app.configure({ forceUpdateMinVersion: '99.0.0' });
  const page = await app.openAsUser();
  await page.getByText('Update Required').waitFor();

  await visit(page, '/plant-detail?id=1');
  await page.getByText('Update Required').waitFor();
  await page.goBack();
  await page.getByText('Update Required').waitFor();
  assert.equal(await home(page).count(), 0);

  // What a browser reloads is the newest version.
  await app.configure({});
  await page.reload();
  await home(page).waitFor();
});

test('a page opened by its address lies over home, and going back never ends on the splash', async () => {
  const page = await app.openAsUser('/faq');
  await page.waitForURL('**/faq');
  await page.goBack();
  await page.waitForURL('**/home');
  await home(page).waitFor();

  // The pages of before a reload are only addresses to the router.
  await page.goForward();
  await page.waitForURL('**/faq');
  await page.reload();
  await page.waitForURL('**/faq');
  await page.goBack();
  await home(page).waitFor();
  await page.goBack();
  await home(page).waitFor();
  assert.equal(pathname(page), '/home');
});

test('home opened by its address is opened once, and a wrong address leads there', async () => {
  const page = await app.openAsUser('/home');
  const opened: string[] = [];
  page.on('framenavigated', () => opened.push(pathname(page)));
  await home(page).waitFor();
  // What was asked for by its address opens a moment after home.
  await page.waitForTimeout(600);
  assert.equal(opened.filter((path) => path === '/home').length, 1);

  await visit(page, '/no-such-page');
  await home(page).waitFor();
  await page.waitForTimeout(600);
  assert.ok(await home(page).isVisible());
});

test('who could not be signed in at the start is, once the connection is back, and misses nothing', async () => {
  await app.answer({
    service: 'sign-in',
    method: 'POST',
    path: '/v1/accounts:signUp',
    status: 503,
    times: 1,
  });
  const page = await app.openAsUser();
  await home(page).waitFor();
  assert.deepEqual((await app.state()).users, []);
  const refused = (await app.requests('/my-garden/group')).length;

  await app.setDevice({ connection: offline });
  await page.getByText('You are offline').waitFor();
  await app.setDevice({ connection: null });
  await page.waitForFunction(() => localStorage.getItem('firebase:authUser:local:[DEFAULT]'));
  await app.waitForRequest('/my-garden/group', refused + 1);
  assert.equal((await app.state()).users.length, 1);
  assert.ok((await app.requests('/my-garden/group')).at(-1)?.headers['x-token']);
});

test('fetches no more script for the first screen than it needs', async () => {
  const page = await app.openAsNewUser();
  await page.getByText('Get Started').waitFor();
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  // What pulls the sheets, the gestures or a feature into the start goes far beyond this.
  assert.ok(bytes > 0 && bytes < 3.4e6, `${bytes} bytes`);
});
