import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { gardenPlant } from '../src/features/my-garden/testing/garden-plant';
import { LONGEST_WAIT, prepareApplication } from './application';
import { prepareCamera } from './identification-camera';
import { answerAlert, heading, holdBack, press, visit, write } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text }).waitFor();

async function startAtGarden(page: Page) {
  await visit(page, '/');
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
  await write(page.getByPlaceholder('Group Name'), 'Balcony');
  await press(page, 'Continue');
  await page.getByRole('group', { name: 'My Garden, 0 plants' }).getByRole('button').click();
  await toast(page, 'Plant Added to My Garden');
  await page.getByText('Care Guide').waitFor();

  await startAtGarden(page);
  await openOptions(page, 'English Lavender, Lavandula angustifolia');
  await press(page, 'Edit Name');
  await write(page.getByPlaceholder('Enter plant name'), 'Lavinia');
  await press(page, 'Continue');
  await toast(page, 'Plant name changed to "Lavinia"');
  await openOptions(page, 'Lavinia, Lavandula angustifolia');
  await press(page, 'Change Group');
  await page.getByRole('button', { name: /Balcony/ }).click();
  await toast(page, 'Plant Added to "Balcony"');

  await openOptions(page, 'Lavinia, Lavandula angustifolia');
  await press(page, 'Delete Plant');
  await answerAlert(page, 'OK');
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

test('plants come from a photo and from a category, one of them leaves through its settings', async () => {
  const { openCamera, choosePhotos } = prepareCamera(app);
  const page = await openCamera({ review: { hasEngagedCustomReview: false } });
  // The question for stars comes after two seconds, on a slow machine before anything could be pressed.
  await page.evaluate(() => {
    const { setTimeout } = window;
    window.setTimeout = ((run: () => void, ms?: number) =>
      ms === 2000 ? addEventListener('ask', run) : setTimeout(run, ms)) as typeof setTimeout;
  });
  await choosePhotos(page, 'monstera');
  await press(page, 'Save to My Garden');
  await heading(page, 'Choose a Garden').waitFor();
  // It comes in between, and leaves the choice of a group as it was.
  await page.evaluate(() => dispatchEvent(new Event('ask')));
  await heading(page, 'Rate Us').waitFor();
  await page.keyboard.press('Escape');
  await heading(page, 'Rate Us').waitFor({ state: 'detached' });
  await page.getByRole('group', { name: 'My Garden, 0 plants' }).getByRole('button').click();
  await toast(page, 'Plant Added to My Garden');

  await visit(page, '/plant-categories?id=2&title=Flowers');
  const saveLavender = async () => {
    await page
      .getByRole('group', { name: /^English Lavender/ })
      .getByRole('button')
      .click();
    await page.getByRole('group', { name: 'My Garden, 1 plants' }).getByRole('button').click();
  };
  // Refused before the sheet that shows the progress is there.
  const full = { status: 409, body: { data: '99c83e7c-d14f-4553-83d4-a71bef66eec0' } };
  await app.answer({ service: 'api', method: 'POST', path: '/my-garden/plant', times: 1, ...full });
  await saveLavender();
  await toast(page, 'Your group has reached the maximum plant amount');
  for (const sheet of ['Choose a Garden', 'Saving the Plant']) {
    await heading(page, sheet).waitFor({ state: 'detached' });
  }
  await saveLavender();
  await toast(page, 'Plant Added to My Garden');

  await startAtGarden(page);
  const monstera = page.getByRole('group', { name: /^Swiss Cheese Plant, / });
  await page.getByRole('group', { name: /^English Lavender, / }).waitFor();
  await monstera.click();
  await press(page, 'Care Settings');
  await press(page, 'Retire Plant');
  await answerAlert(page, 'OK');
  await toast(page, 'Plant Retired');
  await press(page, 'Close');
  await monstera.waitFor({ state: 'detached' });
  assert.deepEqual(await changes(), [
    'POST Swiss Cheese Plant in 0',
    'POST English Lavender in 0',
    'POST English Lavender in 0',
    'DELETE',
  ]);
});

test('a group whose sheet was closed before the server answered leaves its name to nobody', async () => {
  const page = await app.openAsUser('/plant-detail?id=1');
  await press(page, 'Save to My Garden');
  await press(page, 'New Group');
  await press(page, 'Continue');
  const name = page.getByPlaceholder('Group Name');
  await name.fill('Balcony');
  const sendGroup = await holdBack(page, '**/my-garden/group');
  const sent = page.waitForRequest('**/my-garden/group');
  await press(page, 'Continue');
  await sent;
  await page.keyboard.press('Escape');
  await name.waitFor({ state: 'detached' });
  sendGroup();
  await toast(page, 'Created "Balcony".');
  await press(page, 'New Group');
  assert.equal(await name.inputValue(), '');
});

test('a name just typed is still there when the server has failed', async () => {
  const page = await app.openAsUser();
  await startAtGarden(page);
  await app.answer({ service: 'api', method: 'POST', path: '/my-garden/group', status: 503, times: 1 });
  await press(page, 'New Group');
  await press(page, 'Continue');
  const name = page.getByPlaceholder('Group Name');
  await name.fill('Terrace');
  await press(page, 'Continue');
  await press(page, 'Got it!');
  assert.equal(await name.inputValue(), 'Terrace');
  await press(page, 'Continue');
  const card = await page.getByRole('group', { name: 'Terrace, 0 plants' }).elementHandle();
  // Beside the first group it has no room.
  await page.waitForFunction((card) => card && card.getBoundingClientRect().right <= innerWidth, card);
});

/** Scrolls down a long list until it has shown everything, and sees to it that nothing is there twice at a time. */
async function scrollThrough(page: Page, list: Locator, count: number) {
  await list.first().waitFor();
  await page.mouse.move(200, 600);
  const seen = new Set<string>();
  while (seen.size < count) {
    const labels = await list.evaluateAll((rows) => rows.map((row) => row.getAttribute('aria-label') ?? ''));
    assert.equal(new Set(labels).size, labels.length, `shown twice: ${labels}`);
    const known = seen.size;
    for (const label of labels) seen.add(label);
    // The next page may be on its way.
    if (seen.size === known) await page.waitForTimeout(50);
    await page.mouse.wheel(0, 300);
  }
}

test('a large garden and a long history show each plant once', { timeout: 2 * LONGEST_WAIT }, async () => {
  const ofMany = (count: number) => Array.from({ length: count }, (_, index) => index);
  const plants = ofMany(300).map((number) =>
    // The first group has some pages; the other plants are shared out.
    gardenPlant(`Plant ${number}`, { groupId: String(number < 35 ? 0 : 1 + (number % 19)) }),
  );
  const plantsOf = (group: number) => plants.filter(({ groupId }) => groupId === String(group));
  const groups = ofMany(20).map((id) => ({
    id,
    name: `Group ${id}`,
    status: 1,
    count: plantsOf(id).length,
    updatedAt: null,
    plants: plantsOf(id).map(({ _id, thumbnail: { url } }) => ({ id: _id, thumbnail: { url } })),
  }));
  const snaps = ofMany(200).map((number) => ({
    _id: `${number}`,
    processId: `${number}`,
    createdAt: new Date(number * 1e8).toISOString(),
    result: { id: number, name: `Snap ${number}`, botanicalName: '', thumbnail: { url: '' } },
  }));
  const answer = (path: string, data: object[]) => ({
    service: 'api',
    method: 'GET',
    path,
    body: { success: true, time: '', data },
  });
  await app.answer(
    answer('/my-garden/plant', plants),
    answer('/my-garden/group', groups),
    answer('/identify/history', snaps),
    ...ofMany(4).map((page) =>
      answer(
        `/my-garden/plant/0?page=${page + 1}&pageLimit=10`,
        plantsOf(0).slice(page * 10, page * 10 + 10),
      ),
    ),
  );

  const page = await app.openAsUser();
  await startAtGarden(page);
  await scrollThrough(page, page.getByRole('group', { name: /^Plant \d+, / }), plants.length);

  await page.getByRole('tab', { name: 'Snap History' }).click();
  await scrollThrough(page, page.getByRole('button', { name: /^Delete: Snap/ }), snaps.length);

  await page.getByRole('tab', { name: 'My Garden' }).first().click();
  await page.getByRole('group', { name: 'Group 0, 35 plants' }).click();
  await scrollThrough(page, page.getByRole('group', { name: /^Plant \d+$/ }), 35);
});
