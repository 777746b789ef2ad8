import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { prepareApplication } from './application';

const app = prepareApplication();

const FUNNEL = /^custom_first_open_funnel_step_(\d+)$/;
const STORED_USER = 'firebase:authUser:local:[DEFAULT]';

const names = async () => (await app.events('analytics')).map(({ name }) => name);
const started = (count = 1) => app.waitForEvent('analytics', 'splash_done', count);

const storedUser = (page: Page) =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? 'null'), STORED_USER);

test('the first start reports each of its steps once, and the second none of them', async () => {
  await app.configure({ privacyPolicyUrl: 'https://verdlet.example/privacy', maxTotalChatToken: '500' });
  const page = await app.openAsNewUser();
  await app.waitForEvent('analytics', 'lnd_get_started');

  const steps = (await names()).flatMap((name) => FUNNEL.exec(name)?.[1] ?? []).map(Number);
  // The push service starts beside the others, so its steps, 3 and 13, may come anywhere.
  assert.deepEqual(
    steps.filter((step) => step < 10_000 && step !== 3 && step !== 13),
    [1, 2, 6, 7, 8, 11, 12, 9, 10],
  );
  const inOrder = (first: number, count: number) =>
    Array.from({ length: count }, (_, index) => first + index);
  assert.deepEqual(
    steps.filter((step) => step > 10_000 && step < 11_000),
    inOrder(10_001, 11),
  );
  assert.deepEqual(
    steps.filter((step) => step > 11_000),
    inOrder(11_001, 4),
  );

  const { users } = await app.state();
  const user = await storedUser(page);
  assert.deepEqual(
    users.map(({ uid, isAnonymous }: Record<string, unknown>) => ({ uid, isAnonymous })),
    [{ uid: user.uid, isAnonymous: true }],
  );
  const stored = await page.evaluate(() => localStorage.getItem('mmkv.default\\persist:root'));
  const { values } = JSON.parse(JSON.parse(stored ?? '{}').remoteConfig);
  assert.equal(values.privacyPolicyUrl, 'https://verdlet.example/privacy');
  assert.equal(values.maxTotalChatToken, 500);

  const before = (await names()).length;
  await page.reload();
  await started(2);
  const second = (await app.events('analytics')).slice(before);
  const firstRunOnly = /^(custom_first_open|js_first_open|splash_initializer|executed_)/;
  assert.deepEqual(
    second.filter(({ name }) => firstRunOnly.test(name)),
    [],
  );
  const repeated = second.find(({ name }) => name === 'cfo_already_sent');
  assert.equal(repeated?.params?.cfo_app_version, '2.3.0');
  assert.equal((await storedUser(page)).uid, user.uid);
  assert.equal((await app.state()).users.length, 1);
});

test('the collector hears who and where, and nothing else', async () => {
  const page = await app.openAsNewUser();
  await page.getByText('Welcome to Verdlet').waitFor();
  await app.waitForEvent('analytics', 'lnd_get_started');
  const requests = await app.requests('/event');
  const [first, ...rest] = requests.map(({ body }) => body);

  assert.deepEqual(requests.map(({ body }) => body.eventName).sort(), [
    'custom_first_open',
    'custom_session_start',
    'js_first_open',
    'lnd_get_started',
    'splash_done',
    'splash_initializer',
    'splash_initializer',
  ]);
  assert.deepEqual(new Set(requests.map(({ headers }) => headers['x-app'])), new Set(['VERDLET']));
  assert.match(first.tallix_id, /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);

  // The very first event is older than the device's id.
  const { device_properties, tallix_id } = first;
  const common = { platform: 'android', app_version: '2.3.0', device_properties, tallix_id };
  assert.deepEqual(first, { eventName: 'js_first_open', user_id: null, user_pseudo_id: null, ...common });
  const deviceUserId = rest[0].user_id;
  assert.ok(deviceUserId);
  for (const { eventName, ...body } of rest) {
    assert.deepEqual(body, { user_id: deviceUserId, user_pseudo_id: deviceUserId, ...common });
  }
  assert.deepEqual(Object.keys(device_properties), [
    'mobile_brand_name',
    'design_name',
    'device_name',
    'device_type',
    'device_year_class',
    'is_device',
    'manufacturer',
    'modelId',
    'mobile_model_name',
    'os_build_fingerprint',
    'os_build_id',
    'os_internal_build_id',
    'os_name',
    'os_version',
    'platform_api_level',
    'product_name',
    'supported_cpu_architectures',
    'total_memory',
  ]);
});

test('somebody with an account is known by it from the first report of a start', async () => {
  const page = await app.openAsUser();
  await page.getByRole('button', { name: 'Identify' }).waitFor();
  await started();
  const uid = await page.evaluate(async (key) => {
    const response = await fetch('/identitytoolkit.googleapis.com/v1/accounts:signUp?key=local', {
      method: 'POST',
      body: JSON.stringify({ email: 'daisy@example.com', password: 'secret1', returnSecureToken: true }),
    });
    const { localId, idToken, refreshToken } = await response.json();
    const stsTokenManager = { refreshToken, accessToken: idToken, expirationTime: Date.now() + 3_000_000 };
    const user = { ...JSON.parse(localStorage.getItem(key) ?? ''), uid: localId, stsTokenManager };
    localStorage.setItem(key, JSON.stringify({ ...user, isAnonymous: false, email: 'daisy@example.com' }));
    return localId;
  }, STORED_USER);

  const before = (await app.requests('/event')).length;
  await page.reload();
  await started(2);
  const reports = (await app.requests('/event')).slice(before).map(({ body }) => body);
  assert.ok(reports.length > 0);
  assert.deepEqual(new Set(reports.map(({ user_id }) => user_id)), new Set([uid]));
  const recording = await app.waitForEvent('recording', 'set_user_id', 2);
  assert.deepEqual(recording.at(-1)?.params, { id: uid });
});
