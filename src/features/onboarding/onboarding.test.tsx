/*
 * Drives the onboarding screens through a rendered router and a Redux store under fake timers, and
 * checks both where a press leads and which analytics events it leaves. A test that needs a
 * particular flow writes it into the shared `store` first, because `openAt` hands that store to
 * the tree it renders. Then it opens a URL, presses buttons by their title and lets time pass.
 * Reading the events also empties the record, so each check covers only what happened since the
 * one before.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { DeeplinkCampaign, setDeeplinkCampaignType, setShouldShowOnboardingLoginModal } from '@/analytics';
import { SheetHost } from '@/components/sheet/sheet-host';
import type { OnboardingFlowStep, RemoteConfig } from '@/core/remote-config/schema';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { answerWith } from '@/core/testing/server';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { PathnameTrackerProvider } from '@/shell/providers/pathname-tracker-provider';
import { ToastMessageProvider } from '@/shell/toast-message-provider';
import { makeStore } from '@/store/make-store';
import { GetStartedLayout, HardRateLayout, OnboardingLayout, Step1Layout, Step2Layout } from '.';
import { ALL_ONBOARDING_PATHNAMES } from './constants';

let store: ReturnType<typeof makeStore>;
const Screen = () => null;

/**
 * Replaces the whole `onboardingFlow`, so only the named flow has steps, and turns `hardRateWall`
 * on, while the spread keeps the other remote values as they were. The order of `steps` is the
 * order the screens are walked in.
 */
function configure(activeFlow: RemoteConfig['onboardingFlow']['activeFlow'], steps: OnboardingFlowStep[]) {
  const { values } = store.getState().remoteConfig;
  const onboardingFlow = { activeFlow, flows: { [activeFlow]: { steps } } };
  store.dispatch(setRemoteConfig({ ...values, onboardingFlow, hardRateWall: true }));
}

/**
 * Key order matters in this route table: the listed pathnames first get an empty screen, and the
 * layouts spelled out after the spread then overwrite their own entries. Moved above the spread, a
 * layout whose pathname is in the list would be replaced by the empty screen.
 */
function openAt(initialUrl: string) {
  return renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <PathnameTrackerProvider>
            <ToastMessageProvider>
              <SheetHost>
                <Stack screenOptions={{ headerShown: false }} />
              </SheetHost>
            </ToastMessageProvider>
          </PathnameTrackerProvider>
        </Provider>
      ),
      '(tabs)/home': Screen,
      ...Object.fromEntries(ALL_ONBOARDING_PATHNAMES.map((pathname) => [`(onboarding)${pathname}`, Screen])),
      '(onboarding)/_layout': OnboardingLayout,
      '(onboarding)/onboarding-get-started': GetStartedLayout,
      '(onboarding)/onboarding-step-1': Step1Layout,
      '(onboarding)/onboarding-step-2': Step2Layout,
      '(onboarding)/onboarding-hard-rate': HardRateLayout,
    },
    { initialUrl },
  );
}

/**
 * The async variant lets promises settle between timers, and `act` flushes the renders they cause.
 * `pass(0)` therefore still has a use: it finishes the work a press began without moving the
 * clock.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Imitates a finger: `pressIn` comes first, and the press event carries one changed touch.
 */
async function press(title: string) {
  const button = screen.getByRole('button', { name: title });
  fireEvent(button, 'pressIn');
  fireEvent.press(button, { nativeEvent: { changedTouches: [{}] } });
  await pass(0);
}
/** As a keyboard and Switch Access do. */
async function pressWithoutTouch(title: string) {
  // No `pressIn` and no `changedTouches` here, so a handler that looks for a touch has to manage
  // without one.
  fireEvent.press(screen.getByRole('button', { name: title }), { nativeEvent: {} });
  await pass(0);
}
/** What the platform's analytics were told since the last look. */
const events = () =>
  recorded
    .splice(0)
    .filter(({ sink }) => sink === 'analytics')
    .map(({ name, params }) => (name.startsWith('btn_') ? [name, params] : name))
    .filter((event) => event !== 'onboarding_cta_loaded');

const start = { screen: '/onboarding-get-started' };
const step1 = { screen: '/onboarding-step-1' };
const step2 = { screen: '/onboarding-step-2' };
const rate = { screen: '/onboarding-hard-rate' };
const byFooter = { pressArea: 'button', source: 'footer' };

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  // A new store for each test keeps a configured flow, a campaign type or the completed flag from
  // reaching the next one.
  store = makeStore();
  answerWith({});
});
afterEach(() => jest.useRealTimers());

