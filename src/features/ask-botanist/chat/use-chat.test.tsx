/*
 * Runs the chat hook, the export hook and the deletion of chats against a simulated phone and
 * server. A typical test scripts the server with answerWith, opens a chat, sends a question inside
 * act, and then looks at what lies in the database as well as at what the hook shows. Each test
 * starts with a new store and the user "me" signed in. Because the database is read directly, a
 * message counts as kept only if it was written, not merely shown.
 */
import { setTimeout } from 'node:timers/promises';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { api } from '@/core/api';
import { dispatch, getState } from '@/core/app-store';
import { clearAuthToken, setAuthToken } from '@/core/identity/auth-slice';
import { signIn as signInAtStart } from '@/core/identity/sign-in';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import * as database from '@/platform/database';
import * as fileStore from '@/platform/file-store';
import * as identity from '@/platform/identity';
import { auth, type User } from '@/platform/testing/identity';
import { phone, resetPhone } from '@/platform/testing/phone';
import { type AppStore, makeStore } from '@/store/make-store';
import { deleteChat } from '../chat-records';
import { askBotanistAPI } from '../endpoints';
import type { ChatMessage } from '../schemas';
import { useExportChat } from './export/use-export-chat';
import { ChatStatus, useChat } from './use-chat';

/**
 * A reply of the chat service with a single choice. The token counts travel in the headers, input
 * first, and default to 10 each, far below the 3000 at which a test further down sees the question
 * go.
 */
const answer = (text: string, tokens = [10, 10]) => ({
  headers: { 'x-input-token-count': String(tokens[0]), 'x-output-token-count': String(tokens[1]) },
  body: envelope({
    object: 'chat.completion',
    service_tier: 'default',
    id: '1',
    choices: [
      { message: { role: 'assistant', content: text }, finish_reason: 'stop', index: 0, logprobs: null },
    ],
    created: 1,
    model: 'm',
    system_fingerprint: 'f',
  }),
});
/**
 * Balances for texts and for photos. With only the first given, one photo is left, so tests
 * without photos need not mention them.
 */
const credits = (text: number, image = 1) => ({
  body: envelope({
    credits: [
      { creditType: 'CHAT_TEXT', balance: text, lastBalanceRefillDate: '' },
      { creditType: 'CHAT_IMAGE', balance: image, lastBalanceRefillDate: '' },
    ],
  }),
});

/**
 * Assigned anew before each test; the wrapper reads it while rendering and so gets the current
 * one.
 */
let store: AppStore;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * The user is set in both places because the code asks both: useChat takes the owner from the
 * store, the export takes auth.currentUser.
 */
const signIn = (uid: string) => {
  auth.currentUser = { uid } as User;
  dispatch(setAuthToken({ token: 't', userId: uid }));
};

/**
 * Waits until the thread has been read, since sendMessage returns without a word while there is no
 * place to write to. Each call mounts a new hook, which is how a test opens the same chat a second
 * time.
 */
async function openChat(chatId = 'c1') {
  const { result } = renderHook(useChat, { wrapper, initialProps: { chatId } });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
}
/**
 * One string per message, its items joined by a plus: a question with a photo reads as "Hm?+"
 * followed by the photo's path.
 */
const textsOf = (messages: ChatMessage[]) =>
  messages.map(({ content }) =>
    content.map((item) => (item.type === 'text' ? item.text : item.url)).join('+'),
  );
/**
 * Reads the database past the hook and its cache, oldest message first.
 */
const stored = async (path = 'me/chats/c1') =>
  textsOf((await database.readChildren(path)).map(({ value }) => value as ChatMessage));

beforeEach(() => {
  resetPhone();
  store = makeStore();
  // This dispatches to the store, so the new one has to be made before.
  signIn('me');
});
afterEach(() => {
  jest.restoreAllMocks();
  cleanup();
  // What nobody shows any more would be kept for minutes, and Jest with it.
  dispatch(api.util.resetApiState());
});
// A thread that has been read is watched for a second more, which Jest would cut short with a warning.
afterAll(() => setTimeout(1000));

