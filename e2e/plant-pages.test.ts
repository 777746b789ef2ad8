import assert from 'node:assert/strict';
import { join } from 'node:path';
import { test } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { prepareApplication } from './application';
import { heading, holdBack } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

const tabBars = (page: Page) => page.getByRole('button', { name: 'Identify', exact: true });
const topOf = async (locator: Locator) => (await locator.boundingBox())?.y ?? Number.NaN;

/** Waits until a picture at such an address has arrived and is on show. */
const picture = (page: Page, address: RegExp) =>
  page.waitForFunction(
    (pattern) =>
      Array.from(document.images).some(
        ({ currentSrc, naturalWidth }) => naturalWidth > 0 && new RegExp(pattern).test(currentSrc),
      ),
    address.source,
  );

const listedPlant = (id: number, name: string) => ({
  id,
  name,
  botanicalName: 'Planta',
  thumbnail: { formats: null },
});

async function openLavender(page: Page) {
  await searchPlant(page, 'lavender');
  await page.getByRole('button', { name: /Lavandula/ }).click();
  await heading(page, 'English Lavender').waitFor();
}

test('a photo of a plant leads to its page, and from there back to the camera', async () => {
  const page = await app.openAsUser();
  await page.getByRole('button', { name: 'Identify', exact: true }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Photos' }).click();
  await (await chooser).setFiles(join('services', 'pictures', 'monstera.webp'));

  await heading(page, 'Swiss Cheese Plant').waitFor();
  await page.getByRole('radio', { name: 'Like', exact: true }).click();
  // As a busy browser would, it takes its time to go back.
  const start = await page.evaluate(() => {
    const go = history.go.bind(history);
    history.go = (delta) => setTimeout(go, 300, delta);
    return performance.timeOrigin;
  });
  await page.getByRole('button', { name: 'Close' }).click();
  // Back at the camera, for the next plant.
  await page.getByRole('button', { name: 'Photos' }).waitFor();
  await page.waitForTimeout(1500);
  assert.equal(await page.evaluate(() => performance.timeOrigin), start);
});

test('a found plant shows a small picture until the large one is there, and its text stays in place', async () => {
  const page = await app.openAsUser('/search');
  const sendPictures = await holdBack(page, /\/pictures\/lavender[\w-]*\.webp/);
  await openLavender(page);

  await picture(page, /thumbnail\/lavender\.webp/);
  const before = await topOf(heading(page, 'English Lavender'));
  sendPictures();
  await picture(page, /pictures\/lavender\.webp/);
  assert.equal(await topOf(heading(page, 'English Lavender')), before);
});

test('the badges of a plant lead to its sections', async () => {
  const page = await app.openAsUser('/plant-detail?id=1');
  for (const [badge, title] of [
    ['Requirements', 'Care Requirements'],
    ['FAQ', 'FAQ'],
    ['Overview', 'Overview'],
  ] as const) {
    await page.getByRole('button', { name: badge, exact: true }).dispatchEvent('click');
    const section = heading(page, title);
    await section.waitFor();
    await page.waitForFunction(
      (element) => Math.abs((element as Element).getBoundingClientRect().top - 20) < 15,
      await section.elementHandle(),
    );
  }
});

test('a plant opened again is asked for again, and its picture is not', async () => {
  const page = await app.openAsUser('/search');
  const network = await page.context().newCDPSession(page);
  await network.send('Network.enable');
  let fetched = 0;
  network.on('Network.responseReceived', ({ response }) => {
    if (response.url.endsWith('/pictures/lavender.webp') && !response.fromDiskCache) fetched++;
  });

  await openLavender(page);
  await picture(page, /pictures\/lavender\.webp/);
  await page.getByRole('button', { name: 'Close' }).click();
  await heading(page, 'English Lavender').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /Lavandula/ }).click();
  await heading(page, 'English Lavender').waitFor();
  await picture(page, /pictures\/lavender\.webp/);

  assert.equal((await app.requests('/plants/')).filter(({ path }) => /^\/plants\/\d+$/.test(path)).length, 2);
  assert.equal(fetched, 1);
});

test('a category of 500 plants, scrolled fast, shows each once, leads to its page and keeps its place', async () => {
  const total = 500;
  const pageSize = 20;
  const plant = (index: number) => listedPlant(total + 1 - index, `Plant ${String(index).padStart(3, '0')}`);
  const pages = Array.from({ length: total / pageSize }, (_, index) => ({
    path: `/plants?category=2&page=${index + 1}`,
    delayMs: 30,
    body: {
      success: true,
      time: '',
      data: Array.from({ length: pageSize }, (_, row) => plant(index * pageSize + row)),
      meta: { pagination: { page: index + 1, pageSize, pageCount: total / pageSize, total } },
    },
  }));
  await app.answer(...pages);
  const page = await app.openAsUser('/plant-categories?id=2&title=Flowers');
  await page.getByText('Plant 000').waitFor();

  const row = (index: number) => page.getByText(plant(index).name);
  const rowHeight = (await topOf(row(1))) - (await topOf(row(0)));
  await page.mouse.move(200, 500);
  while (!(await row(total - 1).isVisible())) await page.mouse.wheel(0, 3000);
  const listHeight = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('div')).map(({ scrollHeight }) => scrollHeight)),
  );
  assert.equal(Math.round(listHeight / rowHeight), total);
  const asked = (await app.requests('/plants?category=2')).map(({ path }) => /page=(\d+)/.exec(path)?.[1]);
  assert.deepEqual(
    asked,
    pages.map((_, index) => String(index + 1)),
  );

  await row(total - 1).scrollIntoViewIfNeeded();
  const place = await topOf(row(total - 1));
  await row(total - 1).click();
  await heading(page, 'Golden Pothos').waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await row(total - 1).waitFor();
  assert.equal(await topOf(row(total - 1)), place);
});

test('each search of a category begins at its best match', async () => {
  const ferns = Array.from({ length: 40 }, (_, index) => listedPlant(index + 1, `Fern ${index + 1}`));
  await app.answer(
    { path: '/search?plantName=fer', body: { success: true, time: '', data: ferns } },
    { path: '/search?plantName=fern', body: { success: true, time: '', data: ferns.toReversed() } },
  );
  const page = await app.openAsUser('/plant-categories?id=2&title=Ferns');
  // Home lies beneath, with a field of its own that counts until the category covers it.
  await page.getByText('Ferns').waitFor();
  await page.getByRole('textbox').fill('fer');
  await page.getByText('Fern 1', { exact: true }).waitFor();
  await page.mouse.move(200, 500);
  while (!(await page.getByText('Fern 20', { exact: true }).isVisible())) await page.mouse.wheel(0, 500);

  await page.getByRole('textbox').fill('fern');
  await page.waitForFunction(() => {
    const names = Array.from(document.querySelectorAll('div'));
    const top = names.find(({ textContent }) => textContent === 'Fern 40')?.getBoundingClientRect().top;
    return top !== undefined && top > 0 && top < 300;
  });
});

for (const address of ['/disease-detail?id=1', '/plant-detail']) {
  test(`${address} leads home when there is nothing to show`, async () => {
    await app.answer({ path: '/diagnoses/1', status: 404, body: {} });
    const page = await app.openAsUser(address);
    // Home is beneath the page and shows before it, so only the history tells that the page was there.
    await page.waitForFunction(`navigation.entries().some(({ url }) => url.endsWith('${address}'))`);
    await page.waitForURL('**/home');
    await tabBars(page).waitFor();
    assert.equal(await tabBars(page).count(), 1);
  });
}
