/*
 * Drives the account pages through a real router and store, with the identity service, the server
 * and the phone replaced by fakes. A test sets up who is signed in, opens a page, presses and
 * types as a user would, and then looks at the page reached, the current user, the requests sent
 * and what was recorded. Time is faked, so nothing moves on until `pass` is awaited. The answers
 * and the list of requests are shared with the fake server and are changed in place, also in the
 * middle of a test.
 */
import { router, Slot, usePathname } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { DeeplinkCampaign, setDeeplinkCampaignType } from '@/analytics/slice';
import { Text } from '@/components';
import { bringFormerAccounts } from '@/core/identity/former-accounts';
import { signIn } from '@/core/identity/sign-in';
import { setIsUserAnonymous } from '@/core/identity/user-slice';
import { answerWith, envelope } from '@/core/testing/server';
import * as identity from '@/platform/identity';
import * as socialSignIn from '@/platform/social-sign-in';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { PathnameTrackerProvider } from '@/shell/providers/pathname-tracker-provider';
import { ToastMessageProvider } from '@/shell/toast-message-provider';
import { makeStore } from '@/store/make-store';
import { DeleteAccount, Login, MainAuth, ResetPassword, SignUp } from '.';
import { useAuth } from './session/use-auth';

const { auth } = identity;
const EMAIL = 'daisy@example.com';
const PASSWORD = 'garden-gnome';
const WRONG = 'Something went wrong. Please try again.';

const LogOut = () => <Text onPress={useAuth().logout}>log out</Text>;
/**
 * Stands in for the tabs and shows only the path, which is enough to tell where a flow has ended.
 */
const Place = () => <Text>at {usePathname()}</Text>;

let store: ReturnType<typeof makeStore>;
const answers: Parameters<typeof answerWith>[0] = {};
let requests: ReturnType<typeof answerWith>;

function openAt(initialUrl: string) {
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <PathnameTrackerProvider>
            <ToastMessageProvider>
              <Slot />
            </ToastMessageProvider>
          </PathnameTrackerProvider>
        </Provider>
      ),
      '(tabs)/home': Place,
      '(tabs)/profile': Place,
      login: Login,
      signup: SignUp,
      'main-auth': MainAuth,
      'reset-password': ResetPassword,
      'delete-account': DeleteAccount,
      'log-out': LogOut,
    },
    { initialUrl },
  );
}

/**
 * Even with 0 ms this lets settled promises run their follow-ups, and `act` applies the state
 * changes they cause before the next expectation.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}
async function type(label: string, text: string) {
  fireEvent.press(screen.getByText(label));
  await pass(100);
  fireEvent.changeText(screen.getByLabelText(label), text);
}
/**
 * Being async, the function rejects rather than throws at the call; the code sits on the error as
 * a property, where the pages look for it.
 */
const refuse = (code: string) => async () => {
  throw Object.assign(new Error(code), { code });
};
/**
 * `recorded` also holds other sinks, such as crash reports, which are left out here.
 */
const events = () => recorded.filter(({ sink }) => sink === 'analytics').map(({ name }) => name);
const asked = () => requests.map(({ method, path }) => `${method} ${path}`);

