import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { LONGEST_WAIT, prepareApplication } from './application';
import { button, press, visit } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const task = (page: Page, name: RegExp) => page.getByRole('group', { name });

async function savePlant(page: Page, text: string, botanicalName: RegExp) {
  await visit(page, '/search');
  await searchPlant(page, text);
  await page.getByRole('button', { name: botanicalName }).click();
  await press(page, 'Save to My Garden');
  await page
    .getByRole('group', { name: /^My Garden, / })
    .getByRole('button')
    .click();
  await page.getByText('Care Guide').waitFor();
}

async function openTasks(page: Page) {
  await visit(page, '/');
  await page.getByRole('heading', { name: 'Trending', exact: true }).waitFor();
  await page.getByRole('tab', { name: 'My Garden' }).click();
  await page.getByText('Tasks', { exact: true }).click();
}

async function choosePlant(page: Page, name: RegExp) {
  await press(page, /^Select Plant/);
  await page.getByRole('button', { name }).last().click();
}

async function createTask(page: Page, plant: RegExp, care: string) {
  await choosePlant(page, plant);
  await press(page, /^Remind Me About/);
  await press(page, care);
  await chooseTimeAndSave(page);
}

async function chooseTimeAndSave(page: Page) {
  await chooseTime(page);
  await save(page);
}

async function chooseTime(page: Page) {
  for (const name of ['Repeat', 'Time']) {
    await press(page, new RegExp(`^${name}`));
    const picker = page.getByRole('dialog', { name, exact: true });
    await picker.waitFor();
    await page.keyboard.press('Escape');
    await picker.waitFor({ state: 'detached' });
  }
}

async function save(page: Page) {
  await press(page, 'Save');
  await button(page, 'Save').last().waitFor({ state: 'detached' });
}

test('a care task is created, moved, ticked off and deleted, and outlives a reload with a silent server', async () => {
  const page = await app.openAsUser('/search');
  await savePlant(page, 'basil', /Ocimum/);
  await savePlant(page, 'lavender', /Lavandula/);
  await page.getByText('Care Guide').click();
  await page.getByRole('button', { name: /^Water ?Select/ }).click();
  await chooseTimeAndSave(page);
  await openTasks(page);
  await press(page, 'Add Task');
  await createTask(page, /Lavender/, 'Misting');

  // Moved to the other plant, where it then is ticked off.
  await task(page, /^Mist/).click();
  await choosePlant(page, /Basil/);
  await press(page, /^Time/);
  const hour = (name: string) =>
    page.getByRole('slider', { name: 'Time: 1-12' }).getByText(name, { exact: true });
  await hour('4').dragTo(hour('1'));
  await page.getByText('4:00 AM').waitFor();
  await page.keyboard.press('Escape');
  await save(page);
  await press(page, 'Mist: Complete');
  await page.getByRole('alert').filter({ hasText: 'Tasks completed.' }).waitFor();
  await page.getByText('Sweet Basil').waitFor({ state: 'detached' });

  await app.answer({ service: 'api', path: '/my-garden/reminder', method: 'GET', delayMs: 2 * LONGEST_WAIT });
  await openTasks(page);
  await task(page, /^Water/).click();
  await press(page, 'Delete Task');
  await page.getByText('No Tasks for This Day').waitFor();

  const [reminders] = Object.values((await app.state()).reminders) as { reminderType: string }[][];
  assert.deepEqual(
    reminders?.map(({ reminderType }) => reminderType),
    ['misting'],
  );
});

/** Puts the phone aside and takes it up again. */
async function lookAgainAfter(page: Page, hours: number) {
  const turn = (state: string) =>
    page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  await page.clock.fastForward(hours * 3_600_000);
  await turn('visible');
}

test('what was ticked off is to be done again the next morning, whatever the server says', async () => {
  const page = await app.openAsUser('/search');
  await page.clock.install({ time: new Date('2030-03-30T09:00:00') });
  await savePlant(page, 'lavender', /Lavandula/);
  await page.getByText('Care Guide').click();
  await page.getByRole('button', { name: /^Water ?Select/ }).click();
  await chooseTimeAndSave(page);
  await openTasks(page);
  await press(page, 'Water: Complete');
  await page.getByText('No Tasks for This Day').waitFor();
  await page.getByRole('radio', { name: 'Sunday, 31 March' }).click();
  await lookAgainAfter(page, 1);
  await page.getByRole('radio', { name: 'Sunday, 31 March', checked: true }).waitFor();

  await app.answer({ path: '/my-garden/reminder', status: 0 });
  const quizzes = (await app.requests('/quizzes')).length;
  await lookAgainAfter(page, 48);
  await page.getByRole('radio', { name: 'Monday, 1 April', checked: true }).waitFor();
  await button(page, 'Water: Complete').waitFor();
  await app.waitForRequest('/quizzes', quizzes + 1);
});

