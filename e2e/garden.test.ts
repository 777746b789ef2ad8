import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text }).waitFor();

async function startAtGarden(page: Page) {
  await page.goto(new URL('/', page.url()).href);
  await heading(page, 'Trending').waitFor();
  await page.getByRole('tab', { name: 'My Garden' }).click();
}

async function openOptions(page: Page, plant: string) {
  await page.getByRole('group', { name: plant }).getByRole('button').click();
}

/** What reached the server, in order: the method and what it was told of the plant. */
async function changes() {
  const requests = await app.requests('/my-garden/plant');
  return requests
    .filter(({ method }) => method !== 'GET')
    .map(({ method, body }) => (body ? `${method} ${body.name} in ${body.groupId}` : method));
}

test('a plant is saved from search, gets a name and a group, goes and comes back, and the server hears of each once', async () => {
  const page = await app.openAsUser('/search');
  await searchPlant(page, 'lavender');
  await page.getByRole('button', { name: /Lavandula/ }).click();
  await press(page, 'Save to My Garden');
  await press(page, 'New Group');
  await press(page, 'Continue');
  await page.getByPlaceholder('Group Name').fill('Balcony');
  await press(page, 'Continue');
  await page.getByRole('group', { name: 'My Garden, 0 plants' }).getByRole('button').click();
  await toast(page, 'Plant Added to My Garden');
  await page.getByText('Care Guide').waitFor();

  await startAtGarden(page);
  await openOptions(page, 'English Lavender, Lavandula angustifolia');
  await press(page, 'Edit Name');
  await page.getByPlaceholder('Enter plant name').fill('Lavinia');
  await press(page, 'Continue');
  await toast(page, 'Plant name changed to "Lavinia"');
  await openOptions(page, 'Lavinia, Lavandula angustifolia');
  await press(page, 'Change Group');
  await page.getByRole('button', { name: /Balcony/ }).click();
  await toast(page, 'Plant Added to "Balcony"');

  await openOptions(page, 'Lavinia, Lavandula angustifolia');
  await press(page, 'Delete Plant');
  await press(page, 'OK');
  await heading(page, 'Your Garden is Empty').waitFor();
  await press(page, 'Undo');
  await page.getByRole('group', { name: 'Balcony, 1 plants' }).waitFor();

  await startAtGarden(page);
  await page.getByRole('group', { name: 'Lavinia, Lavandula angustifolia' }).waitFor();
  const [group] = (await app.requests('/my-garden/plant')).flatMap(({ method, body }) =>
    method === 'PUT' && body.groupId !== '0' ? [body.groupId] : [],
  );
  assert.deepEqual(await changes(), [
    'POST English Lavender in 0',
    'PUT Lavinia in 0',
    `PUT Lavinia in ${group}`,
  ]);
});

test('a group of many pages shows each plant once', async () => {
  const page = await app.openAsUser();
  await startAtGarden(page);
  const thumbnail = {
    ...{
      id: 1,
      name: 'a',
      alternativeText: null,
      caption: null,
      width: 1,
      height: 1,
      formats: {},
      hash: 'a',
    },
    ...{ ext: '.webp', mime: 'image/webp', size: 1, url: '/pictures/lavender.webp', previewUrl: null },
    ...{ provider: 'local', createdAt: '', updatedAt: '' },
  };
  const plants = Array.from({ length: 35 }, (_, index) => ({
    ...{
      _id: `plant-${index}`,
      name: `Plant ${index}`,
      strapiKey: `${index}`,
      cmsName: '',
      botanicalName: '',
    },
    ...{ thumbnail, userId: '', groupId: '0', status: 1, createdAt: '', updatedAt: '' },
  }));
  await app.answer(
    ...[1, 2, 3, 4].map((number) => ({
      ...{ service: 'api', method: 'GET', path: `/my-garden/plant/0?page=${number}&pageLimit=10` },
      body: { success: true, time: '', data: plants.slice((number - 1) * 10, number * 10) },
    })),
  );
  await page.getByRole('group', { name: /^My Garden, / }).click();
  const tile = (name: string) => page.getByRole('group', { name, exact: true });
  await tile('Plant 0').waitFor();

  const seen = new Set<string>();
  await page.mouse.move(200, 500);
  while (!seen.has('Plant 34')) {
    const labels = await page
      .getByRole('group', { name: /^Plant \d+$/ })
      .evaluateAll((tiles) => tiles.map((element) => element.getAttribute('aria-label') ?? ''));
    assert.equal(new Set(labels).size, labels.length, `shown twice: ${labels}`);
    for (const label of labels) seen.add(label);
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  }
  assert.equal(seen.size, 35);
});
