/*
 * Pins down what the collector's payload check passes, refuses and strips. `check` uses
 * `safeParse`, so a refusal comes back as a result to inspect and not as an exception.
 */
import { CommonEventsEnum } from '../common-events';
import { zCommonSchemas, zVerdletPayload } from './catalogue';

const event = (eventName: unknown, event_params?: unknown) => ({ eventName, event_params });
const check = (payload: unknown) => zVerdletPayload.safeParse(payload);

it('passes the payload of each common event unchanged', () => {
  const base = {
    user_id: null,
    user_pseudo_id: 'device-1',
    platform: 'android',
    app_version: '2.3.0',
    device_properties: { is_device: true, supported_cpu_architectures: ['arm64'], nested: { deep: [1] } },
  };
  // None of these payloads has `event_params`, so this also shows that no common event requires
  // them.
  for (const eventName of Object.values(CommonEventsEnum)) {
    expect(check({ eventName, ...base }).data).toStrictEqual({ eventName, ...base });
  }
});

// Many rows come in pairs, because the same parameter is judged by its event: `info2: 3` passes
// for `btn_get_started`, but `btn_onboarding_1` takes only text there. Null parameters pass, an
// array does not, and event names are case-sensitive.
it.each<[payload: unknown, passes: boolean]>([
  [event('btn_get_started', { info2: 3 }), true],
  [event('btn_onboarding_1', { info2: 3 }), false],
  [event('splash_done', { amount: 2 }), true],
  [event('splash_done', { amount: 2.5 }), false],
  [event('initialization_complete', { amount: 2.5 }), true],
  [event('onboarding_completed', { isOnline: 'true' }), true],
  [event('onboarding_completed', { isOnline: 1 }), false],
  [event('register_successful', { source: 1 }), true],
  [event('login_successful', { source: 1 }), false],
  [event('login_successful', null), true],
  [event('login_successful', ['google']), false],
  [event('first_open'), true],
  [event('SPLASH_DONE'), false],
  [event('custom_first_open_funnel_step_1'), false],
  [event(7), false],
  [{ user_id: 'u1' }, false],
  [{ eventName: 'splash_done', user_id: 1 }, false],
  ['splash_done', false],
])('%j: %s', (payload, passes) => {
  expect(check(payload).success).toBe(passes);
});

it('takes out what the event does not name', () => {
  // An unknown parameter is removed and does not make the event fail.
  expect(check(event('splash_initializer', { source: 'x' })).data).toEqual(event('splash_initializer', {}));
  // Strict equality matters here: it would notice an `event_params` key left behind as undefined.
  expect(check(event('custom_session_start', { a: 1 })).data).toStrictEqual({
    eventName: 'custom_session_start',
  });
  // Stripping works at the top level and inside `url_params` alike.
  expect(
    check({ eventName: 'splash_done', extra: 1, url_params: { current_url: '/', extra: 1 } }).data,
  ).toStrictEqual({ eventName: 'splash_done', url_params: { current_url: '/' } });
});

it("keeps this application's own event out of the shared catalogue", () => {
  expect(zCommonSchemas.safeParse(event('first_open')).success).toBe(false);
});

it('names the field that is wrong', () => {
  expect(check(event('splash_done', { amount: 'soon' })).error?.issues).toMatchObject([
    { path: ['event_params', 'amount'] },
  ]);
  // An unknown event is blamed on its name, not on its parameters.
  expect(check(event('nonsense')).error?.issues).toMatchObject([{ path: ['eventName'] }]);
});