test('a task that the server refuses is told of once, and saved with the next press', async () => {
  const page = await app.openAsUser('/search');
  await savePlant(page, 'lavender', /Lavandula/);
  await page.getByText('Care Guide').click();
  await page.getByRole('button', { name: /^Water ?Select/ }).click();
  await app.answer({ method: 'POST', path: '/my-garden/reminder', status: 500, times: 1 });
  await chooseTime(page);
  await press(page, 'Save');
  await page.getByText('We Are Under Maintenance').waitFor();
  await page.waitForTimeout(500);
  assert.equal(await page.getByRole('alert').count(), 0);

  await press(page, 'Got it!');
  await save(page);
  await page.getByRole('heading', { name: 'Plant Care' }).waitFor();
});

test('a day opens at its top, whatever was looked at before', async () => {
  const startsTomorrow = {
    createdAt: new Date(Date.now() + 86_400_000).toISOString(),
    reminderType: 'misting',
  };
  const data = Array.from({ length: 12 }, (_, index) => ({
    plantId: `${index}`,
    reminders: [
      {
        _id: `${index}`,
        plantId: `${index}`,
        userId: '',
        status: 1,
        autoRemindersEnabled: false,
        repeatInterval: { interval: 1, intervalType: 'days' },
        repeatTime: { hours: 9, minutes: 0 },
        ...(index < 6 ? startsTomorrow : { reminderType: 'watering' }),
      },
    ],
  }));
  await app.answer({ path: '/my-garden/reminder', body: { success: true, time: '', data } });
  const page = await app.openAsUser();
  await openTasks(page);
  await task(page, /^Water/)
    .last()
    .scrollIntoViewIfNeeded();
  await page.getByRole('radio', { checked: true }).press('ArrowRight');
  await page.getByText('Mist').first().waitFor();
  const place = await button(page, 'Add Task').boundingBox();
  assert.ok(place && place.y > 0);
});

/** What stands in the device's calendar, going by what it was told. */
async function mirroredTitles() {
  const titles = new Map<unknown, unknown>();
  for (const { name, params } of await app.events('calendar')) {
    if (name === 'create_event') titles.set(params?.id, params?.title);
    if (name === 'delete_event') titles.delete(params?.id);
  }
  return [...titles.values()].sort();
}

test('a slow device calendar has one event for each task, whatever is pressed meanwhile', async () => {
  await app.setDevice({ calendar: { permission: 'undetermined', delayMs: 500 } });
  const page = await app.openAsUser('/search');
  await savePlant(page, 'lavender', /Lavandula/);
  await openTasks(page);
  await press(page, 'Add First Task');
  await createTask(page, /Lavender/, 'Watering');
  const sync = page.getByRole('switch', { name: 'Sync to Device Calendar' });
  await sync.click();
  await press(page, 'Add Task');
  await createTask(page, /Lavender/, 'Misting');
  await press(page, 'Water: Complete');
  await press(page, 'Add Task');
  await createTask(page, /Lavender/, 'Rotating');
  await app.waitForEvent('calendar', 'create_event', 3);
  await openTasks(page);
  // Long enough for another pass, which the reload has begun.
  await page.waitForTimeout(4000);
  assert.deepEqual(
    await mirroredTitles(),
    ['Misting', 'Rotating', 'Watering'].map((care) => `English Lavender - ${care}`),
  );

  await sync.click();
  await app.waitForEvent('calendar', 'delete_event', 3);
  assert.deepEqual(await mirroredTitles(), []);
});

test('a vacation is planned, and its schedule printed', async () => {
  const page = await app.openAsUser('/search');
  await savePlant(page, 'lavender', /Lavandula/);
  await openTasks(page);
  await press(page, 'Add First Task');
  await createTask(page, /Lavender/, 'Watering');
  // The day's last task leaves the page behind the sheet, which must outlive it.
  await press(page, 'Water: Complete');
  await page.getByRole('switch', { name: 'Vacation Mode' }).click();
  await page.getByText('English Lavender').waitFor({ state: 'detached' });
  await press(page, 'Try it Now!');
  const sheet = page.getByRole('dialog');
  // The later of the two months beside this one.
  await press(page, /^\w+ 20\d\d$/);
  for (const day of ['10', '12']) await sheet.getByText(day, { exact: true }).click();
  await press(page, 'Next');
  const preview = page.frameLocator('iframe');
  // By keyboard: the preview is a scaled page, and a scripted click would miss in some browsers.
  await preview.getByRole('checkbox').nth(2).press('Space');
  assert.equal(await preview.getByRole('checkbox', { checked: true }).count(), 1);
  await page.emulateMedia({ media: 'print' });
  const day = preview.locator('.card').first();
  assert.equal(await day.evaluate((card) => getComputedStyle(card).breakInside), 'avoid');
  await page.emulateMedia({ media: null });
  await press(page, 'Next');
  await press(page, 'Share');
  await app.waitForEvent('analytics', 'vacation_mode_pdf_shared');
  await page.getByText('No Tasks for This Day').waitFor();
});
