import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

test('after a screen has failed, the user starts again with everything stored', async () => {
  const page = await app.openAsUser('/gallery?only=ErrorBoundary');
  await page.getByRole('button', { name: 'Fail while drawing' }).click();
  await page.getByText('Fail while drawing').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Try Again' }).click();

  await page.getByRole('button', { name: 'Identify' }).waitFor();
  assert.equal(await page.getByText('Welcome to Verdlet').count(), 0);
  const failures = (await app.events('analytics')).filter(({ name }) => name === 'js_error');
  assert.deepEqual(failures.at(-1)?.params, { info: 'Failed while drawing' });
});

test('a line that loses every file once keeps nobody from the screens', async () => {
  const page = await app.openAsUser('/gallery?only=Button');
  // Without the files that the page itself names there is no application that could try again.
  const document = await (await page.request.get(page.url())).text();
  const lost = new Set<string>();
  await page.route('**/_expo/static/js/**', (route) => {
    const address = route.request().url();
    if (lost.has(address) || document.includes(new URL(address).pathname)) return route.continue();
    lost.add(address);
    return route.abort();
  });
  await page.reload();
  await page.getByText('Add to my garden').waitFor();
  assert.notEqual(lost.size, 0);
});

test('a line that is gone for a while is waited for: nobody ends at the error screen', async () => {
  const page = await app.openAsNewUser();
  await page.getByRole('button', { name: 'Get Started' }).waitFor();
  await page.route('**/_expo/static/js/**', (route) => route.abort());
  await page.getByRole('button', { name: 'Get Started' }).click();
  // By then everything that was asked for has failed for good.
  await page.getByRole('button', { name: 'Try Again' }).waitFor();
  await page.waitForTimeout(1000);
  assert.equal(await page.getByText('Uh oh!').count(), 0);
  await page.unroute('**/_expo/static/js/**');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByText('Plant Tools').waitFor();
  await page.getByRole('button', { name: 'Identify your plant!' }).waitFor();
});

test('a page that was measured while another one came over it shows again', async () => {
  const page = await app.openAsUser();
  await page.getByRole('tab', { name: 'Profile' }).click();
  const faq = page.getByText('FAQ', { exact: true }).first();
  await faq.evaluate((row) => {
    const measure = new MutationObserver(() => getComputedStyle(row).visibility);
    measure.observe(document.body, { subtree: true, attributeFilter: ['aria-hidden', 'style'] });
  });
  await faq.click();
  await page.waitForURL('**/faq');
  await page.goBack();
  await faq.click();
  await page.waitForURL('**/faq');
});
