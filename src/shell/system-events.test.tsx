import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { createRef } from 'react';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { setIsAppInitialized, setOnboardingComplete } from '@/analytics/slice';
import { Sheet, type SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { getState } from '@/core/app-store';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { chooseQuickAction } from '@/platform/testing/quick-actions';
import { makeStore } from '@/store/make-store';
import { redirectSystemPath } from './incoming-links';
import { initializeQuickActions, useQuickActionsListener } from './quick-actions';
import { TabsLayout } from './tab-bar/tabs-layout';
import { useAppStateListener } from './use-app-state-listener';

let store: ReturnType<typeof makeStore>;
let changeAppState: (state: AppStateStatus) => void = () => {};

const sheet = createRef<SheetHandle>();

function Layout() {
  useQuickActionsListener();
  useAppStateListener();
  return (
    <SheetHost>
      <Stack />
      <Sheet ref={sheet} isModal>
        <Text>Sheet</Text>
      </Sheet>
    </SheetHost>
  );
}

const Screen = () => null;

function open(initialUrl: string) {
  const routes = {
    _layout: Layout,
    index: Screen,
    '(tabs)/_layout': TabsLayout,
    '(tabs)/home': Screen,
    '(tabs)/my-garden': Screen,
    '(tabs)/profile': Screen,
    '(tabs)/ask-botanist': Screen,
    'identification-camera': Screen,
    'offline-blocker': Screen,
    '(onboarding)/_layout': () => <Stack />,
    '(onboarding)/onboarding-step-1': Screen,
  };
  return renderRouter(routes, { initialUrl });
}

beforeEach(() => {
  resetPhone();
  store = makeStore();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove: () => (changeAppState = () => {}) } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
});

describe('the quick action "Identify"', () => {
  beforeEach(initializeQuickActions);
  const choose = () => act(() => chooseQuickAction(phone.quickActions[0]!));

  it('opens the camera on top of the current screen, and no sheet lies over it', () => {
    store.dispatch(setOnboardingComplete(true));
    const { getPathname } = open('/home');
    act(() => sheet.current?.show());
    expect(screen.getByText('Sheet')).toBeOnTheScreen();
    choose();
    expect(screen.queryByText('Sheet')).toBeNull();
    expect(getPathname()).toBe('/identification-camera');
    expect(getState().identification.isQuickIdentify).toBe(true);
    expect(recorded.map(({ sink, name }) => [sink, name])).toEqual([
      ['analytics', 'context_menu_identify'],
      ['attribution', 'context_menu_identify'],
    ]);
    act(() => router.back());
    expect(getPathname()).toBe('/home');
  });

  it('does nothing during onboarding', () => {
    const { getPathname } = open('/home');
    choose();
    expect(getPathname()).toBe('/home');
    expect(recorded).toEqual([]);
  });
});

describe('leaving the application and coming back', () => {
  it.each([
    { from: 'active', through: ['inactive', 'background', 'active'], events: ['background', 'foreground'] },
    { from: 'active', through: ['inactive', 'active'], events: ['background'] },
    { from: null, through: ['active', 'background'], events: ['background'] },
  ])('$from, then $through reports $events', ({ from, through, events }) => {
    AppState.currentState = from as AppStateStatus;
    open('/');
    for (const state of through) changeAppState(state as AppStateStatus);
    expect(recorded.map(({ name }) => name)).toEqual(events.map((event) => `custom_app_${event}`));
    expect(recorded[0]?.params).toEqual({ source: 'splash', foreground_duration: expect.any(Number) });
  });

  it('is no longer of interest after onboarding', () => {
    open('/');
    store.dispatch(setOnboardingComplete(true));
    act(() => router.navigate('/home'));
    changeAppState('background');
    expect(recorded).toEqual([]);
  });
});

it.each([
  { initial: true, onboarded: true, opens: '/' },
  { initial: false, onboarded: true, opens: '/home' },
  { initial: false, onboarded: false, opens: '/(onboarding)/onboarding-get-started' },
])('a link opens $opens (initial: $initial, onboarded: $onboarded)', ({ initial, onboarded, opens }) => {
  store.dispatch(setIsAppInitialized(true));
  store.dispatch(setOnboardingComplete(onboarded));
  expect(redirectSystemPath({ path: '/plant-detail?id=7', initial })).toBe(opens);
});

it('a link closes what lies over the page, and nothing leads back from home into onboarding', async () => {
  store.dispatch(setIsAppInitialized(true));
  store.dispatch(setOnboardingComplete(true));
  const { getPathname } = open('/onboarding-step-1');
  act(() => router.navigate('/offline-blocker'));
  act(() => sheet.current?.show());
  act(() => router.navigate(redirectSystemPath({ path: '/open', initial: false }) as '/home'));
  expect(screen.queryByText('Sheet')).toBeNull();
  act(() => router.navigate('/identification-camera'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  act(() => router.back());
  expect(getPathname()).toBe('/home');
  expect(router.canGoBack()).toBe(false);
});
