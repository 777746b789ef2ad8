/*
 * Runs the attribution start-up against a simulated phone that notes in `recorded` what reaches
 * each sink, then compares those notes. Each test begins with a reset phone and a new store, but
 * the attribution module itself lives on from test to test, along with its link handler.
 */
import { signIn } from '@/core/identity/sign-in';
import { setUserId } from '@/core/identity/user-slice';
import { auth, createUserWithEmailAndPassword, signOut, type User } from '@/platform/identity';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { appsflyer, handleAttributionLinks, setAdditionalAuthData } from './attribution';
import { incrementRunCount } from './slice';

/**
 * Filtering keeps the order of recording, so comparing whole lists also checks the order of the
 * calls.
 */
const told = (sink: string) => recorded.filter((event) => event.sink === sink);
/**
 * A name that doesn't match adds nothing: `custom_first_open_funnel_step_11001` gives '11001',
 * `splash_initializer` gives no entry.
 */
const funnelSteps = () =>
  told('analytics').flatMap(({ name }) => name.match(/^custom_first_open_funnel_step_(\d+)/)?.[1] ?? []);

let store: ReturnType<typeof makeStore>;
beforeEach(() => {
  resetPhone();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  store = makeStore();
  store.dispatch(setUserId('device-1'));
  // Brings the run count to 1, the only count at which `logStart` reports.
  store.dispatch(incrementRunCount());
});

it('introduces the user to the service, and reports each step of the first run', async () => {
  await appsflyer();
  expect(told('attribution')).toEqual([
    { sink: 'attribution', name: 'initialize' },
    { sink: 'attribution', name: 'set_additional_data', params: { user_agent: expect.any(String) } },
    { sink: 'attribution', name: 'set_user_id', params: { id: 'device-1' } },
  ]);
  expect(funnelSteps()).toEqual(['11001', '11002', '11003', '11004']);
  expect(told('analytics')).toContainEqual({
    sink: 'analytics',
    name: 'splash_initializer',
    params: { source: 'appsflyer', amount: expect.any(Number), info: 'success' },
  });
});

it('reports nothing of a later run, and knows an account by its own id', async () => {
  // A second increment makes this run 2, which silences the report of the start.
  store.dispatch(incrementRunCount());
  await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'secret-password');
  await appsflyer();
  expect(told('analytics')).toEqual([]);
  // The account's uid has to win over 'device-1', which is still in the store.
  expect(told('attribution').at(-1)).toMatchObject({
    name: 'set_user_id',
    params: { id: auth.currentUser?.uid },
  });
});

it('completes when the service does not start', async () => {
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('Wrong developer key');
  // Only the next push throws. That is the note of `initialize`, so the start fails there, while
  // the later error event is recorded as usual.
  jest.spyOn(recorded, 'push').mockImplementationOnce(() => {
    throw failure;
  });
  await appsflyer();
  expect(reported).toHaveBeenCalledWith('Error initializing AppsFlyer:', failure);
  expect(told('analytics')).toMatchObject([
    { name: 'splash_initializer', params: { source: 'appsflyer', info: 'error' } },
  ]);
});

it('keeps a link that comes before anybody takes links', async () => {
  // No handler is registered yet, so the link waits in the module's queue until
  // `handleAttributionLinks` empties it. A test that registers a handler before this one would
  // leave nothing to wait.
  phone.attributionLink = { status: 'FOUND', data: { deep_link_value: 'x' } };
  await appsflyer();
  const handler = jest.fn();
  handleAttributionLinks(handler);
  expect(handler.mock.calls).toEqual([[phone.attributionLink]]);
});

// The first and last words become the names, so 'Daisy' serves as both and 'May' is dropped. An
// empty name splits into one empty string, which is kept, while null gives no name fields.
it.each([
  {
    displayName: 'Daisy',
    email: 'd@x.org',
    names: { firstName: 'Daisy', lastName: 'Daisy', userEmail: 'd@x.org' },
  },
  { displayName: 'Daisy May Green', email: null, names: { firstName: 'Daisy', lastName: 'Green' } },
  { displayName: '', email: null, names: { firstName: '', lastName: '' } },
  { displayName: null, email: null, names: {} },
])('sends what is known of "$displayName"', async ({ displayName, email, names }) => {
  const providerData = email ? [{ email, uid: email, providerId: 'password' }] : [];
  await setAdditionalAuthData({ displayName, providerData } as unknown as User);
  expect(told('attribution')).toEqual([
    {
      sink: 'attribution',
      name: 'set_additional_data',
      params: { ...names, facebookAnonymousId: 'social-id' },
    },
    { sink: 'attribution', name: 'signup_successful' },
  ]);
});

it('has the service forget who somebody was once they have gone', async () => {
  await signIn();
  const { user } = await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'secret-password');
  await setAdditionalAuthData(user as User);
  await signOut(auth);
  // The last two entries are the data of the sign-up and the empty data that leaving the account
  // sends in its place.
  const data = told('attribution').filter(({ name }) => name === 'set_additional_data');
  expect(data.at(-2)?.params).toMatchObject({ userEmail: 'daisy@example.com' });
  expect(data.at(-1)?.params).toEqual({});
});