it('opens, though the sign-in at the start has failed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  auth.currentUser = null;
  dispatch(clearAuthToken());
  // Only the first attempt fails. The next one is the hook's own ensureUser on mount; without it
  // the chat would go on loading for lack of an owner.
  jest.spyOn(identity, 'signInAnonymously').mockRejectedValueOnce(new Error('unavailable'));
  await expect(signInAtStart()).rejects.toThrow();
  // The one message is the greeting of an empty chat.
  expect(textsOf((await openChat()).current.messages.map(({ value }) => value))).toHaveLength(1);
});

it('asks with all that was said before, and keeps question, answer and inbox', async () => {
  const requests = answerWith({ '/user/credit': credits(5), '/chat': answer('**Weekly.**') });
  const chat = await openChat();
  await act(() => chat.current.sendMessage('How often?'));
  // The first send has been awaited, so its question and answer belong to the history of this one.
  await act(() => chat.current.sendMessage('And in winter?'));

  // The server's clock is years behind the phone's: the order is that of the keys.
  expect(await stored()).toEqual(['How often?', '**Weekly.**', 'And in winter?', '**Weekly.**']);
  // Announced without the Markdown signs, though the stored text and the inbox keep them.
  expect(phone.announced).toEqual(['Weekly.', 'Weekly.']);
  const asked = await Promise.all(
    requests.filter(({ path }) => path === '/chat').map(async ({ body }) => JSON.parse(await body)),
  );
  // The greeting is part of the history that useChat passes on: with the first question that makes
  // 2, and with a question, its answer and the next question 4.
  expect(asked.map(({ messages }) => messages.length)).toEqual([2, 4]);
  // The list is newest first, so the greeting comes last, behind the four stored messages.
  expect(textsOf(chat.current.messages.map(({ value }) => value))[4]).toMatch(/^Hey there/);
  const [inbox] = await database.readChildren('me/inbox');
  expect(inbox?.value).toEqual({
    id: 'c1',
    message: '**Weekly.**',
    date: '2025-03-05T14:07:09Z',
    type: 'chatbot',
  });

  // Opened again, a chat with messages does not greet.
  expect((await openChat()).current.messages).toHaveLength(4);
});

it('shows and exports what it can of a chat that another version has written to', async () => {
  answerWith({});
  const date = '2025-03-05T14:07:09Z';
  const text = { type: 'text', text: 'Weekly.' };
  // Row 1 keeps its text and loses the unknown item, row 2 goes because of its unknown role, and
  // row 3 goes because nothing is left of it. The inbox entry stays in spite of its unknown type.
  await database.writeValues('me', {
    'chats/c1/1': { role: 'assistant', content: [{ type: 'film', url: 'f' }, text], date },
    'chats/c1/2': { role: 'gardener', content: [text], date },
    'chats/c1/3': { role: 'assistant', content: [{ type: 'film', url: 'f' }], date },
    'inbox/c1': { id: 'c1', message: 'Weekly.', date, type: 'gardener' },
  });
  expect(textsOf((await openChat()).current.messages.map(({ value }) => value))).toEqual(['Weekly.']);
  const inbox = await dispatch(askBotanistAPI.endpoints.getInbox.initiate('me/inbox'));
  expect(inbox.data).toMatchObject([{ key: 'c1', value: { message: 'Weekly.' } }]);

  const { result } = renderHook(useExportChat, { initialProps: { chatId: 'c1' } });
  await act(() => result.current.handleExportChat());
  // Two rows hold this text, but only the one with a known role may be printed.
  expect(phone.printed[0]?.match(/Weekly\./g)).toHaveLength(1);
  expect(phone.shared).toHaveLength(1);
});

