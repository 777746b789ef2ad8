import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { holdBack, visit } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const MONSTERA = '/plants/1';

async function openMonstera(page: Page) {
  await searchPlant(page, 'monstera');
  await page.getByRole('button', { name: /Monstera deliciosa/ }).click();
}

/** Keeps all that the page writes to its console from now on, down to the headers of the requests in it. */
async function readConsole(page: Page) {
  await page.addInitScript(() => {
    const lines: string[] = [];
    Object.assign(globalThis, { consoleLines: lines });
    for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const) {
      console[level] = (...values: unknown[]) =>
        lines.push(
          JSON.stringify(values, (_, value) => {
            if (value instanceof Request) return { url: value.url, headers: [...value.headers] };
            if (value instanceof Error) return { ...value, message: value.message, stack: value.stack };
            return value;
          }),
        );
    }
  });
  await visit(page, '/search');
  return () => page.evaluate(() => (globalThis as unknown as { consoleLines: string[] }).consoleLines);
}

for (const { fault, answer, report } of [
  {
    fault: 'is closed',
    answer: { status: 503, body: { success: false, time: '', data: null } },
    report: { status: 503, responseStatus: '503', isSchemaError: 'false' },
  },
  {
    fault: 'answers nonsense',
    answer: { status: 200, body: '<html>' },
    report: { status: 'PARSING_ERROR', responseStatus: '200', isSchemaError: 'false' },
  },
  {
    fault: 'hangs up',
    answer: { status: 0 },
    report: { status: 'FETCH_ERROR', responseStatus: undefined, errorMessage: 'TypeError: Failed to fetch' },
  },
]) {
  test(`when the server ${fault}, the user hears of it once, and so do we`, async () => {
    await app.answer({ path: MONSTERA, ...answer });
    const page = await app.openAsUser('/search');
    const consoleLines = await readConsole(page);
    await openMonstera(page);

    await page.getByText('We Are Under Maintenance').waitFor();
    await page.getByRole('button', { name: 'Got it!' }).click();
    await page.getByText('We Are Under Maintenance').waitFor({ state: 'detached' });
    // The screen that had nothing to show has gone.
    assert.equal(new URL(page.url()).pathname, '/search');

    await app.waitForEvent('analytics', 'btn_maintenance_got_it');
    assert.equal((await app.waitForEvent('analytics', 'maintenance_seen')).length, 1);
    const failures = await app.waitForEvent('analytics', 'request_failed');
    assert.equal(failures.length, 1);
    const { status, responseStatus, isSchemaError, errorMessage, ...rest } = failures[0]?.params ?? {};
    const told = { status, responseStatus, isSchemaError, errorMessage };
    assert.deepEqual({ ...told, ...report }, told);
    assert.equal(rest.rtkEndpoint, 'getPlantDetail');
    assert.equal(rest.currentPathname, '/plant-detail');
    assert.equal((await app.waitForEvent('crash', 'rtkQueryError')).length, 1);

    const token = await page.evaluate(() => {
      const user = localStorage.getItem('firebase:authUser:local:[DEFAULT]');
      return JSON.parse(user ?? '').stsTokenManager.accessToken as string;
    });
    const traces = JSON.stringify([await app.log(), await consoleLines()]);
    assert.ok(traces.includes('Error on fetching plant detail'));
    assert.ok(traces.includes(token.slice(-6)));
    assert.ok(!traces.includes(token.slice(-7)));
  });
}

test('an answer that takes fifteen seconds is shown like any other', async () => {
  const page = await app.openAsUser('/search');
  const answer = await page.evaluate(async (path) => (await fetch(`/api${path}`)).json(), MONSTERA);
  await app.answer({ path: MONSTERA, body: answer, delayMs: 15_000 });
  await openMonstera(page);
  await page.getByText('Care Requirements').first().waitFor();
  const names = (await app.events('analytics')).map(({ name }) => name);
  assert.ok(!names.includes('request_failed'));
});

test('whoever started during an outage of the sign-in is signed in by the time they look at their garden', async () => {
  await app.answer({
    service: 'sign-in',
    method: 'POST',
    path: '/v1/accounts:signUp',
    status: 500,
    times: 1,
  });
  const page = await app.openAsUser('/home');
  await page.getByRole('button', { name: 'Got it!' }).click();
  await page.getByRole('tab', { name: 'My Garden' }).click();
  await app.waitForRequest('/my-garden/plant', 2);
  await page.getByText('Your Garden is Empty').waitFor();
  assert.equal((await app.state()).users.length, 1);
});

test('home says nothing when only its weather is missing', async () => {
  await app.setDevice({ location: { latitude: 38.7, longitude: -9.1, city: 'Lisbon' } });
  await app.answer({ path: '/weather', status: 500 });
  const page = await app.openAsUser();
  await app.waitForEvent('analytics', 'request_failed');
  // The notice would lie over it.
  await page.getByRole('button', { name: 'Identify', exact: true }).click();
  await page.getByRole('button', { name: 'Take a Photo' }).waitFor();
});

test('home fills up when its owner comes back to it after an outage of the server', async () => {
  const paths = ['/tips', '/categories', '/articles', '/plants/trending'];
  // The last one fails when its owner has long closed the notice.
  const delays = [0, 0, 0, 5000];
  await app.answer(...paths.map((path, i) => ({ path, status: 500, times: 1, delayMs: delays[i] })));
  const page = await app.openAsUser('/home');
  await page.getByRole('button', { name: 'Got it!' }).click();
  await app.waitForEvent('analytics', 'request_failed', paths.length);
  assert.equal((await app.waitForEvent('analytics', 'maintenance_seen')).length, 1);

  await page.getByRole('tab', { name: 'My Garden' }).click();
  await page.getByText('Your Garden is Empty').waitFor();
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 60_000;
  });
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByText('Trending').first().waitFor();
  for (const path of paths) assert.equal((await app.waitForRequest(path, 2)).length, 2);
});

test('a failure of the page before leaves the chat open, with what was typed', async () => {
  await app.answer({ path: '/my-garden/reminder/summary', status: 500 });
  const page = await app.openAsUser('/home');
  await page.getByRole('tab', { name: 'Profile' }).click();
  const letFail = await holdBack(page, '**/my-garden/reminder/summary');
  const asked = page.waitForRequest('**/my-garden/reminder/summary');
  await page.getByText('Plant Statistics').click();
  await asked;
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: 'Ask Botanist' }).click();
  await page.getByText('Continue').click();
  await page.getByText('Hey there!').waitFor();
  const message = page.getByRole('textbox');
  await message.fill('Why do its leaves curl?');
  letFail();
  await page.getByRole('button', { name: 'Got it!' }).click();
  await page.getByText('We Are Under Maintenance').waitFor({ state: 'detached' });
  assert.equal(await message.inputValue(), 'Why do its leaves curl?');
});
