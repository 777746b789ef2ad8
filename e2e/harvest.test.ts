import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

test('somebody who wants to grow tomatoes learns from home what harms them', async () => {
  await app.configure({ harvestConfig: JSON.stringify({ isActive: true, visibleItemCount: 3 }) });
  const page = await app.openAsUser();
  await page.getByRole('button', { name: 'Vegetables' }).click();

  await page.getByRole('button', { name: 'Carrot' }).waitFor();
  await page.getByRole('textbox').fill('tom');
  await page.getByRole('button', { name: 'Carrot' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Tomato' }).click();

  await page.getByRole('button', { name: 'Pests', exact: true }).click();
  await page.getByRole('button', { name: /^Aphids/ }).click();
  const sheet = page.getByRole('dialog');
  await sheet.getByText('Rinse them off with a firm jet of water').waitFor();
  await sheet.getByRole('button', { name: 'Done' }).click();
  await sheet.waitFor({ state: 'detached' });

  await page.getByRole('button', { name: 'Close' }).click();
  await page.waitForURL('**/harvest-categories?category=Vegetables');
  const [opened] = await app.waitForEvent('analytics', 'lnd_harvest_category');
  assert.equal(opened?.params?.selectedCategory, 'Vegetables');
});
