import { act, waitFor } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { incrementRunCount, setOnboardingComplete } from '@/analytics/slice';
import type { RemoteConfig } from '@/core/remote-config/schema';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { answerWith } from '@/core/testing/server';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { checkIfUpdateNeeded } from '../force-update/check-if-update-needed';
import { ForceUpdate } from '../force-update/force-update';
import { PrefetchProvider } from '../providers/prefetch-provider';
import { Index } from './start-up-screen';

// The application is version 2.3.0 there.
let store: ReturnType<typeof makeStore>;
const Screen = () => null;
const identify = { id: 'identify', title: 'Identify Plant' };

function configure(values: Partial<RemoteConfig>) {
  store.dispatch(setRemoteConfig({ ...store.getState().remoteConfig.values, ...values }));
}

function start() {
  return renderRouter({
    _layout: () => (
      <Provider store={store}>
        <PrefetchProvider>
          <Stack />
        </PrefetchProvider>
      </Provider>
    ),
    index: Index,
    '(tabs)/home': Screen,
    '(onboarding)/onboarding-get-started': Screen,
    'identification-camera': Screen,
    'force-update': ForceUpdate,
  });
}

const funnelSteps = () =>
  recorded.flatMap(({ sink, name }) => {
    const step = Number(name.match(/^custom_first_open_funnel_step_(\d+)$/)?.[1]);
    return sink === 'analytics' && step < 100 ? step : [];
  });

beforeEach(() => {
  resetPhone();
  store = makeStore();
  answerWith({});
  // The requests sent ahead find no server here, and say so.
  jest.spyOn(console, 'error').mockImplementation();
});

describe('the first screen', () => {
  it.each([
    { who: 'a new user', opens: '/onboarding-get-started' },
    { who: 'a user', onboarded: true, opens: '/home' },
    {
      who: 'a user who chose "Identify"',
      onboarded: true,
      action: identify,
      opens: '/identification-camera',
    },
    { who: 'a new user who chose "Identify"', action: identify, opens: '/onboarding-get-started' },
    { who: 'a user of an outdated version', onboarded: true, minimum: '2.3.1', opens: '/force-update' },
  ])('of $who is $opens', async ({ onboarded = false, action = null, minimum = '1.0.0', opens }) => {
    store.dispatch(setOnboardingComplete(onboarded));
    phone.launchAction = action;
    phone.remoteConfig = { forceUpdateMinVersion: minimum };
    const { getPathname } = start();
    await waitFor(() => expect(getPathname()).toBe(opens), { timeout: 5000 });

    act(() => router.canGoBack() && router.back());
    expect(getPathname()).toBe(opens === '/identification-camera' ? '/home' : opens);
  });

  it('opens after all when the minimum version was a mistake, but to nobody who only lacks a connection', async () => {
    store.dispatch(setOnboardingComplete(true));
    phone.remoteConfig = { forceUpdateMinVersion: '2.3.1' };
    const listen = jest.spyOn(AppState, 'addEventListener');
    const { getPathname } = start();
    await waitFor(() => expect(getPathname()).toBe('/force-update'), { timeout: 5000 });

    const { connection } = phone;
    for (const { minimum, isConnected, opens } of [
      { minimum: '2.4.0', isConnected: true, opens: '/force-update' },
      { minimum: '2.3.0', isConnected: false, opens: '/force-update' },
      { minimum: '2.3.0', isConnected: true, opens: '/home' },
    ]) {
      phone.remoteConfig = { forceUpdateMinVersion: minimum };
      phone.connection = { ...connection, isConnected };
      await act(async () => {
        for (const [, onChange] of listen.mock.calls) onChange('active');
        await jest.advanceTimersByTimeAsync(1000);
      });
      expect(getPathname()).toBe(opens);
    }
  });

  it('covers nothing that was opened during start-up', async () => {
    store.dispatch(setOnboardingComplete(true));
    const { getPathname } = start();
    act(() => router.navigate('/identification-camera'));
    await waitFor(() => expect(getPathname()).toBe('/home'), { timeout: 5000 });
    expect(router.canGoBack()).toBe(false);
  });
});

describe('the funnel', () => {
  async function finish() {
    start();
    await waitFor(() => expect(recorded.map(({ name }) => name)).toContain('splash_done'), { timeout: 5000 });
  }

  it('reports the steps of the first start in their order', async () => {
    await finish();
    await waitFor(() => expect(funnelSteps()).toContain(10), { timeout: 5000 });
    const whenever = [3, 13]; // the push service takes its time
    expect(funnelSteps().filter((step) => !whenever.includes(step))).toEqual([1, 2, 6, 7, 8, 11, 12, 9, 10]);
  });

  it('reports nothing later', async () => {
    store.dispatch(incrementRunCount());
    await finish();
    expect(funnelSteps()).toEqual([]);
  });
});

it.each([
  { minimum: '2.3.0', needed: false },
  { minimum: '2.3.1', needed: true },
  { minimum: '2.10.0', needed: true },
  { minimum: '1.0.0', needed: false },
  { minimum: 'soon', needed: false },
  { minimum: '', needed: false },
])('version 2.3.0 needs an update to "$minimum": $needed', ({ minimum, needed }) => {
  configure({ forceUpdateMinVersion: minimum });
  expect(checkIfUpdateNeeded()).toBe(needed);
});
