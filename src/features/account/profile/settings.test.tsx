/*
 * Runs the settings page in a small router with a real store and toast provider, and checks which
 * account rows appear, what copying the id says and where rating leads. Each test prepares the
 * identity or the test phone first, calls `open`, then presses rows by their visible text.
 */
import { Slot } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { Text } from '@/components';
import { setIsUserAnonymous, setUserId } from '@/core/identity/user-slice';
import { answerWith } from '@/core/testing/server';
import * as clipboard from '@/platform/clipboard';
import { auth, createUserWithEmailAndPassword, signInAnonymously } from '@/platform/identity';
import { phone, resetPhone } from '@/platform/testing/phone';
import { ToastMessageProvider } from '@/shell/toast-message-provider';
import { makeStore } from '@/store/make-store';
import { Settings } from '..';

/**
 * Made anew before each test; the layout in `open` reads it while rendering.
 */
let store: ReturnType<typeof makeStore>;

/**
 * Only the profile and '/main-auth' exist here, so a test that presses a row leading elsewhere
 * must add its route.
 */
async function open() {
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <ToastMessageProvider>
            <Slot />
          </ToastMessageProvider>
        </Provider>
      ),
      profile: Settings,
      'main-auth': () => <Text>ways to an account</Text>,
    },
    { initialUrl: '/profile' },
  );
}
/**
 * The async callback makes `act` asynchronous, so promises started by the press get a chance to
 * settle before the next expectation.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  resetPhone();
  answerWith({});
  store = makeStore();
  store.dispatch(setUserId('device-7'));
});
// The silenced `console.error` of the copying test is put back here, even if that test fails
// halfway.
afterEach(() => jest.restoreAllMocks());

it('invites a user without an account to make one', async () => {
  await signInAnonymously(auth);
  open();
  expect(screen.getByText('device-7')).toBeVisible();
  expect(screen.queryByText('Logout')).toBeNull();
  await press('Sign Up');
  expect(screen.getByText('ways to an account')).toBeVisible();
});

it('lets a user log out, who is then the one of the device again', async () => {
  await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'garden-gnome');
  // The page chooses its rows by this flag in the store, so it is set beside the sign-in.
  store.dispatch(setIsUserAnonymous(false));
  open();
  expect(screen.getByText('user-1')).toBeVisible();
  expect(screen.queryByText('Sign Up')).toBeNull();
  await press('Logout');
  // Waits for the id to appear, since logging out may outlast the press.
  expect(await screen.findByText('device-7')).toBeVisible();
  expect(screen.getByText('Sign Up')).toBeVisible();
  expect(screen.queryByText('Delete Account')).toBeNull();
});

it('says that the id was copied only when it was', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  open();
  // Refuses the first copy only. After the restore, the second press reaches the test phone, whose
  // clipboard is compared at the end.
  const copying = jest.spyOn(clipboard, 'setClipboardText').mockRejectedValueOnce(new Error('Not allowed'));
  await press('User ID');
  expect(screen.queryByText('User ID copied.')).toBeNull();
  expect(complaints).toHaveBeenCalled();
  copying.mockRestore();
  await press('User ID');
  expect(screen.getByText('User ID copied.')).toBeVisible();
  expect(phone.clipboard).toBe('device-7');
});

it("opens the store's page where the store has no prompt", async () => {
  // Without a prompt `rate` goes on from `requestReview` to `requestWriteReview`, which opens the
  // link.
  phone.storeReview = false;
  open();
  await press('Rate Us');
  expect(phone.openedLinks).toEqual([expect.stringContaining('showAllReviews=true')]);
});
