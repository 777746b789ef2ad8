import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

test('a new user passes the welcome once and is home from then on', async () => {
  const page = await app.openAsNewUser();
  await page.getByText('Welcome to Verdlet').waitFor();
  await page.getByRole('button', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'Identify' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/home');

  await page.reload();
  await page.getByRole('button', { name: 'Identify' }).waitFor();
  assert.equal(await page.getByText('Welcome to Verdlet').count(), 0);

  const completed = (await app.events('analytics')).filter(({ name }) => name === 'onboarding_completed');
  assert.equal(completed.length, 1);
});
