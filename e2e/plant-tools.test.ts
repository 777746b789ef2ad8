import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

for (const { locale, temperature, pot, sent } of [
  { locale: 'en-US', temperature: '50°F', pot: '11in', sent: { temperature: 50, potDiameter: 11 } },
  { locale: 'en-GB', temperature: '18°C', pot: '28cm', sent: { temperature: 18, potDiameter: 28 } },
]) {
  test(`someone who reads ${locale} learns how much water a plant needs`, async () => {
    const page = await app.openAsUser('/plant-detail?id=1', { locale });
    const press = (name: string) => page.getByRole('button', { name }).click();
    const slider = (value: string) => page.locator(`[role=slider][aria-valuetext="${value}"]`);

    await press('Use: Water Calculator');
    await press("Let's Start");
    await page.getByRole('radio', { name: /Outdoor/ }).click();
    await press('Next');
    await slider('40%').waitFor();
    // Once the sheet has its height, the slider stands still.
    await slider('40%').hover();
    const knob = await slider('40%').boundingBox();
    assert(knob);
    await page.mouse.down();
    await page.mouse.move(knob.x + 400, knob.y + 5, { steps: 5 });
    await page.mouse.up();
    await slider('100%').waitFor();
    await press('Next');
    await slider(temperature).waitFor();
    await press('Next');
    await slider(pot).waitFor();
    await press("I don't know");

    // Some litres either way: nobody's inches are taken for centimetres.
    await page.getByText(/^[1-3]\d\d\dml$/).waitFor();
    await page.getByRole('radio', { name: 'OZ' }).click();
    await page.getByText(/^\d+oz$/).waitFor();
    const [request] = await app.requests('/water-calculator');
    assert.deepEqual(request?.body, { humidity: 100, isIndoor: false, ...sent });
    // The balance has to allow it, and is another one afterwards.
    const calls = (await app.log()).map(({ path }) => path).filter((path) => /credit|water-calc/.test(path));
    assert.deepEqual(calls.slice(-3), ['/user/credit', '/water-calculator', '/user/credit']);
  });
}

test('someone finds a plant by its traits and takes it into the garden', async () => {
  const page = await app.openAsUser('/plant-finder');
  await page.getByRole('radio', { name: 'Full sun' }).click();
  await page.getByRole('checkbox', { name: 'Medium' }).click();
  await page.getByRole('checkbox', { name: 'Flowers' }).click();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('button', { name: 'Delete: Medium' }).click();
  const add = page.getByRole('button', { name: 'Add: Sunflower' });
  await add.click();
  await page.getByRole('button', { name: 'Add Plant' }).click();
  await add.waitFor({ state: 'detached' });

  assert.deepEqual(
    (await app.requests('/finder')).map(({ path }) => path),
    ['/finder?locale=en&light=sun&size=medium&category=2', '/finder?locale=en&light=sun&category=2'],
  );
  await app.waitForEvent('analytics', 'plant_finder_added_to_garden');
});

test('the light meter follows the light', async () => {
  await app.setDevice({ luminosity: 300 });
  const page = await app.openAsUser('/lightmeter');
  await page.getByText('Dark', { exact: true }).waitFor();
  for (const [luminosity, level] of [
    [9000, 'Full Sun'],
    [750, 'Shade'],
  ] as const) {
    await app.setDevice({ luminosity });
    await page.getByText(level, { exact: true }).waitFor();
  }
});
