/*
 * Runs the whole sign-in window inside a router, a fresh store and the toast provider, and checks
 * what a user would see. Every test starts with the window just opened and an anonymous user
 * signed in. Time is faked, so countdowns and the closing pause go by through pass, while single
 * identity calls are replaced by spies to fail or to answer late. Tests of late answers keep the
 * promise open and settle it by hand.
 */
import { Slot } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Text } from '@/components';
import { answerWith, envelope } from '@/core/testing/server';
import * as identity from '@/platform/identity';
import { resetPhone } from '@/platform/testing/phone';
import { ToastMessageProvider } from '@/shell/toast-message-provider';
import { makeStore } from '@/store/make-store';
import { AuthenticationFlow } from './authentication-flow';

/**
 * Shared by all tests so that closings can be counted; beforeEach clears it.
 */
const onClose = jest.fn();

/**
 * Plays the owner of the window: closing is both counted and carried out, so the flow really
 * receives visible as false and can begin to forget.
 */
function GetStarted() {
  const [visible, setVisible] = useState(false);
  const close = () => {
    onClose();
    setVisible(false);
  };
  return (
    <>
      <Text onPress={() => setVisible(true)}>open</Text>
      <AuthenticationFlow visible={visible} onClose={close} />
    </>
  );
}

/**
 * The async form also lets promises settle between timers, and act applies the state changes that
 * follow. pass(0) is enough for an answer that is already there.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
/**
 * Finds the button by its accessible name and then waits for whatever the press set off, so a test
 * can look at the screen straight away.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(0);
}
/**
 * Gives a function that rejects with an error carrying the code as a property, since the code is
 * what tells the cases apart.
 */
const refuse = (code: string) => async () => {
  throw Object.assign(new Error(code), { code });
};

// Timers are faked before anything can start one. The account is created first and the anonymous
// sign-in comes second, so daisy exists but is not the current user when a test begins.
beforeEach(async () => {
  jest.useFakeTimers();
  resetPhone();
  onClose.mockClear();
  const store = makeStore();
  answerWith({ '/user/me?anonymousAuthId=user-2': { body: envelope({}) } });
  await identity.createUserWithEmailAndPassword(identity.auth, 'daisy@example.com', 'garden-gnome');
  await identity.signInAnonymously(identity.auth);
  renderRouter({
    _layout: {
      default: () => (
        <Provider store={store}>
          <ToastMessageProvider>
            <Slot />
          </ToastMessageProvider>
        </Provider>
      ),
    },
    index: GetStarted,
    '(tabs)/home': () => <Text>home</Text>,
  });
  fireEvent.press(screen.getByText('open'));
});
// Takes the spies off identity again, so that a refused or hanging call does not reach the next
// test.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// Seven characters leave the button disabled, the twelve of "garden-gnome" enable it. The half
// second afterwards gives the window time to close and the router to arrive at home.
it('signs in under the address without its blanks and capitals, and goes home', async () => {
  type('Email', ' Daisy@Example.com ');
  type('Password', '1234567');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  type('Password', 'garden-gnome');
  await press('Continue');
  await pass(500);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('home')).toBeVisible();
  expect(identity.auth.currentUser?.email).toBe('daisy@example.com');
});

// The last line matters as much as the message: a failed attempt must not empty the password.
it.each([
  { code: 'auth/user-not-found', says: 'No existing user found with this email' },
  { code: 'auth/wrong-password', says: 'Password is incorrect' },
  { code: 'auth/invalid-credential', says: 'The email or password is incorrect' },
  { code: 'auth/network-request-failed', says: 'Something went wrong. Please try again.' },
])('says after $code: $says', async ({ code, says }) => {
  jest.spyOn(identity, 'signInWithEmailAndPassword').mockImplementation(refuse(code));
  type('Email', 'daisy@example.com');
  type('Password', 'garden-gnome');
  await press('Continue');
  expect(screen.getByText(says)).toBeVisible();
  expect(screen.getByPlaceholderText('Password')).toHaveDisplayValue('garden-gnome');
});

// The first mail starts no countdown, so Send Again can be pressed at once; that press starts one
// of 30 seconds. After 26 of them 0:04 is left, and 5 more pass its end.
it('sends the mail for a new password, and again after a pause', async () => {
  type('Email', 'daisy@example.com');
  await press('Forgot password?');
  await press('Continue');
  expect(screen.getByText('Recovery email sent')).toBeVisible();
  await press('Send Again');
  expect(screen.getByText('Resend in 0:30')).toBeVisible();
  await pass(26_000);
  expect(screen.getByText('Resend in 0:04')).toBeVisible();
  await pass(5_000);
  expect(screen.getByText('Send Again')).toBeVisible();
});

// The mail is asked for daisy, and rose is typed before the answer. Both the page and the second
// mail must keep to daisy.
it('names the address that the mail went to, also when another was typed meanwhile', async () => {
  let answer = () => {};
  // The promise runs its function at once, so answer is already the real resolve when the button
  // is pressed. The second mail gets the same promise, by then resolved.
  const send = jest
    .spyOn(identity, 'sendPasswordResetEmail')
    .mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
  type('Email', 'daisy@example.com');
  await press('Forgot password?');
  await press('Continue');
  type('E-mail', 'rose@example.com');
  answer();
  await pass(0);
  expect(screen.getByText('daisy@example.com')).toBeVisible();
  await press('Send Again');
  expect(send).toHaveBeenLastCalledWith(identity.auth, 'daisy@example.com');
});

// Going back while the request is open must win: the late answer may not bring up the page about
// the sent mail.
it('stays where the user has gone while the mail was on its way', async () => {
  let answer = () => {};
  jest
    .spyOn(identity, 'sendPasswordResetEmail')
    .mockReturnValue(new Promise<void>((resolve) => (answer = resolve)));
  type('Email', 'daisy@example.com');
  await press('Forgot password?');
  await press('Continue');
  await press('Back');
  answer();
  await pass(0);
  expect(screen.getByText('Sign in to your web account')).toBeVisible();
});

// Checks both sides of the 320 ms limit. Reopened after 300 the window still has its address,
// because opening cancels the pending reset. After the full 320 it is empty, and the refusal of
// the earlier attempt, which arrives only then, shows no message.
it('forgets everything a moment after it closed, also what is answered later', async () => {
  let fail = (_: unknown) => {};
  jest
    .spyOn(identity, 'signInWithEmailAndPassword')
    .mockReturnValue(new Promise((_, reject) => (fail = reject)));
  type('Email', 'daisy@example.com');
  type('Password', 'garden-gnome');
  await press('Continue');
  await press("I don't have a web account");
  expect(onClose).toHaveBeenCalledTimes(1);

  await pass(300);
  fireEvent.press(screen.getByText('open'));
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('daisy@example.com');

  await press('Close');
  await pass(320);
  fireEvent.press(screen.getByText('open'));
  fail({ code: 'auth/wrong-password' });
  await pass(0);
  expect(screen.getByPlaceholderText('Email')).toHaveDisplayValue('');
  expect(screen.queryByText('Password is incorrect')).toBeNull();
});

// The blur only marks the password as left; it is the second focus that empties the field.
it('asks for a password anew that was left', async () => {
  const field = screen.getByPlaceholderText('Password');
  fireEvent(field, 'focus');
  type('Password', 'garden');
  expect(field).toHaveDisplayValue('garden');
  fireEvent(field, 'blur');
  fireEvent(field, 'focus');
  expect(field).toHaveDisplayValue('');
});
