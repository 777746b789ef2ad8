import type { Page } from 'playwright-core';
import { write } from './on-page';

/** Types into the plant search, and waits until what was found has taken the place of what was suggested. */
export async function searchPlant(page: Page, text: string) {
  await write(page.getByPlaceholder('Search plants'), text);
  await page.getByRole('link', { name: 'Identify Plant' }).waitFor();
}
