import assert from 'node:assert/strict';
import { test } from 'node:test';
import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { visit } from './on-page';

const app = prepareApplication();

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();

/** Finds nothing serious on what is open, once this text shows. The colours are given. */
async function check(page: Page, text: string | RegExp) {
  await page.getByText(text).filter({ visible: true }).first().waitFor();
  await page.evaluate(axe.source);
  const found = await page.evaluate(async () => {
    const { violations } = await (globalThis as unknown as { axe: typeof axe }).axe.run(
      { exclude: [['[aria-hidden=true]']] } as never,
      { resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } },
    );
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 160)).join('\n   ')}`);
  });
  assert.deepEqual(found, [], `${page.url()}, "${text}"`);
}

/** Screens by their addresses, and a text that shows once they are drawn. */
const screens: [path: string, text: string | RegExp][] = [
  ['/home', 'Plant Tools'],
  ['/search', 'Monstera'],
  ['/identification-camera?openFor=plant', 'Multiple'],
  ['/ask-botanist', 'Ask Botanist'],
  ['/profile', 'Profile'],
  ['/plant-statistics', 'Your plant statistics'],
  ['/faq', 'FAQ'],
  ['/login', 'Log in'],
  ['/harvest-categories', 'Tomato'],
  ['/plant-finder', 'Full sun'],
];

test('a screen reader finds its way on every main screen', async () => {
  const page = await app.openAsUser();
  for (const [path, text] of screens) {
    await visit(page, path);
    await check(page, text);
  }
});

test('a screen reader finds its way through the welcome and the tutorial', async () => {
  const page = await app.openAsNewUser();
  await check(page, 'Get Started');
  await press(page, 'Get Started');
  await check(page, 'Identify your plant!');
});

test('a screen reader finds its way through the garden and its tasks', async () => {
  const page = await app.openAsUser('/plant-detail?id=1');
  await check(page, 'Care Requirements');
  await press(page, 'Save to My Garden');
  await check(page, 'Choose a Garden');
  // TalkBack would press what lies in its middle.
  assert.equal(await page.getByLabel('Bottom sheet backdrop').count(), 0);
  await press(page, 'Add Plant');
  await check(page, 'Saving the Plant');
  await check(page, 'Plant Notes');
  await press(page, 'Care Settings');
  await check(page, 'Plant Group');

  await visit(page, '/my-garden');
  await check(page, 'All My Plants');
  await page.getByRole('group', { name: 'My Garden, 1 plants' }).click();
  await check(page, 'Swiss Cheese Plant');
  const back = await page.getByRole('button', { name: 'Back' }).last().boundingBox();
  assert.deepEqual([back?.width, back?.height], [44, 44]);
  await press(page, 'Back');
  await page.getByRole('tab', { name: 'Tasks' }).click();
  await press(page, 'Add First Task');
  await check(page, 'Create Task');
});

test('a screen reader finds its way through the quiz and a chat', async () => {
  const page = await app.openAsUser('/weekly-quiz-intro');
  await press(page, 'Start');
  await check(page, 'Question 1/3');

  await visit(page, '/ask-botanist');
  await press(page, 'Continue');
  await page.getByPlaceholder('Type anything...').fill('How much light?');
  await press(page, 'Submit');
  await check(page, 'How much light?');
});