// The two counts add up to 2999 in the first case and to 3000 in the second, where the question is
// taken out of the database while its answer stays.
it.each([
  { tokens: [2000, 999], left: ['Hm?', 'Yes.'] },
  { tokens: [2000, 1000], left: ['Yes.'] },
])('an answer of $tokens tokens leaves $left', async ({ tokens, left }) => {
  answerWith({ '/user/credit': credits(5), '/chat': answer('Yes.', tokens) });
  const chat = await openChat();
  await act(() => chat.current.sendMessage('Hm?'));
  expect(await stored()).toEqual(left);
});

// Only the exhausted balance puts the app into maintenance; a failing or unreachable server does
// not. In each case the send has to end with the question stored and the input open again.
it.each([
  { trouble: 'refuses', answers: { '/user/credit': credits(5), '/chat': { status: 503 } } },
  { trouble: 'is gone', answers: { '/user/credit': 'no answer' as const, '/chat': {} } },
  { trouble: 'grants no more', answers: { '/user/credit': credits(0), '/chat': {} }, isInMaintenance: true },
])(
  'keeps the question and can go on when the server $trouble',
  async ({ answers, isInMaintenance = false }) => {
    answerWith(answers);
    const chat = await openChat();
    await act(() => chat.current.sendMessage('Hm?'));
    expect(chat.current.status).toBe(ChatStatus.WAITING_FOR_USER_INPUT);
    expect(await stored()).toEqual(['Hm?']);
    expect(getState().maintenance.isInMaintenance).toBe(isInMaintenance);
  },
);

// A balance of -1 has no limit here, so asking whether it is above zero would turn this user away.
it('answers whoever is granted a balance without a limit', async () => {
  answerWith({ '/user/credit': credits(-1), '/chat': answer('Weekly.') });
  const chat = await openChat();
  await act(() => chat.current.sendMessage('How often?'));
  expect(await stored()).toEqual(['How often?', 'Weekly.']);
});

// An empty answer is not stored as a message; an error toast tells the user instead.
it('says that an answer has no words', async () => {
  const show = jest.fn();
  registerToast({ show, hide() {} });
  answerWith({ '/user/credit': credits(5), '/chat': answer('') });
  const chat = await openChat();
  await act(() => chat.current.sendMessage('Hm?'));
  expect(await stored()).toEqual(['Hm?']);
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ variant: 'error' }));
});

it.each([
  { event: 'the chat was deleted', change: () => deleteChat('c1') },
  { event: 'somebody else has signed in', change: async () => signIn('you') },
])('drops an answer when $event', async ({ change }) => {
  answerWith({ '/user/credit': credits(5), '/chat': answer('Late.') });
  // Taken after answerWith, so that the wrapper below passes requests on to the scripted server.
  const serve = globalThis.fetch;
  // The change is made once the server has answered but before the app receives the answer, so the
  // app has to notice it with the answer already in hand.
  globalThis.fetch = async (input, init) => {
    const response = await serve(input, init);
    if (String((input as Request).url ?? input).endsWith('/chat')) await change();
    return response;
  };
  const chat = await openChat();
  await act(() => chat.current.sendMessage('Hm?'));
  // Both users' threads are read, since a late answer could land with the one who asked or with
  // the one now signed in.
  const everything = [...(await stored()), ...(await stored('you/chats/c1'))];
  expect(everything).not.toContain('Late.');
  expect(await database.readChildren('you/inbox')).toEqual([]);
});

it('goes on while the database is out of reach', async () => {
  answerWith({ '/user/credit': credits(5), '/chat': answer('Weekly.') });
  // The watch never reports a row; what it returns is the function that would end it.
  jest.spyOn(database, 'watchChildren').mockReturnValue(() => {});
  // A write that never settles: a send that waited for it would hang here, and the question would
  // not reach the server.
  jest.spyOn(database, 'writeValues').mockReturnValue(new Promise(() => {}));
  jest.spyOn(database, 'hasValue').mockRejectedValue(new Error('offline'));
  // As no rows come in, the thread is put into the cache as an empty one, or the chat would not
  // finish loading.
  dispatch(askBotanistAPI.util.upsertQueryData('getThread', 'me/chats/c1', []));
  const chat = await openChat();
  await act(() => chat.current.sendMessage('Hm?'));
  // Neither message reached the database, so both come from the cache, newest first; the slice
  // cuts off the greeting behind them.
  expect(textsOf(chat.current.messages.map(({ value }) => value)).slice(0, 2)).toEqual(['Weekly.', 'Hm?']);
});

