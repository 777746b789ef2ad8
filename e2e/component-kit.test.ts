import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();
const openGallery = (title: string) => app.openAsUser(`/gallery?only=${encodeURIComponent(title)}`);

test('a flow shows its toasts above itself, steps back and closes from any step', async () => {
  const page = await openGallery('Flow modal');
  await page.getByRole('button', { name: 'Open the flow' }).click();
  const flow = page.getByRole('dialog');
  const goOn = async (step: string) => {
    await flow.getByRole('button', { name: 'Continue' }).last().click();
    await flow.getByText(step).waitFor();
  };
  await goOn('Step 2 of 3');
  await goOn('Step 3 of 3');
  await goOn('We sent it again');
  await flow.getByRole('button', { name: 'Done' }).click();
  await flow.getByText('We sent it again').waitFor({ state: 'detached' });

  await flow.getByRole('button', { name: 'Back' }).click();
  await flow.getByText('Step 2 of 3').waitFor();
  await page.keyboard.press('Escape');
  await flow.waitFor({ state: 'detached' });
});

test('a sheet takes what is typed as it is typed, and gives the keyboard back', async () => {
  const page = await openGallery('Option sheet');
  const opener = page.getByRole('button', { name: 'Ask for a name' });
  await opener.focus();
  await page.keyboard.press('Enter');
  await page.locator('input:focus').waitFor();

  await page.keyboard.press('Home');
  await page.keyboard.type('My sunny ');
  const field = page.getByRole('textbox', { name: 'Rename group' });
  assert.equal(await field.inputValue(), 'My sunny Balcony');
  await page.keyboard.type('and airy');
  assert.equal(await field.inputValue(), 'My sunny and Balcony');

  await page.keyboard.press('Enter');
  await field.waitFor({ state: 'detached' });
  assert.ok(await opener.evaluate((element) => element === document.activeElement));

  await page.getByRole('button', { name: 'Open the options' }).click();
  await page.getByText('Living room').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Living room').waitFor({ state: 'detached' });
});

test('a slider follows the mouse and the keyboard, and keeps its place in another unit', async () => {
  const page = await openGallery('Slider');
  const humidity = page.getByRole('slider', { name: 'Humidity' });
  await page.getByText('Reported: 40').waitFor();
  await humidity.hover();
  await page.mouse.down();
  await page.mouse.move(390, 400, { steps: 5 });
  await page.mouse.up();
  await page.getByText('Reported: 100').waitFor();
  await humidity.press('ArrowLeft');
  await humidity.press('ArrowLeft');
  await page.getByText('Reported: 98').waitFor();
  await humidity.press('Home');
  await page.getByText('Reported: 0').waitFor();

  await page.getByRole('radio', { name: 'in' }).press('Space');
  await page.getByText('11in').waitFor();
});

test('who has pressed beside a sheet can go on half a second later, however hastily', async () => {
  const page = await openGallery('Sheet');
  const opener = page.getByRole('button', { name: 'Open a sheet' });
  const sheet = page.getByRole('dialog', { name: 'Name your plant' });
  const { x, y } = (await opener.boundingBox())!;
  await opener.click();
  await sheet.getByRole('button', { name: 'Next' }).click({ trial: true });
  await page.mouse.click(x + 200, 20);
  // This one still meets the sheet on its way out.
  await page.waitForTimeout(100);
  await page.mouse.click(x + 20, y + 20);
  await page.waitForTimeout(400);
  await page.mouse.click(x + 20, y + 20);
  await page.waitForTimeout(1000);
  assert.ok(await sheet.isVisible());
});

test('a sheet that closes goes, however long a finger holds on to it', async () => {
  const page = await openGallery('Sheet');
  await page.getByRole('button', { name: 'Open a sheet' }).click();
  const sheet = page.getByRole('dialog', { name: 'Name your plant' });
  await sheet.getByRole('button', { name: 'Next' }).hover();
  await page.mouse.down();
  await page.mouse.move(200, 600, { steps: 5 });
  await page.keyboard.press('Escape');
  for (let y = 600; y < 700; y += 5) await page.mouse.move(200, y);
  await page.mouse.up();
  await sheet.waitFor({ state: 'detached' });
});

test('a photo is chosen from a file', async () => {
  const page = await openGallery('Attachments');
  await page.getByRole('button', { name: 'Add a photo' }).click();
  const chooser = page.getByRole('dialog');
  const files = page.waitForEvent('filechooser');
  await page.locator('[inert]').waitFor();
  await chooser.getByRole('button', { name: 'Photos' }).click();
  await (await files).setFiles('services/pictures/monstera.webp');
  await page.locator('img[src^="blob:"], img[src^="data:"]').waitFor();
  await chooser.waitFor({ state: 'detached' });
  await page.locator('[inert]').waitFor({ state: 'detached' });
});

// In a bundle a module first runs when it is used, which has cost this calendar its Monday.
test('the strip of weeks begins on a Monday', async () => {
  const page = await openGallery('WeekCalendar');
  const days = page.getByRole('radio');
  await days.first().waitFor();
  assert.match((await days.first().getAttribute('aria-label')) ?? '', /^Monday/);
});

test('the keyboard stays in the sheet that lies on top', async () => {
  const page = await openGallery('Sheet');
  const opener = page.getByRole('button', { name: 'Open a sheet' });
  await opener.focus();
  await page.keyboard.press('Enter');
  const first = page.getByRole('dialog', { name: 'Name your plant' });
  await first.getByRole('button', { name: 'Next' }).press('Enter');
  const second = page.getByRole('dialog', { name: 'Keep “Monstera”?' });
  await second.getByRole('button', { name: 'Keep it' }).waitFor();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    const name = await page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
    assert.ok(!['Open a sheet', 'Name', 'Next'].includes(name ?? ''), `The keyboard reached "${name}"`);
  }
  await page.keyboard.press('Escape');
  await second.waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await first.waitFor({ state: 'detached' });
  assert.ok(await opener.evaluate((element) => element === document.activeElement));
});
