import { waitFor } from '@testing-library/react-native';
import { leaveAccount } from '@/features/account/session/sign-in-and-out';
import { plantDetailAPI } from '@/features/catalogue/plant/endpoints';
import { setIsPlantOnGarden } from '@/features/catalogue/plant/slice';
import { prefetchDiagnoses } from '@/features/identification/prefetch';
import { myGardenAPI } from '@/features/my-garden/endpoints';
import { setSelectedNote } from '@/features/my-garden/plant-notes/slice';
import { prefetchGardenPlants } from '@/features/my-garden/prefetch';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { setSnapHistory } from '@/features/my-garden/snap-history/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { setCalendarSyncEnabled, setEvents, setReminders } from '@/features/reminders/slice';
import * as identity from '@/platform/identity';
import { auth, createUserWithEmailAndPassword, signInAnonymously, signOut } from '@/platform/identity';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { dispatch, getState } from '../app-store';
import { delay } from '../delay';
import { answerWith, envelope } from '../testing/server';
import { changeAccount, ensureUser, onAccountChange } from './account-change';
import { signIn } from './sign-in';

/** The server moves to the next account what these have made. */
const moves = Object.fromEntries(
  [1, 2, 3, 4].map((user) => [`/user/me?anonymousAuthId=user-${user}`, { body: envelope({}) }]),
);

beforeEach(() => {
  resetPhone();
  makeStore();
  answerWith(moves);
  dispatch(setReminders([{ plantId: 'fern' } as never]));
});

// Before all others: the first account is that of a start.
it('takes nothing away at the first sign-in of all, nor when a change fails', async () => {
  await changeAccount(() => signInAnonymously(auth));
  await expect(changeAccount(() => Promise.reject(new Error('wrong password')))).rejects.toThrow();
  expect(getState().reminders.reminders).toHaveLength(1);
});

it('tells before and after another user is there, and empties what was the former one’s', async () => {
  await signInAnonymously(auth);
  dispatch(setCalendarSyncEnabled(true));
  dispatch(setEvents({ plantId: 'fern', reminderType: 'watering' as never, eventId: 'event-1' }));
  const heard: (string | undefined)[] = [];
  const stop = onAccountChange({
    before: () => heard.push(auth.currentUser?.uid),
    after: () => heard.push(auth.currentUser?.uid),
  });

  await changeAccount(async () => {
    await signOut(auth);
    await signInAnonymously(auth);
  });
  stop();

  expect(heard).toEqual(['user-1', auth.currentUser?.uid]);
  expect(heard[1]).not.toBe('user-1');
  expect(getState().reminders).toMatchObject({
    reminders: [],
    isCalendarSyncEnabled: true,
    calendarEvents: { fern: { watering: 'event-1' } },
  });
});

it('leaves nothing of the garden to the next user', async () => {
  const { myGarden, snapHistory, plantNotes, plantDetail } = getState();
  await signInAnonymously(auth);
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  dispatch(setSnapHistory([{ processId: 'snap-1' } as never]));
  dispatch(setSelectedNote({ _id: 'note-1' } as never));
  dispatch(setIsPlantOnGarden(true));
  await changeAccount(() => signInAnonymously(auth));
  expect(getState()).toMatchObject({ myGarden, snapHistory, plantNotes, plantDetail });
});

it('follows a user who changes outside the application', async () => {
  await signIn();
  dispatch(setReminders([{ plantId: 'fern' } as never]));
  await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'garden-gnome');
  expect(getState().reminders.reminders).toEqual([]);
  expect(getState().user.isUserAnonymous).toBe(false);
});

