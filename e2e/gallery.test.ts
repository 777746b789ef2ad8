import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';
import { write } from './on-page';

const app = prepareApplication();

test('the gallery draws every component in all its states, and leads to each', async () => {
  const page = await app.openAsNewUser('/gallery');
  await page.getByRole('heading', { name: 'MaintenanceSheet' }).waitFor();
  assert.deepEqual(await page.getByText('This state failed').allTextContents(), []);

  await page.getByRole('link', { name: 'Colours' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('link', { name: 'Colours' }).waitFor();
});

test('a cleared search field keeps the cursor', async () => {
  const page = await app.openAsNewUser('/gallery?only=Header');
  await page.getByRole('button', { name: 'Search plants' }).click();
  const field = page.getByPlaceholder('Search plants');
  await field.fill('Rose');
  await page.getByRole('button', { name: 'Reset' }).click();
  await page.keyboard.type('Fern');
  assert.equal(await field.inputValue(), 'Fern');
});

test('a password goes on where it was, also after a look at it, or at another window', async () => {
  const page = await app.openAsNewUser('/gallery?only=Sign-in window');
  const field = page.getByPlaceholder('Password');
  await write(field, 'garden');
  await page.getByRole('switch', { name: 'Show password' }).click();
  await page.keyboard.type('-gn');
  // The browser tells the field of other windows by the same events, and leaves it the focus.
  await field.dispatchEvent('focusout');
  await field.dispatchEvent('focusin');
  await page.keyboard.type('ome');
  assert.equal(await field.inputValue(), 'garden-gnome');
});

test('a long title ends before the button beside it', async () => {
  const page = await app.openAsNewUser('/gallery?only=Header', { viewport: { width: 360, height: 800 } });
  const title = await page.getByText(/^Variegated Swiss cheese plant/).boundingBox();
  const action = await page.getByText('Save as New').boundingBox();
  assert.ok(title && action && title.x + title.width < action.x, JSON.stringify({ title, action }));
});

test('letters that a face lacks are drawn in its weight, and its own are not thickened', async () => {
  const page = await app.openAsNewUser('/gallery?only=Text');
  for (const weight of ['regular', 'semibold', 'bold', 'black']) {
    const [asked, registered] = await page
      .getByText(`${weight}, in italics`, { exact: true })
      .evaluate((text) => {
        const { fontFamily, fontWeight } = getComputedStyle(text);
        const name = fontFamily.split(',')[0];
        let registered: string | undefined;
        document.fonts.forEach((face) => {
          if (face.family === name) registered = face.weight;
        });
        return [fontWeight, registered];
      });
    assert.equal(asked, registered, weight);
  }
});

test('a video fades in once it has a picture', async () => {
  const page = await app.openAsNewUser('/gallery?only=Video');
  await page.locator('video').waitFor({ state: 'attached' });
  await page.waitForFunction(() => {
    const frame = document.querySelector('video')?.parentElement;
    return frame && getComputedStyle(frame).opacity === '1';
  });
});

for (const { width, height, deviceScaleFactor, text, button } of [
  { width: 393, height: 852, deviceScaleFactor: 2, text: ['18px', '22.5px'], button: 60 },
  { width: 360, height: 800, deviceScaleFactor: 3, text: ['16px', '20px'], button: 56 },
]) {
  test(`sizes follow a phone of ${width} × ${height}`, async () => {
    const viewport = { width, height };
    const page = await app.openAsNewUser('/gallery?only=Button', { viewport, deviceScaleFactor });
    const label = page.getByText('Add to my garden');
    const style = await label.evaluate((element) => {
      const { fontSize, lineHeight } = getComputedStyle(element);
      return [fontSize, lineHeight];
    });
    assert.deepEqual(style, text);
    const box = await page.getByRole('button', { name: 'Add to my garden' }).boundingBox();
    assert.equal(box?.height, button);
  });
}
