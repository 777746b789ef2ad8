import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { setOnboardingComplete } from '@/analytics/slice';
import { answerWith, envelope } from '@/core/testing/server';
import * as clipboard from '@/platform/clipboard';
import { auth, createUserWithEmailAndPassword, signInAnonymously } from '@/platform/identity';
import * as os from '@/platform/os';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { PathnameTrackerProvider } from '@/shell/providers/pathname-tracker-provider';
import { makeStore } from '@/store/make-store';
import { PlantModal } from '..';
import { W2aManager } from './manager';
import { emptyDeepLinkData } from './slice';
import { makeWebLink } from './testing/web-link';

const EMAIL = 'daisy@example.com';
const PASSWORD = 'garden-gnome';
const link = makeWebLink(EMAIL, PASSWORD);
const Screen = () => null;

let store: ReturnType<typeof makeStore>;
let requests: ReturnType<typeof answerWith>;

const deliver = (url: string) =>
  act(async () => W2aManager.executeUdlFlow({ status: 'FOUND', data: { deep_link_value: url } }));
const answerQuestion = (answer: string, question = 0) =>
  phone.alerts[question]?.buttons.find(({ text }) => text === answer)?.onPress?.();
const events = () => recorded.filter(({ sink }) => sink === 'analytics').map(({ name }) => name);

function openAt(initialUrl: string) {
  return renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <PathnameTrackerProvider>
            <Stack />
          </PathnameTrackerProvider>
        </Provider>
      ),
      index: Screen,
      '(tabs)/home': Screen,
      'plant-detail': Screen,
      login: Screen,
      'plant-modal': PlantModal,
      '(onboarding)/_layout': () => <Stack />,
      '(onboarding)/onboarding-get-started': Screen,
      '(onboarding)/onboarding-step-1': Screen,
      '(onboarding)/onboarding-login': Screen,
    },
    { initialUrl },
  );
}

beforeEach(async () => {
  resetPhone();
  store = makeStore();
  requests = answerWith({
    '/user/me?anonymousAuthId=user-2': { body: envelope({ userSession: { platform: 'stripe' } }) },
  });
  W2aManager.setIsLateAutoLoginAvailable(false);
  W2aManager.setIsUdlFlowFailed(false);
  await createUserWithEmailAndPassword(auth as never, EMAIL, PASSWORD);
  await signInAnonymously(auth as never);
});
afterEach(() => jest.restoreAllMocks());

