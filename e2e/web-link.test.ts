import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { makeWebLink } from '../src/features/account/web-to-app/testing/web-link';
import { prepareApplication } from './application';
import { answerAlert, visit } from './on-page';

const app = prepareApplication();

const EMAIL = 'daisy@example.com';
const PASSWORD = 'garden-gnome';

/** What the web shop does when somebody buys there. */
async function openWebAccount(page: Page) {
  const path = '/identitytoolkit.googleapis.com/v1/accounts:signUp?key=local';
  const answer = await page.request.post(new URL(path, page.url()).href, {
    data: { email: EMAIL, password: PASSWORD, returnSecureToken: true },
  });
  assert.ok(answer.ok(), await answer.text());
}

const arriveByLink = (password = PASSWORD) =>
  app.setDevice({ attributionLink: { data: { deep_link_value: makeWebLink(EMAIL, password) } } });

const home = (page: Page) => page.getByRole('button', { name: 'Identify', exact: true });

test('a link from the web shop opens home signed in, and tells nobody the password', async () => {
  const page = await app.openAsNewUser();
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  await openWebAccount(page);
  await arriveByLink();
  await page.reload();
  await home(page).waitFor();
  assert.equal(new URL(page.url()).pathname, '/home');
  await app.waitForEvent('analytics', 'wt_auth_auto_login_ok');
  await app.waitForEvent('analytics', 'signup_successful');

  const stored = await page.context().storageState({ indexedDB: true });
  const traces = JSON.stringify([lines, await app.log(), stored]);
  assert.ok(traces.includes(EMAIL));
  assert.ok(!traces.includes(PASSWORD));
});

test('who follows a link later keeps what they have saved before', async () => {
  const page = await app.openAsUser('/plant-detail?id=2');
  await openWebAccount(page);
  await page.getByRole('button', { name: 'Save to My Garden' }).click();
  await page.getByRole('button', { name: 'Add Plant' }).click();
  await page.getByText('Plant Notes').waitFor();

  await arriveByLink('an old one');
  await answerAlert(page, 'Continue');
  await page.waitForURL('**/login');
  await page.getByText('The email or password is incorrect').waitFor();
  await arriveByLink();
  await answerAlert(page, 'Continue');
  await app.waitForEvent('analytics', 'signup_successful');
  await visit(page, '/plant-detail?id=2');
  await page.getByText('Plant Notes').waitFor();
  const [request] = await app.requests('/user/me');
  assert.match(request?.path ?? '', /anonymousAuthId=[\w-]+$/);
});

test('who follows a link need not wait for a slow server, and stays where they go meanwhile', async () => {
  const page = await app.openAsUser();
  const openTab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  await openTab('My Garden');
  await openWebAccount(page);
  await app.answer({ path: '/user/me', delayMs: 2500, body: {} });
  await arriveByLink();
  await answerAlert(page, 'Continue');
  await page.waitForURL('**/home');
  await openTab('Profile');
  await app.waitForEvent('analytics', 'signup_successful');
  assert.equal(new URL(page.url()).pathname, '/profile');
});
