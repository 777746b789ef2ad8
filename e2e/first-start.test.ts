import assert from 'node:assert/strict';
import { test } from 'node:test';
import { prepareApplication } from './application';

const app = prepareApplication();

const SCREENS = [
  ...['/onboarding-intro', '/onboarding-get-started', '/onboarding-step-1', '/onboarding-step-2'],
  ...[
    '/onboarding-step-3',
    '/onboarding-step-4',
    '/onboarding-hard-rate',
    '/onboarding-notification',
    '/home',
  ],
];

test('a new user passes the welcome once and is home from then on', async () => {
  // By touch, after which a browser clicks on what lies there by then.
  const page = await app.openAsNewUser('/', { hasTouch: true });
  await page.getByText('Welcome to Verdlet').waitFor();
  await page.getByRole('button', { name: 'Get Started' }).tap();
  await page.getByRole('button', { name: 'Identify', exact: true }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/home');

  await page.reload();
  await page.getByRole('button', { name: 'Identify', exact: true }).waitFor();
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
    page.on('framenavigated', (frame) => seen.add(new URL(frame.url()).pathname));
    const titles = /^(Get Started|Continue|Rate Us|Allow Notifications)$/;
    const buttons = page.getByRole('button', { name: titles, disabled: false });
    const home = page.getByRole('button', { name: 'Identify', exact: true });
    await buttons.or(home).first().waitFor();
    while (!(await home.isVisible())) {
      await buttons.first().click();
      await buttons.or(home).first().waitFor();
    }
    assert.deepEqual(
      [...seen].filter((path) => SCREENS.includes(path)),
      SCREENS,
    );
    for (const passed of ['lnd_onboarding_intro', 'btn_onboarding_6', 'lnd_onboarding_notification']) {
      assert.equal((await app.waitForEvent('analytics', passed)).length, 1);
    }
  });
}

test('whoever has left the first screen of the welcome is through with it, also after a reload', async () => {
  await app.configure({ onboardingFlow: JSON.stringify({ activeFlow: 'v2', flows: {} }) });
  const page = await app.openAsNewUser();
  // The second screen: the first one moves on by itself.
  await page.getByRole('button', { name: 'Get Started' }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Identify', exact: true }).waitFor();
  // What was asked for by its address opens a moment after home.
  await page.waitForTimeout(600);
  assert.equal(new URL(page.url()).pathname, '/home');
});

test('a new user tries out a prepared plant, once', async () => {
  const page = await app.openAsNewUser();
  const hint = page.getByRole('button', { name: 'Identify your plant!' });
  await page.getByRole('button', { name: 'Get Started' }).click();
  await hint.click();
  await page.getByRole('button', { name: 'Try with an example' }).click();
  await page.getByRole('button', { name: 'Take a Photo' }).click();
  await page.getByText('Swiss Cheese Plant').first().waitFor();

  // Past the tutorial's screens, though a browser remembers them.
  await page.goBack();
  await page.waitForURL((url) => url.pathname === '/home');
  await page.reload();
  await page.getByRole('button', { name: 'Identify', exact: true }).waitFor();
  assert.equal(await hint.count(), 0);
});

test('a double tap is one tap: it presses nothing on the screen that the first one opened', async () => {
  const page = await app.openAsUser();
  await page.getByRole('button', { name: 'Identify', exact: true }).dblclick({ delay: 30 });
  const isCamera = (url: URL) => url.pathname === '/identification-camera';
  await page.waitForURL(isCamera);
  // By then a photo would have been taken and sent.
  await page.waitForTimeout(1500);
  assert.ok(isCamera(new URL(page.url())));
  assert.deepEqual(await app.requests('/identify?'), []);
});
