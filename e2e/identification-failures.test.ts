import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';
import { kindTab, prepareCamera } from './identification-camera';
import { button, heading } from './on-page';

const app = prepareApplication();
const { openCamera, takePhoto, choosePhotos, uploads } = prepareCamera(app);

test('whoever finds nothing can try again with the same kind', async () => {
  const nothing = { method: 'POST', times: 1, body: { success: true, time: '', data: [] } };
  await app.answer({ path: '/disease-identify', ...nothing }, { path: '/weed/identify', ...nothing });
  const page = await openCamera();
  for (const { kind, photo, title, retry, name } of [
    {
      kind: 'Disease',
      photo: 'rust',
      name: 'Rust',
      title: 'We couldn’t find any diseases',
      retry: 'Identify Again',
    },
    {
      kind: 'Weed',
      photo: 'dandelion',
      name: 'Dandelion',
      title: 'No Identification Results',
      retry: 'Retake',
    },
  ]) {
    await kindTab(page, kind).click();
    await choosePhotos(page, photo);
    await page.getByText(title).waitFor();
    await button(page, retry).click();
    await choosePhotos(page, photo);
    await heading(page, name).waitFor();
    await page.goBack();
  }
});

test('without credit nothing is sent', async () => {
  const credits = [{ creditType: 'IDENTIFY', balance: 0, lastBalanceRefillDate: '' }];
  await app.answer({ path: '/user/credit', body: { success: true, time: '', data: { credits } } });
  const page = await openCamera();
  await takePhoto(page);
  await button(page, 'Got it!').click();
  await button(page, 'Take a Photo').waitFor();
  assert.deepEqual(await uploads('/identify'), []);
});

test('a slow answer is waited for, and its loss is told once the connection is back', async () => {
  await app.answer({ path: '/identify', method: 'POST', delayMs: 5000, status: 0 });
  const page = await openCamera();
  await takePhoto(page);
  await page.getByText('Identifying plant').waitFor();
  await app.setDevice({ connection: { type: 'none', isConnected: false, isInternetReachable: false } });
  await page.getByText('You are offline').waitFor();
  await app.setDevice({ connection: null });
  await button(page, 'Try Again').click();
  await page.getByText('We couldn’t identify your plant').waitFor();
});

test('a camera that was opened above another one leaves that one working', async () => {
  const page = await openCamera();
  await kindTab(page, 'Disease').click();
  await button(page, 'Explore Disease').click();
  await page.getByPlaceholder('Search for problems').fill('zzzz');
  await page.getByRole('link', { name: 'the camera' }).click();
  await button(page, 'Take a Photo').waitFor();
  await page.goBack();
  await page.goBack();
  await takePhoto(page);
  await heading(page, 'Potential Results').waitFor();
});

test('whoever goes back while a set is processed has sent it once', async () => {
  const page = await openCamera();
  await page.getByRole('radio', { name: 'Multiple' }).click();
  await choosePhotos(page, 'monstera', 'rose', 'tulip');
  await page.getByText('Analyzing image').waitFor();
  await page.goBack();
  await button(page, 'Take a Photo').click();
  await button(page, 'Delete').waitFor();
  assert.equal(await button(page, 'Delete').count(), 1);
  assert.equal((await uploads('/identify')).length, 1);
});

test('a browser that is slow with its camera, and silent about the permission, takes the photo all the same', async () => {
  const page = await app.openAsUser();
  await page.evaluate(() => {
    navigator.permissions.query = () => Promise.reject(new TypeError('Unknown name: camera'));
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wishes) => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return open(wishes);
    };
  });
  await button(page, 'Identify').click();
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  await button(page, 'Take a Photo').click();
  await heading(page, 'Potential Results').waitFor();
});
