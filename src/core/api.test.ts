/*
 * Tests the API layer from a dispatched endpoint down to the requests that leave, with the
 * server's answers faked by path. `answerWith` hands back a list that fills as requests go out, so
 * a test can hold it before it makes its calls. The groups cover the headers, the shape of
 * failures, the renewal of a refused token and calls broken off in the background; single tests
 * for logging, reading and refetching follow.
 */
import { waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { accountAPI } from '@/features/account/endpoints';
import { askBotanistAPI } from '@/features/ask-botanist/endpoints';
import * as identity from '@/platform/identity';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { api } from './api';
import { dispatch } from './app-store';
import { delay } from './delay';
import { userAPI } from './identity/endpoints';
import { setUserId } from './identity/user-slice';
import { answerWith, envelope } from './testing/server';

const { auth, signInAnonymously } = identity;
const getCredits = () => dispatch(userAPI.endpoints.getCredits.initiate());
const credits = envelope({ credits: [{ creditType: 'IDENTIFY', balance: 3, lastBalanceRefillDate: '' }] });

const logged = (name: string) => recorded.filter((event) => event.name === name).map(({ params }) => params);

// The new store brings an empty query cache. With the old one, `getCredits` could be answered from
// an earlier test and send nothing.
beforeEach(() => {
  resetPhone();
  makeStore();
});
afterEach(() => jest.restoreAllMocks());

describe('the headers', () => {
  it('name nobody before anybody is known', async () => {
    const [request] = await requestsOf(getCredits);
    expect(request?.headers.get('x-platform')).toBe('android');
    expect(request?.headers.has('x-token')).toBe(false);
    expect(request?.headers.has('x-userid')).toBe(false);
  });

  it('hold the token that the identity service finds good, without a new one for every call', async () => {
    const getToken = jest.spyOn(identity, 'getIdToken');
    const { user } = await signInAnonymously(auth);
    dispatch(setUserId('device'));
    const [request] = await requestsOf(getCredits);
    expect(request?.headers.get('x-token')).toBe('token of user-1');
    expect(request?.headers.get('x-userid')).toBe('device');
    // One call with the user as its sole argument: nothing forced a new token.
    expect(getToken.mock.calls).toEqual([[user]]);
  });

  it('hold one that is asked for once by all that leave together, but not for long, nor for the next user', async () => {
    const answer: ((token: string) => void)[] = [];
    const ask = jest.spyOn(identity, 'getIdToken');
    // The tokens are held back until the end, so the count of questions shows sharing among calls
    // that are still waiting.
    ask.mockImplementation(() => new Promise((resolve) => answer.push(resolve)));
    let now = Date.now();
    jest.spyOn(Date, 'now').mockImplementation(() => now);
    const requests = answerWith({});
    const callAfter = async (milliseconds: number) => {
      now += milliseconds;
      // A random id makes each call a query of its own; RTK Query would join two with the same
      // argument into one request.
      const calls = [1, 2].map(() => dispatch(userAPI.endpoints.getMe.initiate(String(Math.random()))));
      await delay(0);
      // Inside an array the pending calls are not awaited along with this function. Returned bare,
      // they would block the test, as their tokens are given out further down.
      return calls;
    };

    await signInAnonymously(auth);
    // Four calls, at 0 and at 900 ms, share the first question. Those at 1100 ms ask anew, though
    // the first is still unanswered.
    const calls = [...(await callAfter(0)), ...(await callAfter(900))];
    expect(ask).toHaveBeenCalledTimes(1);
    calls.push(...(await callAfter(200)));
    expect(ask).toHaveBeenCalledTimes(2);
    // The clock stands still here, so the third question comes from the change of user and not
    // from age.
    await signInAnonymously(auth);
    calls.push(...(await callAfter(0)));
    expect(ask).toHaveBeenCalledTimes(3);

    for (const [index, resolve] of answer.entries()) resolve(`token ${index + 1}`);
    await Promise.all(calls);
    expect(requests.at(-1)?.headers.get('x-token')).toBe('token 3');
  });

  async function requestsOf(call: () => Promise<unknown>) {
    const requests = answerWith({ '/user/credit': { body: credits } });
    await call();
    return requests;
  }
});

describe('a failed call', () => {
  // Failures are expected here, so their messages are kept out of the test output.
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

  it.each([
    { answer: { status: 503, body: credits }, failure: { status: 503, data: credits } },
    { answer: 'no answer', failure: { status: 'FETCH_ERROR', error: 'TypeError: Network request failed' } },
    {
      answer: { body: '<html>' },
      failure: { status: 'PARSING_ERROR', originalStatus: 200, data: '<html>', error: expect.any(String) },
    },
  ] as const)('gives those who await it the record $failure', async ({ answer, failure }) => {
    answerWith({ '/user/credit': answer });
    // An awaited query resolves with its error and does not throw, so there is nothing to catch.
    expect(await getCredits()).toMatchObject({ isError: true, error: failure });
  });

  it('says in which field the answer has another shape', async () => {
    answerWith({ '/user/credit': { body: envelope({ credits: [{ creditType: 1 }] }) } });
    const { error } = await getCredits();
    // The message is itself a list of issues in JSON. Just the kinds of `code` and `path` are
    // compared, not the wording.
    const issues = JSON.parse((error as { error: string }).error);
    expect(issues[0]).toMatchObject({ code: expect.any(String), path: expect.any(Array) });
  });
});

describe('a call whose token the server takes no more', () => {
  // Injected into the shared `api`, the upload takes the same way through headers and renewal as
  // the real endpoints. It brings a form as its body, which must survive being sent twice.
  const testAPI = api.injectEndpoints({
    endpoints: (build) => ({
      upload: build.mutation<unknown, FormData>({
        query: (body) => ({ url: '/photos', method: 'POST', body }),
      }),
    }),
  });

  /** Refuses the first token of everybody. */
  function answerToNewTokens() {
    const requests = answerWith({ '/user/credit': { body: credits }, '/photos': { body: {} } });
    const answer = globalThis.fetch;
    globalThis.fetch = async (input, init) => {
      // Asked before the refusal, so that a refused request is on the list too.
      const response = await answer(input, init);
      // First tokens read 'token of …' and renewed ones 'new token of …', so the beginning tells
      // them apart.
      const isOld = (input as Request).headers.get('x-token')?.startsWith('token');
      return isOld ? new Response('{}', { status: 401 }) : response;
    };
    // A function, because the list is still empty when the test sets this up.
    return () => requests.map(({ path, headers }) => `${path} ${headers.get('x-token')}`);
  }

  it('is sent once more with a new one, which does for all', async () => {
    await signInAnonymously(auth);
    // Taken before the spy replaces it, or the mock would call itself without end.
    const { getIdToken } = identity;
    const getToken = jest.spyOn(identity, 'getIdToken').mockImplementation(async (user, isForced) => {
      // Keeps the renewal under way long enough for the second refusal to arrive and join it.
      if (isForced) await delay(20);
      return getIdToken(user, isForced);
    });
    const sent = answerToNewTokens();
    const photos = new FormData();
    photos.append('name', 'fern');
    const answers = await Promise.all([getCredits(), dispatch(testAPI.endpoints.upload.initiate(photos))]);

    expect(answers).toMatchObject([{ data: credits }, { data: {} }]);
    // Sorted, since the two calls run side by side and their order is not settled.
    expect(sent().sort()).toEqual([
      '/photos new token of user-1',
      '/photos token of user-1',
      '/user/credit new token of user-1',
      '/user/credit token of user-1',
    ]);
    expect(getToken.mock.calls.filter(([, isForced]) => isForced)).toHaveLength(1);
  });

  it.each([
    { situation: 'there is no new one', renew: () => Promise.reject(new Error('network')) },
    {
      situation: 'somebody else has signed in',
      // The sign-in happens during the renewal, so the token that comes back belongs to a user who
      // is no longer the current one. The call must not go out again with it.
      renew: async () => (await signInAnonymously(auth)) && 'new token of user-1',
    },
  ])('is left at that when $situation', async ({ renew }) => {
    await signInAnonymously(auth);
    jest
      .spyOn(identity, 'getIdToken')
      .mockImplementation(async ({ uid }, isForced) => (isForced ? renew() : `token of ${uid}`));
    const sent = answerToNewTokens();
    const { error } = await dispatch(testAPI.endpoints.upload.initiate(new FormData()));
    expect(error).toMatchObject({ status: 401 });
    expect(sent()).toEqual(['/photos token of user-1']);
  });
});

describe('a call that breaks off while the application is left', () => {
  // Sets the state for code that reads it and calls the registered listeners for code that waits
  // for a change.
  function turn(state: AppStateStatus) {
    AppState.currentState = state;
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  }
  const { sendMessage } = askBotanistAPI.endpoints;
  const { deleteAccount } = accountAPI.endpoints;

  // A query and a question go out again on the return; a deletion does not, as the first attempt
  // may have reached the server although its answer was lost.
  it.each([
    { what: 'query', path: '/user/credit', call: getCredits, sent: 2 },
    { what: 'question', path: '/chat', call: () => dispatch(sendMessage.initiate([])), sent: 2 },
    { what: 'change', path: '/user/delete', call: () => dispatch(deleteAccount.initiate('user-1')), sent: 1 },
  ])('is sent $sent × when it is a $what', async ({ path, call, sent }) => {
    jest.useFakeTimers();
    await signInAnonymously(auth);
    const refused = answerWith({ [path]: 'no answer' });
    turn('background');
    const answer = call();
    // Five seconds in the background bring no second attempt.
    await jest.advanceTimersByTimeAsync(5000);
    expect(refused).toHaveLength(1);
    // 'tea' cannot be read as an answer. A call that was sent again therefore ends in
    // PARSING_ERROR, while one that was left alone keeps its FETCH_ERROR.
    const answered = answerWith({ [path]: { body: 'tea' } });
    turn('active');
    await jest.advanceTimersByTimeAsync(0);
    jest.useRealTimers();
    expect((await answer).error).toMatchObject({ status: sent === 2 ? 'PARSING_ERROR' : 'FETCH_ERROR' });
    // The first attempt is on the `refused` list, so this one holds one fewer than `sent`.
    expect(answered).toHaveLength(sent - 1);
  });
});

it('logs every call without the token and without long texts', async () => {
  await signInAnonymously(auth);
  // The id alone has 150 characters, enough to go over the 100 at which the logged parameters are
  // cut.
  const path = `/user/me?anonymousAuthId=${'u'.repeat(150)}`;
  answerWith({ [path]: { body: envelope({}) } });
  await dispatch(userAPI.endpoints.getMe.initiate('u'.repeat(150)));

  const [call] = logged('api_interceptor');
  expect(call).toMatchObject({ request_method: 'GET', response_status: '200' });
  expect(call?.request_headers).toContain('"x-token":"***user-1"');
  expect(call?.request_params).toHaveLength(100);
  // Searches all recorded events, so the full token may not slip into another one either.
  expect(JSON.stringify(recorded)).not.toContain('token of user-1');
});

// The server may put a word where the list belongs; readers of the query still get an empty list.
it('takes a credit answer in words for no credit', async () => {
  answerWith({ '/user/credit': { body: envelope('none') } });
  expect((await getCredits()).data?.data).toEqual({ credits: [] });
});

it('asks for the account with its id encoded, and remembers where it was opened', async () => {
  const store = makeStore();
  // Left as it is, the `&` in the id would end the parameter and the server would look for 'a'.
  answerWith({
    '/user/me?anonymousAuthId=a%26b': { body: envelope({ userSession: { platform: 'stripe' } }) },
  });
  await dispatch(userAPI.endpoints.getMe.initiate('a&b'));
  expect(store.getState().user.platform).toBe('stripe');
});

it('tries once more when what a change has touched could not be read', async () => {
  answerWith({ '/user/credit': { body: credits } });
  // Kept as a query and not just awaited, because its subscription is what makes the invalidation
  // below fetch again.
  const query = getCredits();
  await query;
  const failed = answerWith({ '/user/credit': { status: 500, body: {} } });
  dispatch(api.util.invalidateTags(['Credits']));
  await waitFor(() => expect(failed).toHaveLength(1));
  const answered = answerWith({ '/user/credit': { body: credits } });
  // Nothing in the test asks for this request: it follows from the failed one. The wait is longer
  // than the library's usual second, to leave room for a pause before the new attempt.
  await waitFor(() => expect(answered).toHaveLength(1), { timeout: 2000 });
  query.unsubscribe();
});