let complaints: jest.SpyInstance;
beforeEach(async () => {
  jest.useFakeTimers();
  // Keeps expected errors out of the test output, and lets a test check that a failure was
  // reported.
  complaints = jest.spyOn(console, 'error').mockImplementation();
  resetPhone();
  store = makeStore();
  // Emptied key by key, because the object itself is what `answerWith` is given and what tests go
  // on changing afterwards.
  for (const path of Object.keys(answers)) delete answers[path];
  // Accounts are numbered from `user-1` in order of creation, guests included, so a test can tell
  // by the id whose data is asked for.
  for (const uid of ['user-1', 'user-2', 'user-3']) {
    answers[`/user/me?anonymousAuthId=${uid}`] = { body: envelope({}) };
  }
  requests = answerWith(answers);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('signing up', () => {
  beforeEach(async () => {
    // The guest is `user-1`, whose belongings the new account is to take over.
    await identity.signInAnonymously(auth);
    openAt('/signup');
  });
  async function fillIn(password = PASSWORD) {
    await type('Full Name', 'Daisy Green');
    await type('Email address', EMAIL);
    await type('Password', password);
    await type('Re-Password', password);
    fireEvent.press(screen.getByRole('checkbox'));
  }

  it('names the first field that is wrong, and sends nothing until all are right', async () => {
    await press('Sign Up');
    expect(screen.getByText('Please enter a full name')).toBeVisible();
    await fillIn();
    // The same letters in capitals must count as a different password.
    await type('Re-Password', PASSWORD.toUpperCase());
    await press('Sign Up');
    expect(screen.getByText("Passwords don't match")).toBeVisible();
    // Still the guest: neither of the two attempts has created an account.
    expect(auth.currentUser?.isAnonymous).toBe(true);

    await type('Re-Password', PASSWORD);
    await press('Sign Up');
    await pass(500);
    expect(screen.getByText('at /profile')).toBeVisible();
    expect(screen.queryByText("Passwords don't match")).toBeNull();
  });

  it('brings along what was made before, at the next start if the server did not answer', async () => {
    // The failing answer must not hold up the sign-up itself, only the taking over of the guest's
    // data.
    answers['/user/me?anonymousAuthId=user-1'] = { status: 503 };
    await fillIn();
    await press('Sign Up');
    await pass(500);
    expect(screen.getByText('at /profile')).toBeVisible();
    expect(auth.currentUser).toMatchObject({ email: EMAIL, displayName: 'Daisy Green' });
    expect(store.getState().user.isUserAnonymous).toBe(false);

    answers['/user/me?anonymousAuthId=user-1'] = { body: envelope({ userSession: { platform: 'stripe' } }) };
    await bringFormerAccounts();
    // The second call must send nothing. The two requests expected below are the one that failed
    // during sign-up and the one from the first call.
    await bringFormerAccounts();
    expect(asked()).toEqual(Array(2).fill('GET /user/me?anonymousAuthId=user-1'));
    expect(store.getState().user.platform).toBe('stripe');
  });

  it.each([
    {
      when: 'while the name is on its way',
      // A promise that never settles: the sign-up hangs after the account exists, and the guest's
      // data must be asked for all the same.
      slowDown: () => jest.spyOn(identity, 'updateProfile').mockReturnValue(new Promise(() => {})),
    },
    {
      when: 'after it was given up',
      slowDown() {
        // The real function is picked up before the spy takes its place; looked up inside the
        // timer, it would be the spy calling itself over and over.
        const { createUserWithEmailAndPassword: create } = identity;
        jest.spyOn(identity, 'createUserWithEmailAndPassword').mockImplementation((...account) => {
          // The caller hears of a failure at once, yet the account appears 5 s later, so the
          // request has to follow from the change of user and not from the result of the call.
          setTimeout(() => create(...account), 5000);
          return Promise.reject(new Error('No answer within 60 s'));
        });
      },
    },
  ])('brings it along as soon as the account is there, also $when', async ({ slowDown }) => {
    await signIn();
    slowDown();
    await fillIn();
    await press('Sign Up');
    await pass(5000);
    expect(auth.currentUser?.email).toBe(EMAIL);
    expect(asked()).toEqual(['GET /user/me?anonymousAuthId=user-1']);
  });

  it('keeps the form when the password is refused', async () => {
    // Both password fields get the same short word, so it is not a mismatch that stops the form.
    await fillIn('gnome');
    await press('Sign Up');
    expect(screen.getByText('The password is too weak')).toBeVisible();
    expect(screen.getByLabelText('Full Name')).toHaveDisplayValue('Daisy Green');
  });
});

describe('logging in', () => {
  beforeEach(async () => {
    // Makes the account `user-1` and the guest who then uses the app `user-2`; the requests
    // expected below rest on this order.
    await identity.createUserWithEmailAndPassword(auth, EMAIL, PASSWORD);
    await identity.signInAnonymously(auth);
  });
  async function logIn(email = EMAIL, password = PASSWORD) {
    await type('Email address', email);
    await type('Password', password);
    await press('Login');
    await pass(500);
  }

  it.each([
    { code: 'auth/user-not-found', says: 'The email or password is incorrect' },
    { code: 'auth/invalid-credential', says: 'The email or password is incorrect' },
    { code: 'auth/network-request-failed', says: WRONG },
  ])('says after $code: $says', async ({ code, says }) => {
    jest.spyOn(identity, 'signInWithEmailAndPassword').mockImplementation(refuse(code));
    openAt('/login');
    await logIn();
    expect(screen.getByText(says)).toBeVisible();
    // The message belongs on the page, so an alert as well would say it twice.
    expect(phone.alerts).toEqual([]);
    expect(events()).toContain('wt_auth_manual_login_fail');
    // Searches everything recorded, whatever the sink, for the password in plain text.
    expect(JSON.stringify(recorded)).not.toContain(PASSWORD);
  });

  it('brings along what was made before at the next start, when the server failed after a wrong password', async () => {
    openAt('/login');
    // A failed attempt comes first, to show that it does not make the app forget the guest's id.
    await logIn(EMAIL, 'wrong');
    answers['/user/me?anonymousAuthId=user-2'] = { status: 503 };
    await logIn();
    expect(screen.getByText('at /profile')).toBeVisible();
    answers['/user/me?anonymousAuthId=user-2'] = { body: envelope({}) };
    // Cleared in place, since the fake server goes on adding to this very array; what follows
    // counts only the requests of the next start.
    requests.length = 0;
    await bringFormerAccounts();
    expect(asked()).toEqual(['GET /user/me?anonymousAuthId=user-2']);
  });

  it.each([
    { platform: undefined, campaign: null, opens: 'at /profile' },
    { platform: undefined, campaign: DeeplinkCampaign.FACEBOOK_W2A, opens: 'at /home' },
    { platform: 'stripe', campaign: null, opens: 'at /home' },
  ])('leads an account of $platform, come by $campaign, $opens', async ({ platform, campaign, opens }) => {
    // Without a platform the server answers with an empty envelope, as for an account that has
    // bought nothing on the web.
    const body = envelope(platform ? { userSession: { platform } } : {});
    answers['/user/me?anonymousAuthId=user-1'] = { body };
    store.dispatch(setDeeplinkCampaignType(campaign));
    openAt('/login');
    await logIn();
    expect(screen.getByText(opens)).toBeVisible();
    // The guest left behind is asked for first, then the account just entered.
    expect(asked()).toEqual(['GET /user/me?anonymousAuthId=user-2', 'GET /user/me?anonymousAuthId=user-1']);
    expect(events().includes('wt_user_recognized')).toBe(platform === 'stripe');
    expect(JSON.stringify(recorded)).not.toContain(PASSWORD);
  });

  it('succeeds when the services around it fail', async () => {
    // The password has been accepted by then, so a failing reload may be reported to the console
    // but must not turn the login into a failure.
    jest.spyOn(identity, 'reload').mockRejectedValue(new Error('No network'));
    openAt('/login');
    await logIn();
    expect(screen.getByText('at /profile')).toBeVisible();
    expect(complaints).toHaveBeenCalled();
  });

  it('takes no notice of the blank that keyboards leave behind an address', async () => {
    openAt('/login');
    await logIn(`${EMAIL} `);
    expect(screen.getByText('at /profile')).toBeVisible();
    // The event carries the address without the blank, so it is trimmed before it is recorded.
    expect(recorded).toContainEqual(
      expect.objectContaining({
        name: 'wt_auth_manual_login_ok',
        params: expect.objectContaining({ email: EMAIL }),
      }),
    );
  });

  it('lets somebody in who presses a provider twice', async () => {
    openAt('/login');
    // Google's library refuses the second call, and forgets the first.
    jest
      .spyOn(socialSignIn, 'signInWithGoogle')
      .mockReturnValueOnce(new Promise((choose) => setTimeout(choose, 1000, 'google-token')))
      .mockRejectedValue(new Error('In progress'));
    // The first call is still waiting for its token when the second is refused; that refusal must
    // neither raise an alert nor undo the first. The 1500 ms cover the 1000 ms of the token and
    // the way out of the page.
    await press('Continue with Google');
    await press('Continue with Google');
    await pass(1500);
    expect(phone.alerts).toEqual([]);
    expect(screen.getByText('at /profile')).toBeVisible();
  });

  it('takes nobody to the login page who is being signed in', async () => {
    openAt('/main-auth');
    jest
      .spyOn(socialSignIn, 'signInWithGoogle')
      .mockReturnValue(new Promise((choose) => setTimeout(choose, 1000, 'google-token')));
    await press('Continue with Google');
    // Pressed while the token is on its way. If it opened the login page, the sign-in would end
    // somewhere other than `/home`.
    await press('Login');
    await pass(1500);
    expect(screen.getByText('at /home')).toBeVisible();
  });

  it('has an alert for a provider that fails, and nothing for a user who cancels', async () => {
    openAt('/main-auth');
    // No token and no error is how a cancelled sign-in looks to the page.
    phone.googleIdToken = null;
    await press('Continue with Google');
    expect(phone.alerts).toEqual([]);
    jest.spyOn(socialSignIn, 'signInWithGoogle').mockRejectedValue(new Error('No Play services'));
    await press('Continue with Google');
    expect(phone.alerts).toMatchObject([{ message: 'Failed to sign in with Google' }]);
    expect(recorded).toContainEqual(
      expect.objectContaining({ sink: 'crash', params: { message: 'No Play services' } }),
    );
  });

  it('sends a link for a new password to known addresses', async () => {
    openAt('/reset-password');
    await type('Email address', 'somebody@example.com');
    await press('Send Link');
    expect(screen.getByText('Email is not registered')).toBeVisible();
    await type('Email address', EMAIL);
    await press('Send Link');
    expect(screen.getByText(/^Check your email/)).toBeVisible();
    await pass(500);
    // The complaint about the first address must go once a link has been sent.
    expect(screen.queryByText('Email is not registered')).toBeNull();
  });
});

it('shows nobody as signed in who logged out without a network', async () => {
  await identity.createUserWithEmailAndPassword(auth, EMAIL, PASSWORD);
  // Set to false first, so that the true expected at the end can only come from logging out.
  store.dispatch(setIsUserAnonymous(false));
  // Logging out normally goes on with a new guest; here none can be had, and the store must still
  // not show the old account.
  jest.spyOn(identity, 'signInAnonymously').mockImplementation(refuse('auth/network-request-failed'));
  openAt('/log-out');
  fireEvent.press(screen.getByText('log out'));
  await pass();
  expect(auth.currentUser).toBeNull();
  expect(store.getState().user.isUserAnonymous).toBe(true);
});

describe('deleting the account', () => {
  beforeEach(async () => {
    // The account to be deleted is `user-1`, so a guest made afterwards is `user-2`.
    await identity.createUserWithEmailAndPassword(auth, EMAIL, PASSWORD);
    answers['/user/delete'] = { body: envelope({}) };
    openAt('/delete-account');
  });
  async function deleteIt() {
    fireEvent.press(screen.getByRole('checkbox', { name: 'Other' }));
    fireEvent.press(screen.getByRole('checkbox', { name: 'Did not meet my expectations' }));
    await press('Delete Account');
    // Button 1 of the alert is the one that deletes, 0 being cancel. `void` hides the promise from
    // `act`, which would otherwise have to be awaited while timers stand still.
    act(() => void phone.alerts[0]?.buttons[1]?.onPress?.());
    await pass(500);
  }

  it('deletes it, and goes on with a new one', async () => {
    expect(screen.getByRole('button', { name: 'Delete Account' })).toBeDisabled();
    await deleteIt();
    // The ids are positions counted from zero, in the order they were ticked: "Other" is the
    // seventh reason and gives 6, the first reason gives 0.
    expect(recorded).toContainEqual({
      sink: 'analytics',
      name: 'btn_delete_account',
      params: { ids: '["6","0"]' },
    });
    expect(screen.getByText('at /profile')).toBeVisible();
    expect(auth.currentUser).toMatchObject({ uid: 'user-2', isAnonymous: true });
  });

  function slowDown() {
    // Keeps the `fetch` in place at the time of the call, so this must run before the request it
    // is to delay.
    const answerAtOnce = globalThis.fetch;
    globalThis.fetch = async (...request) => {
      await new Promise((resolve) => setTimeout(resolve, 8000));
      return answerAtOnce(...request);
    };
  }

  it('finishes what somebody began who has gone elsewhere, and lets them stay there', async () => {
    slowDown();
    await deleteIt();
    expect(screen.getByRole('button', { name: 'Not Now' })).toBeDisabled();
    act(() => router.replace('/home'));
    // `deleteIt` has used 500 ms of the 8000 already, so the answer arrives within this step.
    await pass(8000);
    expect(auth.currentUser).toMatchObject({ uid: 'user-2', isAnonymous: true });
    // The one alert is the question before deleting; success adds none.
    expect(phone.alerts).toHaveLength(1);
    expect(screen.getByText('at /home')).toBeVisible();
  });

  it('takes no account from somebody else who has signed in meanwhile', async () => {
    slowDown();
    await deleteIt();
    // Somebody else is signed in before the server answers, so the rest of the deletion would hit
    // the wrong account if it took whoever is current.
    await identity.createUserWithEmailAndPassword(auth, 'rose@example.com', PASSWORD);
    act(() => router.push('/login'));
    await pass(8000);
    expect(asked()).toEqual(['DELETE /user/delete']);
    expect(auth.currentUser?.email).toBe('rose@example.com');
    expect(screen.getByText('Log in')).toBeVisible();
  });

  it.each([
    { situation: 'refuses', answer: { status: 500 } },
    { situation: 'says no', answer: { body: { ...envelope({}), success: false } } },
  ])('keeps it when the server $situation', async ({ answer }) => {
    answers['/user/delete'] = answer;
    await deleteIt();
    // Alert 0 is the question, so the failure is the second one.
    expect(phone.alerts[1]).toMatchObject({ title: 'Warning', message: WRONG });
    expect(auth.currentUser?.email).toBe(EMAIL);
  });

  it('says so when the identity service refuses after the server', async () => {
    jest.spyOn(identity, 'deleteUser').mockImplementation(refuse('auth/network-request-failed'));
    await deleteIt();
    expect(phone.alerts[1]?.message).toBe(WRONG);
    expect(auth.currentUser?.email).toBe(EMAIL);
    // The button must come out of its loading state, or nobody could try again.
    expect(screen.getByRole('button', { name: 'Delete Account' })).toBeEnabled();
  });

  it('asks to log in again before anything is deleted, when the last time was long ago', async () => {
    // Only the middle part of the token is read, so the others can be anything. It tells of a
    // login 300 seconds before the token was issued.
    const claims = Buffer.from(JSON.stringify({ iat: 1000, auth_time: 700 })).toString('base64url');
    jest.spyOn(identity, 'getIdToken').mockResolvedValue(`x.${claims}.x`);
    await deleteIt();
    expect(asked()).toEqual([]);
    expect(phone.alerts[1]?.message).toBe('To delete your account, please log in again first.');
    expect(screen.getByText('Log in')).toBeVisible();
  });
});
