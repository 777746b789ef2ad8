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

test('the harvest stands at its top again after a search', async () => {
  const data = Array.from({ length: 40 }, (_, id) => ({ id, name: `Bean ${id}`, category: 'Vegetables' }));
  await app.answer({ path: '/home-harvest-plants', body: { success: true, time: '', data } });
  const page = await app.openAsUser('/harvest-categories');
  const first = page.getByText('Bean 0', { exact: true });
  await first.waitFor();
  await page.getByRole('textbox').fill('30');
  await first.waitFor({ state: 'detached' });
  await page.getByRole('textbox').fill('');
  await first.waitFor();
});
