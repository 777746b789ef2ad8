import type { Page } from 'playwright-core';

/** Types into the plant search, and waits until what was found has taken the place of what was suggested. */
export async function searchPlant(page: Page, text: string) {
  await page.getByPlaceholder('Search plants').fill(text);
  await page.getByRole('link', { name: 'Identify Plant' }).waitFor();
}
