import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { LONGEST_WAIT, prepareApplication } from './application';

const app = prepareApplication();

const berlin = { latitude: 52.52, longitude: 13.4, city: 'Berlin', region: 'Berlin' };
const headings = (page: Page) => page.getByRole('heading').allTextContents();

test('home is filled at once, however slow the server is', async () => {
  await app.setDevice({ location: berlin, temperatureUnit: 'celsius' });
  const page = await app.openAsUser();
  const filled = [
    'Berlin',
    'Mexican Snowball',
    'Indoor Plants',
    'Water at Sunrise',
    'Take the Quiz! >',
    'Water Less, and Better',
  ];
  for (const text of filled) await page.getByText(text).first().waitFor();
  await page.getByText(/^-?\d+°C$/).waitFor();
  const order = await headings(page);

  const slow = ['/plants', '/plants/trending', '/categories', '/articles', '/tips', '/quizzes', '/weather'];
  await app.answer(...slow.map((path) => ({ path, delayMs: 2 * LONGEST_WAIT, body: {} })));
  await page.reload();
  for (const text of filled) await page.getByText(text).first().waitFor();
  assert.deepEqual(await headings(page), order);
});

test('a plant is found without leaving home', async () => {
  const page = await app.openAsUser();
  const bar = page.getByRole('button', { name: 'Search plants' });
  await page.getByText('Weekly Quiz').scrollIntoViewIfNeeded();
  await bar.click();
  // The press on the bar has put the cursor into its field.
  await page.keyboard.type('lavender');
  await page.getByRole('button', { name: /Lavandula/ }).waitFor();
  await page.getByText('Cancel').click();
  await bar.waitFor();
  // Escape is the browser's back button; a text field keeps it to itself.
  await bar.click();
  await page.keyboard.type('lavender');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Escape');
  await bar.waitFor();
  assert.equal(await page.getByRole('button', { name: 'Reset' }).count(), 0);
  assert.equal(new URL(page.url()).pathname, '/home');
});

test('a gardening tip is read from home, by way of the list of all', async () => {
  const page = await app.openAsUser();
  await page.getByRole('button', { name: /A Plant Shower/ }).click();
  await page.waitForURL('**/gardening-list?selectedCardIndex=3');
  await page.getByRole('button', { name: /A Plant Shower/ }).click();
  await page.getByText(/^Pull a bag over the pot/).waitFor();
});

test('the weekly quiz is played to the end, and remembered', async () => {
  const page = await app.openAsUser();
  const openQuiz = () => page.getByRole('button', { name: /Take the Quiz/ }).click();
  await openQuiz();
  await page.getByText('Start').click();
  for (const question of [1, 2, 3]) {
    await page.getByText(`Question ${question}/3`).waitFor();
    await page.getByRole('radio').first().click();
    await page.getByText(question < 3 ? 'Next' : 'Complete').click();
  }
  await page.getByText(/^You answered \d\/3 correctly\.$/).waitFor();
  await page.getByText('Close').click();
  await page.waitForURL('**/home');

  await page.reload();
  await openQuiz();
  await page.getByText(/^You've completed the quiz/).waitFor();
});