describe('a link', () => {
  it.each([
    { when: 'start-up', onboarded: false, opens: '/home' },
    {
      when: 'start-up',
      onboarded: false,
      password: 'old',
      opens: '/onboarding-login',
      above: '/onboarding-get-started',
    },
    { when: 'use', onboarded: true, opens: '/home' },
    { when: 'use', onboarded: false, opens: '/home' },
    { when: 'use', onboarded: true, password: 'old', opens: '/login', above: '/home' },
    { when: 'use', onboarded: false, password: 'old', opens: '/onboarding-get-started' },
  ])('during $when, onboarded: $onboarded, opens $opens', async (row) => {
    const { when, onboarded, password = PASSWORD, opens, above } = row;
    store.dispatch(setOnboardingComplete(onboarded));
    const first = onboarded ? '/home' : '/onboarding-get-started';
    const { getPathname } = openAt(when === 'start-up' ? '/' : first);
    if (when === 'use') {
      if (onboarded) act(() => router.push('/plant-detail'));
      W2aManager.setIsLateAutoLoginAvailable(true);
    }
    await deliver(makeWebLink(EMAIL, password));
    const attempt = when === 'start-up' && W2aManager.executeSplashAutoLogin();
    if (onboarded) {
      expect(auth.currentUser?.isAnonymous).toBe(true);
      answerQuestion('Continue');
    }
    await waitFor(() => expect(getPathname()).toBe(opens));
    await waitFor(() => expect(store.getState().webToApp.unifiedDeepLinkData).toEqual(emptyDeepLinkData));
    if (attempt) expect(await attempt).toEqual({ didAttemptLogin: true });

    const hasWorked = password === PASSWORD;
    expect(auth.currentUser?.email).toBe(hasWorked ? EMAIL : null);
    expect(events()).toContain(`wt_auth_auto_login_${hasWorked ? 'ok' : 'fail'}`);
    expect(JSON.stringify(recorded)).not.toContain(password);
    if (hasWorked) {
      expect(store.getState().analytics.onboardingComplete).toBe(true);
      expect(store.getState().user).toMatchObject({ isUserAnonymous: false, platform: 'stripe' });
    }
    if (above) act(() => router.back());
    expect(getPathname()).toBe(above ?? opens);
    if (hasWorked || above) expect(router.canGoBack()).toBe(false);
  });

  it('leaves nothing of onboarding beneath home, which counts as complete from its second screen on', async () => {
    store.dispatch(setOnboardingComplete(true));
    const { getPathname } = openAt('/onboarding-step-1');
    W2aManager.setIsLateAutoLoginAvailable(true);
    await deliver(link);
    await act(async () => answerQuestion('Continue'));
    expect(getPathname()).toBe('/home');
    expect(router.canGoBack()).toBe(false);
  });

  it('opens home in time, however long the server takes to move what was made before', async () => {
    jest.useFakeTimers();
    answerWith({ '/user/me?anonymousAuthId=user-2': 'never ends' });
    const { getPathname } = openAt('/');
    await deliver(link);
    void W2aManager.executeSplashAutoLogin();
    await act(() => jest.advanceTimersByTimeAsync(10_500));
    jest.useRealTimers();
    expect(getPathname()).toBe('/home');
  });

  it('that brings a gardener asks once home is there, and goes when it is not wanted', async () => {
    store.dispatch(setOnboardingComplete(true));
    openAt('/home');
    await deliver(link);
    expect(await W2aManager.executeSplashAutoLogin()).toEqual({ didAttemptLogin: false });
    expect(phone.alerts).toEqual([]);
    await act(async () => W2aManager.setIsLateAutoLoginAvailable(true));
    expect(phone.alerts).toMatchObject([{ title: 'Log in', message: EMAIL }]);
    await act(async () => answerQuestion('Cancel'));
    expect(store.getState().webToApp.unifiedDeepLinkData).toEqual(emptyDeepLinkData);
    expect(auth.currentUser?.isAnonymous).toBe(true);
  });

  it('signs in to no other account than the question named', async () => {
    store.dispatch(setOnboardingComplete(true));
    openAt('/home');
    W2aManager.setIsLateAutoLoginAvailable(true);
    await deliver(makeWebLink('rose@example.com', PASSWORD));
    await deliver(link);
    await act(async () => answerQuestion('Continue', 0));
    expect(auth.currentUser?.isAnonymous).toBe(true);
    answerQuestion('Continue', 1);
    await waitFor(() => expect(auth.currentUser?.email).toBe(EMAIL));
  });

  it('signs nobody out, and leaves no password behind', async () => {
    await createUserWithEmailAndPassword(auth as never, 'rose@example.com', PASSWORD);
    await deliver(link);
    expect(await W2aManager.executeSplashAutoLogin()).toEqual({ didAttemptLogin: false });
    expect(store.getState().webToApp.unifiedDeepLinkData).toMatchObject({ email: EMAIL, password: null });
    expect(requests).toEqual([]);
  });

  it('of a campaign is told from one that failed', async () => {
    await deliver('facebook_w2a_120325');
    expect(W2aManager.getIsUdlFlowFailed()).toBe(false);
    expect(store.getState().analytics).toMatchObject({
      deeplinkCampaignType: 'facebook_w2a_120325',
      udlFoundedOnDeepLink: { status: 'FOUND' },
    });
    await deliver('https://elsewhere.org/uid/7');
    expect(W2aManager.getIsUdlFlowFailed()).toBe(true);
    expect(events()).toContain('wt_udl_dl_val_invalid');
  });
});

describe('the clipboard', () => {
  beforeEach(() => {
    jest.replaceProperty(os, 'isiOS', true);
    store.dispatch(setOnboardingComplete(true));
  });

  /** Start-up waits on its own screen until the popup has been answered. */
  async function ask(answer: () => void) {
    const { getPathname } = openAt('/');
    let flow = Promise.resolve();
    act(() => {
      flow = W2aManager.executeClipboardFlow();
    });
    await waitFor(() => expect(getPathname()).toBe('/plant-modal'));
    act(answer);
    await act(() => flow);
    expect(getPathname()).toBe('/');
  }
  const press = (name: string) => () => fireEvent.press(screen.getByLabelText(name));

  it.each([{ control: 'Continue' }, { control: 'Paste' }])(
    'hands its link over by "$control"',
    async (row) => {
      jest.replaceProperty(clipboard, 'isPasteButtonAvailable', row.control === 'Paste');
      phone.clipboard = link;
      await ask(press(row.control));
      expect(store.getState().webToApp.unifiedDeepLinkData).toMatchObject({
        email: EMAIL,
        referrer: 'clipboard',
      });
      expect(phone.clipboard).toBe('');
    },
  );

  it('keeps what is nobody’s business', async () => {
    phone.clipboard = 'https://bank.example/secret';
    await ask(press('Continue'));
    expect(events()).toContain('wt_clipboard_dl_val_invalid');
    expect(JSON.stringify(recorded)).not.toContain('secret');
    expect(phone.clipboard).not.toBe('');
  });

  it('holds nobody up who leaves the popup', async () => {
    phone.clipboard = link;
    await ask(() => router.back());
    expect(events()).toContain('wt_clipboard_perm_denied');
  });

  it.each([
    { what: 'on Android', prepare: () => jest.replaceProperty(os, 'isiOS', false), told: [] },
    {
      what: 'without a link in it',
      prepare: () => {
        phone.clipboard = 'basil';
      },
      told: ['wt_clipboard_check', 'wt_clipboard_url_invalid'],
    },
  ])('is left alone $what', async ({ prepare, told }) => {
    phone.clipboard = link;
    prepare();
    await W2aManager.executeClipboardFlow();
    expect(events()).toEqual(told);
  });
});
