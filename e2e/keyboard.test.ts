import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';

const app = prepareApplication();

test('finds a plant by keyboard alone, from the welcome on', async () => {
  const page = await app.openAsNewUser();
  await page.getByRole('button', { name: 'Get Started' }).waitFor();
  await tabTo(page, 'Get Started');
  await page.keyboard.press('Enter');

  await page.getByText('Plant Tools').waitFor();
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

/** Goes on with the Tab key until the focus is on what has this name. */
async function tabTo(page: Page, name: string) {
  for (let presses = 0; presses < 60; presses++) {
    await page.keyboard.press('Tab');
    const text = await page.evaluate(() => {
      const focused = document.activeElement as HTMLElement;
      return focused.ariaLabel ?? focused.textContent ?? '';
    });
    if (text.startsWith(name)) return;
  }
  throw new Error(`The Tab key never reaches "${name}"`);
}
