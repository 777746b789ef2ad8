import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { press, visit } from './on-page';

const app = prepareApplication();

test('finds a plant by keyboard alone, from the welcome on', async () => {
  const page = await app.openAsNewUser();
  await page.getByRole('button', { name: 'Get Started' }).waitFor();
  await tabTo(page, 'Get Started');
  await page.keyboard.press('Enter');

  // Home is out of reach until its tutorial is over.
  await page.getByText('Identify your plant!').waitFor();
  await tabTo(page, 'Identify your plant!', 2);
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Try with an example' }).waitFor();
  await tabTo(page, 'Try with an example');
  await page.keyboard.press('Enter');
  // The closed sheet stays below the screen.
  assert.ok(!(await stops(page)).includes('Try with an example'));
  await tabTo(page, 'Close');
  await page.keyboard.press('Enter');
  await page.waitForURL('**/home');

  await tabTo(page, 'Search plants, flowers, trees');
  await page.keyboard.press('Enter');
  await page.locator('input:focus').waitFor();
  await page.keyboard.type('pothos');
  await page.getByRole('link', { name: 'Identify Plant' }).waitFor();
  await tabTo(page, 'Golden Pothos');
  await page.keyboard.press('Enter');

  await page.getByRole('heading', { name: 'Golden Pothos' }).waitFor();
  await tabTo(page, 'Save to My Garden');
});

test('the Tab key finds only what shows, a week as one stop, and Escape leaves a field with its sheet', async () => {
  const page = await app.openAsUser('/plant-detail?id=1');
  await press(page, 'Save to My Garden');
  await press(page, 'Add Plant');
  await page.getByText('Care Guide').waitFor();

  await visit(page, '/');
  await page.getByText('Plant Tools').waitFor();
  await page.getByRole('tab', { name: 'My Garden' }).click();
  await page.getByRole('group', { name: /^Swiss Cheese Plant/ }).waitFor();
  assert.ok(!(await stops(page)).includes('Plant Identifier'));

  await page
    .getByRole('group', { name: /^Swiss Cheese Plant/ })
    .getByRole('button')
    .click();
  await press(page, 'Edit Name');
  await page.locator('input:focus').waitFor();
  await page.keyboard.press('Escape');
  await page.getByPlaceholder('Enter plant name').waitFor({ state: 'detached' });

  await page.getByRole('tab', { name: 'Tasks' }).click();
  const days = page.getByRole('radio', { disabled: false });
  const today = (await days.first().getAttribute('aria-label')) ?? '';
  await tabTo(page, today);
  await page.keyboard.press('ArrowRight');
  assert.ok(await days.nth(1).isChecked());
  const names = await days.evaluateAll((all) => all.map(({ ariaLabel }) => ariaLabel ?? ''));
  assert.deepEqual(
    (await stops(page)).filter((name) => names.includes(name)),
    [names[1]],
  );
});

test('the fields of the account forms take every letter that follows a press or the Tab key', async () => {
  const page = await app.openAsUser('/signup');
  const { keyboard } = page;
  await page.getByText('Full Name').click();
  await keyboard.type('Daisy Green');
  await keyboard.press('Tab');
  await keyboard.type('daisy@example.com');
  await keyboard.press('Tab');
  // Left empty, the password is a button again by the time that the focus arrives at the next field.
  await keyboard.press('Tab');
  await keyboard.type('garden-gnome');
  await keyboard.press('Shift+Tab');
  await keyboard.type('garden-gnome');
  await tabTo(page, 'Please accept');
  await keyboard.press('Space');
  await tabTo(page, 'Sign Up');
  await keyboard.press('Enter');
  await page.waitForURL('**/profile');
});

test('Enter opens the rest of a long text', async () => {
  const page = await app.openAsUser('/mushroom-detail?id=304');
  await page.getByRole('link', { name: 'Learn More' }).press('Enter');
  await page.getByRole('link', { name: 'Show Less' }).waitFor();
});

/** Presses the Tab key and names what has the focus then. */
async function tab(page: Page) {
  await page.keyboard.press('Tab');
  return page.evaluate(() => {
    const focused = document.activeElement as HTMLElement;
    return focused.ariaLabel ?? focused.textContent ?? '';
  });
}

/** Goes on with the Tab key until the focus is on what has this name. */
async function tabTo(page: Page, name: string, within = 60) {
  for (let presses = 0; presses < within; presses++) {
    if ((await tab(page)).startsWith(name)) return;
  }
  throw new Error(`The Tab key never reaches "${name}"`);
}

/** What the Tab key visits on its way round the page, each once. */
async function stops(page: Page) {
  const names = new Set<string>();
  for (let presses = 0; presses < 60; presses++) names.add(await tab(page));
  return [...names];
}
