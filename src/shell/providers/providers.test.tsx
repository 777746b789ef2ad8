import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afConversionData } from '@/analytics/attribution';
import {
  setAppInitializerStartTime,
  setDeeplinkCampaignType,
  setIsAppInitialized,
  setOnboardingComplete,
  setUdlFoundedOnDeepLink,
} from '@/analytics/slice';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { startAttribution } from '@/platform/attribution';
import type { Classifier } from '@/platform/classifier';
import { phone, recorded, resetPhone, tellPhoneChange } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { AppsFlyerProvider } from './appsflyer-provider';
import { NetworkProvider } from './network-provider';
import { PathnameTrackerProvider } from './pathname-tracker-provider';

let store: ReturnType<typeof makeStore>;
const Screen = () => <Text>A screen</Text>;

function openAt(initialUrl: string) {
  return renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <PathnameTrackerProvider>
            <AppsFlyerProvider>
              <NetworkProvider>
                <Stack />
              </NetworkProvider>
            </AppsFlyerProvider>
          </PathnameTrackerProvider>
        </Provider>
      ),
      index: Screen,
      home: Screen,
      'identification-camera': Screen,
      'offline-blocker': Screen,
    },
    { initialUrl },
  );
}

function setConnection(isConnected: boolean | null) {
  phone.connection = { ...phone.connection, isConnected };
  act(tellPhoneChange);
}

beforeEach(() => {
  resetPhone();
  store = makeStore();
});

describe('without a connection', () => {
  it.each([
    { at: '/home', onboarded: true, hasModel: false, opens: '/offline-blocker' },
    { at: '/home', onboarded: false, hasModel: false, opens: '/home' },
    { at: '/', onboarded: true, hasModel: false, opens: '/' },
    { at: '/identification-camera', onboarded: true, hasModel: true, opens: '/identification-camera' },
    { at: '/identification-camera', onboarded: true, hasModel: false, opens: '/offline-blocker' },
    { at: '/home', onboarded: true, hasModel: true, opens: '/offline-blocker' },
  ])(
    '$at leads to $opens (onboarded: $onboarded, classifier: $hasModel)',
    ({ at, onboarded, hasModel, opens }) => {
      phone.classifier = hasModel ? ({} as Classifier) : null;
      const { values } = store.getState().remoteConfig;
      store.dispatch(setRemoteConfig({ ...values, onDeviceModelEnabled: true }));
      store.dispatch(setOnboardingComplete(onboarded));
      const { getPathname } = openAt(at);
      setConnection(null);
      expect(getPathname()).toBe(at);
      setConnection(false);
      expect(getPathname()).toBe(opens);
      expect(store.getState().analytics.currentPathname).toBe(opens);
    },
  );
});

describe('the source of the installation', () => {
  const userProperties = () => recorded.filter(({ sink }) => sink === 'user-property');

  it('is taken in once, and reported once start-up has ended', () => {
    store.dispatch(setAppInitializerStartTime(Date.now() - 1500));
    openAt('/home');
    phone.installConversion = {
      media_source: 'leaflet',
      click_time: 0,
      campaign: null,
      is_first_launch: 'true',
    };
    act(startAttribution);
    expect(afConversionData).toMatchObject({ media_source: 'leaflet', click_time: '0', campaign: '' });
    expect(userProperties()).not.toEqual([]);

    phone.installConversion = { media_source: 'poster' };
    act(startAttribution);
    expect(afConversionData.media_source).toBe('leaflet');
    expect(recorded.some(({ name }) => name === 'udl_founded_2')).toBe(false);

    act(() => store.dispatch(setIsAppInitialized(true)));
    const { amount } = store.getState().analytics.udlFoundedOnInstallConversionData;
    expect(amount).toBeGreaterThanOrEqual(1500);
    expect(recorded.filter(({ name }) => name === 'udl_founded_2')).toEqual([
      { sink: 'analytics', name: 'udl_founded_2', params: { amount } },
      { sink: 'attribution', name: 'udl_founded_2', params: { amount } },
    ]);
  });

  it('counts a deep link only with the campaign it belongs to', () => {
    openAt('/home');
    act(() => {
      store.dispatch(setIsAppInitialized(true));
      store.dispatch(setUdlFoundedOnDeepLink({ status: 'FOUND', amount: 700 }));
    });
    expect(recorded).toEqual([]);
    act(() => store.dispatch(setDeeplinkCampaignType('spring')));
    expect(recorded).toContainEqual({
      sink: 'analytics',
      name: 'udl_founded',
      params: { source: 'spring', amount: 700 },
    });
    expect(store.getState().analytics.udlFoundedOnDeepLink).toEqual({ status: 'LOGGED', amount: 700 });
  });
});
