import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';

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

/** Goes on with the Tab key until the focus is on what has this name. */
async function tabTo(page: Page, name: string, within = 60) {
  for (let presses = 0; presses < within; presses++) {
    await page.keyboard.press('Tab');
    const text = await page.evaluate(() => {
      const focused = document.activeElement as HTMLElement;
      return focused.ariaLabel ?? focused.textContent ?? '';
    });
    if (text.startsWith(name)) return;
  }
  throw new Error(`The Tab key never reaches "${name}"`);
}
