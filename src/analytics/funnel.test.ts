/*
 * Checks that funnel events go out in the first run alone and that the state of the network can be
 * added to them.
 */
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { logInitializerFunnelEvent } from './funnel';
import { FunnelEventStep } from './funnel-steps';
import { incrementRunCount } from './slice';

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  resetPhone();
  store = makeStore();
});

it('reports the first run only', () => {
  // The calls are not awaited: without the network the event is logged before the function first
  // yields. Each call sees the count of its own round, as the increment follows it.
  for (const runCount of [0, 1, 2]) {
    logInitializerFunnelEvent(FunnelEventStep.SPLASH_NAVIGATION_PATH_SET, { info: `run ${runCount}` });
    store.dispatch(incrementRunCount());
  }
  expect(recorded).toEqual([
    { sink: 'analytics', name: 'custom_first_open_funnel_step_9', params: { info: 'run 1' } },
  ]);
});

it('adds what is known of the connection when asked to', async () => {
  store.dispatch(incrementRunCount());
  phone.connection = {
    type: 'wifi',
    isConnected: true,
    isInternetReachable: null,
    isConnectionExpensive: null,
  };
  // The network's own "wifi" replaces the caller's "mine", and an unknown reachability arrives as
  // the text "null".
  await logInitializerFunnelEvent(
    FunnelEventStep.FIRABASE_SET_ANALYTICS_USER_PROPERTY,
    { info: 'x', network_type: 'mine' },
    true,
  );
  expect(recorded).toEqual([
    {
      sink: 'analytics',
      name: 'custom_first_open_funnel_step_10005',
      params: {
        info: 'x',
        network_type: 'wifi',
        network_is_connected: 'true',
        network_is_internet_reachable: 'null',
      },
    },
  ]);
});