describe('a photo', () => {
  const photo = { uri: 'file:///leaf.jpg', width: 1, height: 1 };
  const storedPhoto = expect.stringMatching(/^Hm\?\+verdlet\/chat-images\/me\/c1\/\w+\.jpg$/);

  it('is waited for when its message leaves first', async () => {
    const requests = answerWith({ '/user/credit': credits(5), '/chat': answer('A leaf.') });
    // Settled by hand, so the test decides when the upload ends.
    let finish = () => {};
    jest.spyOn(fileStore, 'putFile').mockReturnValue(new Promise((resolve) => (finish = resolve)));
    const chat = await openChat();
    // The promise is discarded, because act would otherwise wait for an upload that ends only when
    // finish is called.
    await act(async () => void chat.current.uploadImage(photo));
    await act(async () => void chat.current.sendMessage('Hm?'));
    expect(await stored()).toEqual([storedPhoto]);
    // The question is stored already, yet the server is not asked before the photo has arrived.
    expect(requests.map(({ path }) => path)).not.toContain('/chat');
    // The chosen file itself names the place where it was taken.
    expect(fileStore.putFile).toHaveBeenCalledWith(expect.anything(), 'file:///leaf.jpg#copied');

    await act(async () => finish());
    await waitFor(async () => expect(await stored()).toEqual([storedPhoto, 'A leaf.']));
  });

  // A failed upload is reported by a toast, an empty photo balance by an alert before putFile is
  // reached. Both times the question is stored without a photo and still gets its answer.
  it.each([
    { trouble: 'cannot be uploaded', images: 1, alerts: 0, toasts: 1 },
    { trouble: 'is one too many', images: 0, alerts: 1, toasts: 0 },
  ])('leaves its message when it $trouble, and says so', async ({ images, alerts, toasts }) => {
    const show = jest.fn();
    registerToast({ show, hide: jest.fn() });
    jest.spyOn(console, 'error').mockImplementation();
    answerWith({ '/user/credit': credits(5, images), '/chat': answer('Which leaf?') });
    jest.spyOn(fileStore, 'putFile').mockRejectedValue(new Error('no connection'));
    const chat = await openChat();
    await act(async () => {
      chat.current.uploadImage(photo);
    });
    await act(() => chat.current.sendMessage('Hm?'));
    expect(await stored()).toEqual(['Hm?', 'Which leaf?']);
    expect(chat.current.attachment).toBeNull();
    expect(phone.alerts).toHaveLength(alerts);
    expect(show).toHaveBeenCalledTimes(toasts);
  });
});

// None of these may be used as the name of a chat in a path: an empty id would point at the list
// of all chats, and one with a slash at something deeper. The hook then has no thread, so it shows
// not even a greeting.
it.each(['', 'a/b', '..', 'x#y', '$', '[0]'])(
  'reads, writes and removes nothing under the id "%s"',
  async (chatId) => {
    answerWith({ '/user/credit': credits(5), '/chat': answer('Weekly.') });
    const chat = await openChat();
    await act(() => chat.current.sendMessage('Hm?'));

    const { result } = renderHook(useChat, { wrapper, initialProps: { chatId } });
    await act(() => result.current.sendMessage('Hm?'));
    await deleteChat(chatId);
    expect(result.current.messages).toEqual([]);
    // The chat made above is the proof: it is still the only one, and its question and answer are
    // untouched.
    expect(await database.readChildren('me/chats')).toHaveLength(1);
    expect(await stored()).toHaveLength(2);
  },
);