// Runs on the store's initial remote config, without `configure`: one press finishes onboarding,
// and the press is reported as the `short` type.
it('leads through a single screen to the home tab', async () => {
  const { getPathname } = openAt('/onboarding-get-started');
  expect(events()).toEqual(['lnd_get_started']);
  await press('Get Started');
  expect(getPathname()).toBe('/home');
  expect(events()).toEqual([
    ['btn_get_started', { ...byFooter, onboardingType: 'short' }],
    'onboarding_completed',
    'mainpage_seen',
  ]);
  expect(store.getState().analytics.onboardingComplete).toBe(true);
});

it('reports each step by its number, and completion with the first screen left', async () => {
  configure('v1', [start, step1, step2]);
  const { getPathname } = openAt('/onboarding-get-started');
  await press('Get Started');
  // Events whose name starts with `btn_` come as a pair with their parameters, the others as bare
  // names. Completion stands before `lnd_onboarding_1` although two steps are still ahead, and it
  // doesn't come again at the end.
  expect(events()).toEqual([
    'lnd_get_started',
    ['btn_get_started', { ...byFooter, onboardingType: 'full' }],
    'onboarding_completed',
    'lnd_onboarding_1',
  ]);
  await press('Continue');
  // This `Continue` belongs to step 2. Pressed without a touch, it must still report `button` as
  // its area.
  await pressWithoutTouch('Continue');
  expect(getPathname()).toBe('/home');
  expect(events()).toEqual([
    ['btn_onboarding_1', { pressArea: 'button', route: '/onboarding-step-1' }],
    'lnd_onboarding_2',
    ['btn_onboarding_2', { pressArea: 'button', route: '/onboarding-step-2' }],
    'mainpage_seen',
  ]);
});

it('ends on the home that lies beneath when onboarding was reloaded', async () => {
  configure('v1', [start, step1]);
  const { getPathname } = openAt('/home');
  // Puts a step on top of a home that is already in the stack. `canGoBack()` being false
  // afterwards shows that the step was removed and no second home was pushed over the first.
  act(() => router.navigate('/onboarding-step-1'));
  await press('Continue');
  expect(getPathname()).toBe('/home');
  expect(router.canGoBack()).toBe(false);
});

it('asks those who came from the web to sign up first', async () => {
  store.dispatch(setDeeplinkCampaignType(DeeplinkCampaign.FACEBOOK_W2A));
  configure('v1', [step1, step2]);
  const { getPathname } = openAt('/onboarding-step-1');
  // Throws away what opening the screen recorded, so that the next check begins with the press.
  events();
  await press('Continue');
  expect(getPathname()).toBe('/onboarding-main-signup');
  // An exact list: on this path the press adds no `btn_` event, only the completion.
  expect(events()).toEqual(['onboarding_completed']);
});

it('moves on by itself, as if pressed', async () => {
  configure('v1', [{ ...step1, autoNavigate: true }, step2]);
  const { getPathname } = openAt('/onboarding-step-1');
  events();
  // Long enough for both the idle event and the automatic move. The button event that follows
  // carries `isAutoNavigate` where a real press would carry `pressArea`.
  await pass(7000);
  expect(getPathname()).toBe('/onboarding-step-2');
  expect(events().slice(0, 3)).toEqual([
    'onboarding_idle_detected',
    'onboarding_autonavigate_triggered',
    ['btn_onboarding_1', { isAutoNavigate: true, route: '/onboarding-step-1' }],
  ]);
  // Step 2 is configured without `autoNavigate`, so however long it stays open here, it must not
  // move.
  await pass(20_000);
  expect(getPathname()).toBe('/onboarding-step-2');
});

