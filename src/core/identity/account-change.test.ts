import { setIsPlantOnGarden } from '@/features/catalogue/plant/slice';
import { setSelectedNote } from '@/features/my-garden/plant-notes/slice';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { setSnapHistory } from '@/features/my-garden/snap-history/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { setCalendarSyncEnabled, setEvents, setReminders } from '@/features/reminders/slice';
import { auth, createUserWithEmailAndPassword, signInAnonymously, signOut } from '@/platform/identity';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { dispatch, getState } from '../app-store';
import { answerWith } from '../testing/server';
import { changeAccount, onAccountChange } from './account-change';
import { signIn } from './sign-in';

beforeEach(() => {
  resetPhone();
  makeStore();
  answerWith({});
  dispatch(setReminders([{ plantId: 'fern' } as never]));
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

it('takes nothing away at the first sign-in of all, nor when a change fails', async () => {
  await changeAccount(() => signInAnonymously(auth));
  await expect(changeAccount(() => Promise.reject(new Error('wrong password')))).rejects.toThrow();
  expect(getState().reminders.reminders).toHaveLength(1);
});

it('follows a user who changes outside the application', async () => {
  await signIn();
  dispatch(setReminders([{ plantId: 'fern' } as never]));
  await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'garden-gnome');
  expect(getState().reminders.reminders).toEqual([]);
  expect(getState().user.isUserAnonymous).toBe(false);
});
