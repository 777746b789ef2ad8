import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';
import { kindTab, prepareCamera } from './identification-camera';
import { button, heading } from './on-page';

const app = prepareApplication();
const { openCamera, takePhoto, choosePhotos, uploads } = prepareCamera(app);

const kinds = [
  { kind: 'Plant', path: '/identify', photo: 'monstera', name: 'Swiss Cheese Plant' },
  { kind: 'Mushroom', path: '/mushroom/identify', photo: 'fly-agaric', name: 'Fly Agaric' },
  { kind: 'Weed', path: '/weed/identify', photo: 'dandelion', name: 'Dandelion' },
  { kind: 'Disease', path: '/disease-identify', photo: 'root-rot', name: 'Root Rot' },
  { kind: 'Toxicity', path: '/toxicity/identify', photo: 'english-ivy', name: 'English Ivy' },
  { kind: 'Tree', path: '/tree/identify', photo: 'english-oak', name: 'English Oak' },
];

test('every kind is identified from a file and by the camera, and each photo is sent once', async () => {
  const fromFiles = async () => {
    const page = await openCamera();
    for (const { kind, photo, name } of kinds) {
      await kindTab(page, kind).click();
      await choosePhotos(page, photo);
      await heading(page, name).waitFor();
      await page.goBack();
    }
  };
  // The test camera shows no plant, so there are always several candidates. Where a guess could harm, there is none.
  const byCamera = async () => {
    const page = await openCamera();
    for (const { kind } of kinds) {
      await kindTab(page, kind).click();
      await takePhoto(page);
      if (['Mushroom', 'Toxicity'].includes(kind))
        await page.getByText('No Identification Results').waitFor();
      else await heading(page, 'Potential Results').waitFor();
      await button(page, 'Retake').click();
    }
  };
  await Promise.all([fromFiles(), byCamera()]);
  for (const { path } of kinds) assert.deepEqual(await uploads(path), [['image0.jpg'], ['image0.jpg']], path);
});

test('photos of a set are sent together; the candidates are judged once, and one opens its page', async () => {
  const page = await openCamera();
  await page.getByRole('radio', { name: 'Multiple' }).click();
  await button(page, 'Take a Photo').click();
  await button(page, 'Delete').waitFor();
  await choosePhotos(page, 'monstera', 'rose');
  await heading(page, 'Potential Results').waitFor();
  assert.deepEqual(await uploads('/identify'), [['image0.jpg', 'image1.jpg', 'image2.jpg']]);

  await button(page, 'Dislike').click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Submit').dblclick();
  await heading(page, 'Send Feedback').waitFor({ state: 'detached' });

  await page.getByText('Swiss Cheese Plant').dblclick();
  await heading(page, 'Swiss Cheese Plant').waitFor();
  await heading(page, 'Potential Results').waitFor({ state: 'detached' });
  await page.goBack();
  await button(page, 'Identify').waitFor();
  assert.equal((await app.waitForEvent('analytics', 'btn_potential_feedback_submit')).length, 1);
});

test('the camera opens within a second of the press', async () => {
  const times: number[] = [];
  // Other tests keep the machine busy: one quick opening shows that the application itself isn't slow.
  while (times.length < 5 && !times.some((time) => time < 1000)) {
    const page = await app.openAsUser();
    await button(page, 'Identify').waitFor();
    const opening = page.evaluate(timeUntilCamera);
    await button(page, 'Identify').click();
    times.push(await opening);
    await page.context().close();
  }
  assert.ok(Math.min(...times) < 1000, `It took ${times.map(Math.round)} ms`);
});

/** Runs in the page: the time from the next press until the shutter is there. */
const timeUntilCamera = () =>
  new Promise<number>((resolve) => {
    const once = { capture: true, once: true };
    addEventListener(
      'pointerdown',
      ({ timeStamp }) =>
        new MutationObserver((_, observer) => {
          if (!document.querySelector('[aria-label="Take a Photo"]')) return;
          observer.disconnect();
          resolve(performance.now() - timeStamp);
        }).observe(document, { childList: true, subtree: true }),
      once,
    );
  });