it('asks after a failed sign-in on the first screen only, and waits for the answer', async () => {
  configure('v1', [{ ...start, autoNavigate: true }, step1]);
  store.dispatch(setShouldShowOnboardingLoginModal(true));
  const { getPathname } = openAt('/onboarding-step-2');
  const question = /Ready to explore gardening/;
  expect(screen.queryByText(question)).toBeNull();

  act(() => router.replace('/onboarding-get-started'));
  // Covers the first screen at once, so the question has to wait even though that screen is
  // mounted and the flag is set.
  act(() => router.navigate('/onboarding-login'));
  await pass(1000);
  expect(screen.queryByText(question)).toBeNull();

  act(() => router.back());
  expect(await screen.findByText(question)).toBeOnTheScreen();
  // Showing the question uses up the flag, so it is asked once for each failed sign-in.
  expect(store.getState().analytics.shouldShowOnboardingLoginModal).toBe(false);
  // The first screen has `autoNavigate`, yet the open question must hold it back for as long as it
  // is unanswered.
  await pass(20_000);
  expect(getPathname()).toBe('/onboarding-get-started');

  fireEvent.press(screen.getByRole('button', { name: 'I already have an account' }));
  expect(getPathname()).toBe('/onboarding-login');
});

it('welcomes in two stages in flow v2, and reports both presses', async () => {
  configure('v2', [start, step1]);
  const { getPathname } = openAt('/onboarding-get-started');
  await screen.findByText('Welcome to Verdlet');
  events();
  // Only changes the stage within the same screen and logs empty parameters; the second press is
  // the one that leaves, and it carries the usual ones.
  await press('Get Started');
  expect(screen.getByText('Get Plant Care')).toBeOnTheScreen();
  await press('Continue');
  expect(getPathname()).toBe('/onboarding-step-1');
  expect(events().slice(0, 2)).toEqual([
    ['btn_get_started', {}],
    ['btn_get_started', { pressArea: 'button', onboardingType: 'full' }],
  ]);
});

it('takes one step at a time in flow v5', async () => {
  configure('v5', [start]);
  const { getPathname } = openAt('/onboarding-get-started');
  await screen.findByText('Identify any plant');
  events();
  await press('Get Started');
  await press('Continue'); // too soon to have been meant
  expect(screen.getByText('Check plant health')).toBeOnTheScreen();
  // Each further press waits 800 ms so that it counts. The first shows the care tips; the second
  // ends the flow, and `null` marks that no title is left to look for. Four presses in all give
  // three `btn_` events, which proves that the hasty one was not reported either.
  for (const title of ['Get smart care tips', null]) {
    await pass(800);
    await press('Continue');
    if (title) expect(screen.getByText(title)).toBeOnTheScreen();
  }
  expect(getPathname()).toBe('/home');
  expect(events()).toEqual([
    ['btn_get_started', {}],
    'lnd_onboarding_1',
    ['btn_onboarding_1', {}],
    'lnd_onboarding_2',
    ['btn_onboarding_2', {}],
    'onboarding_completed',
    'mainpage_seen',
  ]);
});

describe('a rating', () => {
  it('is asked for, and then the flow goes on', async () => {
    configure('v1', [rate, step1]);
    const { getPathname } = openAt('/onboarding-hard-rate');
    await press('Rate Us');
    // The review is requested within the first second, but the screen stays. The flow moves on
    // somewhere between 1000 and 2000 ms after the press.
    await pass(1000);
    expect(phone.reviewRequests).toBe(1);
    expect(getPathname()).toBe('/onboarding-hard-rate');
    await pass(1000);
    expect(getPathname()).toBe('/onboarding-step-1');
  });

  it('takes nobody away from where they went meanwhile', async () => {
    configure('v1', [rate, step1]);
    const { getPathname } = openAt('/onboarding-hard-rate');
    await press('Rate Us');
    // Leaves while the move to the next step is still pending. If that move ignored where the user
    // is by now, it would lead to step 1.
    act(() => router.replace('/onboarding-step-2'));
    await pass(5000);
    expect(getPathname()).toBe('/onboarding-step-2');
  });

  it('comes before step 2 of flow v4 is left', async () => {
    configure('v4', [step2, step1]);
    const { getPathname } = openAt('/onboarding-step-2');
    events();
    await press('Continue');
    expect(phone.reviewRequests).toBe(1);
    expect(getPathname()).toBe('/onboarding-step-1');
    // The event's number follows the place in the flow, not the screen: `/onboarding-step-2` is
    // listed first here, so its press is `btn_onboarding_1`.
    expect(events().slice(0, 2)).toEqual([
      ['btn_onboarding_review_request', {}],
      ['btn_onboarding_1', { pressArea: 'button', route: '/onboarding-step-2' }],
    ]);
  });
});
