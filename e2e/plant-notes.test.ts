import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { FileChooser, Locator, Page } from 'playwright-core';
import sharp from 'sharp';
import { LONGEST_WAIT, prepareApplication } from './application';
import { answerAlert, press, write } from './on-page';
import { searchPlant } from './search-plant';

const app = prepareApplication();

/** As a phone's camera leaves it: lying on its side, with the place where it was taken. */
const phonePhoto = () =>
  sharp('services/pictures/lavender.webp')
    .resize(4000, 3000)
    .withExif({ IFD3: { GPSLatitude: '38/1 43/1 20/1', GPSLatitudeRef: 'N' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer();

async function pickPhoto(page: Page, opener: Locator, photo: Parameters<FileChooser['setFiles']>[0]) {
  await opener.click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Photos', { exact: true }).click();
  await (await chooser).setFiles(photo);
}

/** The photos of the notes that have really been drawn. */
const countPhotos = (page: Page) =>
  page
    .locator('img[src*="plant-note-images"]')
    .evaluateAll((photos) => photos.filter((photo) => (photo as HTMLImageElement).naturalWidth > 0).length);

async function waitForPhotos(page: Page, count: number) {
  const deadline = Date.now() + LONGEST_WAIT;
  while ((await countPhotos(page)) !== count) {
    assert(Date.now() < deadline, `${await countPhotos(page)} photos in place of ${count}`);
    await page.waitForTimeout(50);
  }
}

test('a note with a photo is there after a reload, sent or not, gets a second photo, and goes', async () => {
  const page = await app.openAsUser('/search');
  await searchPlant(page, 'lavender');
  await page.getByRole('button', { name: /Lavandula/ }).click();
  await press(page, 'Save to My Garden');
  await page.getByRole('group', { name: 'My Garden, 0 plants' }).getByRole('button').click();
  await page.getByText('Plant Notes').click();
  await page.getByText('No Notes').waitFor();

  // The page still moves while the first letters come.
  await page.getByPlaceholder('Type anything...').click();
  await page.mouse.wheel(0, -300);
  await page.keyboard.type('In bloom at last', { delay: 20 });
  await pickPhoto(page, page.getByRole('button', { name: 'Add', exact: true }), {
    name: 'IMG_1.jpg',
    mimeType: 'image/jpeg',
    buffer: await phonePhoto(),
  });
  await waitForPhotos(page, 1);

  await page.reload();
  await page.getByText('Plant Notes').click();
  await waitForPhotos(page, 1);
  await press(page, 'Submit');
  await page.getByText('In bloom at last').waitFor();

  await page.reload();
  await page.getByText('Plant Notes').click();
  await page.getByText('In bloom at last').waitFor();
  await waitForPhotos(page, 1);
  const address = await page.locator('img[src*="plant-note-images"]').getAttribute('src');
  const stored = await sharp(await (await page.request.get(address!)).body()).metadata();
  assert.deepEqual([stored.width, stored.height, stored.exif], [2000, 2667, undefined]);

  await press(page, 'Select an action');
  await press(page, 'Edit');
  await write(page.getByPlaceholder('Type your note here'), 'In bloom, and full of bees');
  await pickPhoto(
    page,
    page.getByRole('button', { name: 'Photos' }).first(),
    'services/pictures/lavender-2.webp',
  );
  await press(page, 'Done');
  await page.getByText('In bloom, and full of bees').waitFor();
  await waitForPhotos(page, 2);

  await press(page, 'Select an action');
  await press(page, 'Delete');
  await answerAlert(page, 'OK');
  await page.getByText('No Notes').waitFor();
});
