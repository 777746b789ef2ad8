import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

test('a new user passes the welcome once and is home from then on', async () => {
  const page = await app.openAsNewUser();
  await page.getByText('Welcome to Verdlet').waitFor();
  await page.getByRole('button', { name: 'Get Started' }).click();
  await page.getByRole('button', { name: 'Identify' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/home');

  await page.reload();
  await page.getByRole('button', { name: 'Identify' }).waitFor();
  assert.equal(await page.getByText('Welcome to Verdlet').count(), 0);

  const completed = (await app.events('analytics')).filter(({ name }) => name === 'onboarding_completed');
  assert.equal(completed.length, 1);
});

for (const activeFlow of ['v2', 'v3', 'v4', 'v5']) {
  test(`every screen of flow ${activeFlow} leads on, to the home tab`, async () => {
    // A flow without steps of its own goes through all the screens there are.
    await app.configure({ onboardingFlow: JSON.stringify({ activeFlow, flows: {} }) });
    const page = await app.openAsNewUser();
    const seen = new Set<string>();
    const buttons = page.getByRole('button', { name: /^(Get Started|Continue|Rate Us)$/, disabled: false });
    const home = page.getByRole('button', { name: 'Identify', exact: true });
    await buttons.or(home).first().waitFor();
    while (!(await home.isVisible())) {
      seen.add(new URL(page.url()).pathname);
      await buttons.first().click();
      await buttons.or(home).first().waitFor();
    }
    assert.ok(seen.has('/onboarding-get-started') && seen.has('/onboarding-hard-rate'), [...seen].join());
    const landed = (await app.events('analytics')).map(({ name }) => name);
    assert.equal(landed.filter((name) => name === 'onboarding_completed').length, 1);
  });
}
