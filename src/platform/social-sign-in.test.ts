import { signInWithGoogle } from './social-sign-in';

let mockAnswer: (account: { data: { idToken: string } }) => void;
let mockGiveUp: ((error: { code: string }) => void) | undefined;

/** As the SDK does: a later call takes the place of an earlier one, which fails. */
jest.mock('@react-native-google-signin/google-signin', () => ({
  statusCodes: { IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS' },
  GoogleSignin: {
    configure() {},
    signOut: async () => null,
    hasPlayServices: async () => true,
    signIn: () =>
      new Promise((resolve, reject) => {
        mockGiveUp?.({ code: 'ASYNC_OP_IN_PROGRESS' });
        mockAnswer = resolve;
        mockGiveUp = reject;
      }),
  },
}));

it('answers the page that asked last with the account, and tells an earlier one of no failure', async () => {
  const first = signInWithGoogle();
  const second = signInWithGoogle();
  expect(await first).toBeNull();
  mockAnswer({ data: { idToken: 'token' } });
  expect(await second).toBe('token');
});
