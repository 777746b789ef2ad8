/*
 * Checks where logEvent sends an event, what the collector gets to know of it, and that a failing
 * service does not disturb the caller. The fake phone records what reaches the three sinks, while
 * a mocked fetch catches the collector's requests. Both start afresh for each case, as does the
 * store.
 */
import { getDeveloperLog } from '@/core/developer-log';
import { setUserId } from '@/core/identity/user-slice';
import { auth, createUserWithEmailAndPassword, signInAnonymously } from '@/platform/identity';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { TallixAnalytics } from './collector/client';
import { type LogEventTarget, logEvent } from './log-event';

const collector = jest.fn();
const collected = () => collector.mock.calls.map(([, { body }]) => JSON.parse(body));
const params = { source: 'home', amount: 3 };

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  resetPhone();
  store = makeStore();
  collector.mockReset().mockResolvedValue(new Response());
  jest.spyOn(globalThis, 'fetch').mockImplementation(collector);
});

it.each<[LogEventTarget | null | undefined, string[]]>([
  [undefined, ['analytics']],
  [null, ['analytics']],
  ['firebase', ['analytics']],
  ['all', ['analytics', 'attribution']],
  ['appsflyer', ['attribution']],
  ['facebook', ['social']],
  ['elsewhere' as LogEventTarget, []],
])('target %s reaches %j, and the collector when the name is a common one', (target, sinks) => {
  for (const name of ['lnd_home', 'mainpage_seen']) {
    logEvent(name, params, target);
    // Splicing empties the recorder, so the second name is compared without the records of the
    // first.
    expect(recorded.splice(0)).toEqual(
      sinks.map((sink) => ({ sink, name, params: sink === 'social' ? undefined : params })),
    );
    expect(getDeveloperLog().at(-1)).toMatchObject({ kind: 'analytics', name, details: { params, target } });
  }
  // One request for two names: of these only "mainpage_seen" is in the set of common events. The
  // target plays no part, so even the unknown one gives a request.
  expect(collected()).toMatchObject([{ eventName: 'mainpage_seen' }]);
});

it('tells the collector who and where, and nothing else', async () => {
  logEvent('custom_first_open', params);
  store.dispatch(setUserId('device-1'));
  // An anonymous account does not replace the device id: both id fields hold "device-1" in the
  // next event.
  await signInAnonymously(auth);
  logEvent('splash_done', params);
  // With a full account its uid becomes user_id, while user_pseudo_id stays the device id.
  await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'secret-password');
  logEvent('mainpage_seen', params);

  const common = {
    platform: 'android',
    app_version: '2.3.0',
    device_properties: {
      mobile_brand_name: 'google',
      design_name: 'oriole',
      device_name: "Daisy's phone",
      device_type: 1,
      device_year_class: 2021,
      is_device: true,
      manufacturer: 'Google',
      modelId: null,
      mobile_model_name: 'Pixel 6',
      os_build_fingerprint: null,
      os_build_id: null,
      os_internal_build_id: null,
      os_name: 'Android',
      os_version: '15',
      platform_api_level: 35,
      product_name: null,
      supported_cpu_architectures: ['arm64-v8a'],
      total_memory: 8_000_000_000,
    },
    tallix_id: TallixAnalytics.getGlobalTallixId(),
  };
  const uid = auth.currentUser?.uid;
  // The strict comparison would fail on an extra key, so it also proves that params are not sent
  // along.
  expect(collected()).toStrictEqual([
    { eventName: 'custom_first_open', user_id: null, user_pseudo_id: null, ...common },
    { eventName: 'splash_done', user_id: 'device-1', user_pseudo_id: 'device-1', ...common },
    { eventName: 'mainpage_seen', user_id: uid, user_pseudo_id: 'device-1', ...common },
  ]);
});

it('swallows the failure of a service', () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('The service is down');
  // This name is no common one, so the first thing to fail is the analytics sink, which writes to
  // the recorder.
  const push = jest.spyOn(recorded, 'push').mockImplementation(() => {
    throw failure;
  });
  expect(() => logEvent('lnd_home')).not.toThrow();
  push.mockRestore();
  expect(reported).toHaveBeenCalledWith('Unable to log event', failure);
  // The developer log has a try block of its own and gets its entry in spite of the failure.
  expect(getDeveloperLog().at(-1)?.name).toBe('lnd_home');
});