it('lets an anonymous sign-in under way end before a login, and starts none during a change', async () => {
  const { signInAnonymously: arrive } = identity;
  const arriving = jest.spyOn(identity, 'signInAnonymously').mockImplementation(async (...args) => {
    await delay(50);
    return arrive(...args);
  });
  const logOut = () => leaveAccount(() => signOut(auth), jest.fn());
  for (const [email, begin] of [
    ['daisy@example.com', ensureUser],
    ['lily@example.com', logOut],
  ] as const) {
    void begin();
    await delay(0);
    await changeAccount(() => createUserWithEmailAndPassword(auth, email, 'garden-gnome'));
    await delay(60);
    expect(auth.currentUser?.email).toBe(email);
  }

  let user: unknown;
  await changeAccount(async () => {
    await signOut(auth);
    user = ensureUser();
    await delay(20);
    await createUserWithEmailAndPassword(auth, 'rose@example.com', 'garden-gnome');
  });
  expect(await user).toMatchObject({ email: 'rose@example.com' });
  expect(arriving).toHaveBeenCalledTimes(2);
  arriving.mockRestore();
});

describe('what the server tells of an account', () => {
  const answers = (plant: string) => ({
    '/my-garden/plant': { body: envelope([gardenPlant(plant)]) },
    '/my-garden/group': { body: envelope([]) },
    '/diagnoses': { body: envelope([]) },
  });
  const names = () => getState().myGarden.allGardenPlants.map(({ name }) => name);

  beforeEach(signIn);

  it('is asked for anew when it comes after its owner has gone', async () => {
    const requests = answerWith(answers('fern'));
    const release = holdAnswers();
    const { createGardenGroup } = myGardenAPI.endpoints;
    const calls = [
      prefetchGardenPlants(),
      prefetchDiagnoses(),
      dispatch(createGardenGroup.initiate({ name: 'Balcony' })),
    ];
    await waitFor(() => expect(requests).toHaveLength(3));
    const laterRequests = answerWith(answers('rose'));
    await changeAccount(() => signInAnonymously(auth));
    release();
    const [, , group] = await Promise.all(calls);

    expect(group).not.toHaveProperty('error');
    expect(names()).toEqual(['rose']);
    const askedAgain = laterRequests.map(({ path, headers }) => [path, headers.get('x-token')]);
    expect(askedAgain).toContainEqual(['/my-garden/plant', 'token of user-2']);
    // Neither what was changed for the former user nor what everybody gets.
    expect(new Set(laterRequests.map(({ path }) => path))).toEqual(new Set(['/my-garden/plant']));
  });

  it.each([
    { next: 'comes at once', signInNext: () => signInAnonymously(auth), later: async () => {} },
    { next: 'comes when there is a connection again', signInNext: async () => {}, later: ensureUser },
  ])('goes with its owner, and is asked for when the next one $next', async ({ signInNext, later }) => {
    answerWith(answers('fern'));
    await prefetchGardenPlants();
    const requests = answerWith(answers('rose'));
    await changeAccount(async () => {
      await signOut(auth);
      // A page that opens now waits with everybody else.
      void prefetchGardenPlants();
      await delay(20);
      expect(names()).toEqual([]);
      await signInNext();
      // The server may still be moving their plants here.
      await delay(20);
      expect(requests).toEqual([]);
    });
    await later();
    await waitFor(() => expect(requests.at(-1)?.headers.get('x-token')).toBe('token of user-2'));
    await waitFor(() => expect(names()).toEqual(['rose']));
  });

  it('is there while a server that should move their plants does not answer, and is read anew after it', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    answerWith(answers('fern'));
    await prefetchGardenPlants();
    const requests = answerWith(answers('rose'));
    let finish = () => {};
    const change = changeAccount(async () => {
      await signOut(auth);
      void dispatch(plantDetailAPI.endpoints.getPlantDetail.initiate('42', { subscribe: false }));
      await waitFor(() => expect(requests).toMatchObject([{ path: '/plants/42' }]));
      await signInAnonymously(auth);
      await new Promise<void>((resolve) => {
        finish = resolve;
      });
    });
    await waitFor(() => expect(names()).toEqual(['rose']), { timeout: 4000 });
    answerWith(answers('lily'));
    finish();
    await change;
    await waitFor(() => expect(names()).toEqual(['lily']));
  });
});

/** Keeps the answers of now on their way until the returned function is called. */
function holdAnswers() {
  const answer = globalThis.fetch;
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    await released;
    return response;
  };
  return release;
}
