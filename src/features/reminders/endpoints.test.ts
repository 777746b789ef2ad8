import { waitFor } from '@testing-library/react-native';
import { dispatch, getState } from '@/core/app-store';
import { changeAccount } from '@/core/identity/account-change';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { auth, signInAnonymously } from '@/platform/identity';
import { calendarEvents } from '@/platform/testing/calendar';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { toggleCalendarSyncOn } from './calendar/mirror';
import { remindersAPI } from './endpoints';
import type { Reminder } from './schemas';
import { setReminders } from './slice';

const { getReminders, getReminderSummary, createReminder, updateReminder, deleteReminder, completeReminder } =
  remindersAPI.endpoints;

const record = (_id: string, plantId: string, hours = 9, rest: Partial<Reminder> = {}): Reminder => ({
  _id,
  plantId,
  userId: 'me',
  reminderType: 'watering',
  autoRemindersEnabled: true,
  status: 1,
  repeatInterval: { interval: 2, intervalType: 'days' },
  repeatTime: { hours, minutes: 5 },
  ...rest,
});
const grouped = (...reminders: Reminder[]) =>
  reminders.map((reminder) => ({ plantId: reminder.plantId, reminders: [reminder] }));

/** Answers each request with what the test says when it arrives. */
const serve = (answer: (request: Request) => unknown) =>
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const data = await answer(new Request(input as string, init));
    return Response.json({ success: true, time: 'now', data });
  });

const stored = () =>
  getState().reminders.reminders.map(({ plantId, reminders }) => [
    plantId,
    ...reminders.map(({ _id, repeatTime: at }) => `${_id} ${at.hours}:${at.minutes} ${at.period}`),
  ]);
const fetchList = () => dispatch(getReminders.initiate(undefined, { forceRefetch: true }));

beforeEach(() => {
  makeStore();
  serve(() => grouped(record('a', 'fern', 0), record('b', 'ivy', 14)));
});
afterEach(() => jest.restoreAllMocks());

it('stores the list in the 12-hour form, and keeps it when the next one makes no sense', async () => {
  await fetchList();
  expect(stored()).toEqual([
    ['fern', 'a 12:5 AM'],
    ['ivy', 'b 2:5 PM'],
  ]);
  jest.spyOn(console, 'error').mockImplementation();
  serve(() => grouped(record('c', 'fern', 8, { lastCompletedAt: null as never })));
  expect((await fetchList()).isError).toBe(true);
  expect(stored()).toHaveLength(2);
});

it('keeps the stored list in step with what the server confirms', async () => {
  await fetchList();
  const bodies: unknown[] = [];
  const confirm = (reminder: Reminder) =>
    serve(async (request) => {
      bodies.push([request.method, new URL(request.url).pathname, await request.text()]);
      return reminder;
    });
  const time = { hours: 2, minutes: 30, period: 'PM' } as const;

  confirm(record('c', 'fern', 14));
  await dispatch(createReminder.initiate({ ...record('', 'fern'), repeatTime: time }));
  expect(stored()[0]).toEqual(['fern', 'a 12:5 AM', 'c 2:5 PM']);
  expect(JSON.parse((bodies[0] as string[])[2]!).repeatTime).toEqual({ hours: 14, minutes: 30 });

  // Moved to a plant that had no reminder: the old plant's last one takes its entry along.
  confirm({ ...record('b', 'cactus', 15), _id: undefined });
  await dispatch(updateReminder.initiate({ ...record('b', 'cactus'), reminderId: 'b', repeatTime: time }));
  expect(stored()).toEqual([
    ['fern', 'a 12:5 AM', 'c 2:5 PM'],
    ['cactus', 'b 3:5 PM'],
  ]);

  confirm(record('b', 'cactus'));
  await dispatch(deleteReminder.initiate('b'));
  await dispatch(deleteReminder.initiate('../account'));
  expect(stored()).toEqual([['fern', 'a 12:5 AM', 'c 2:5 PM']]);
  expect((bodies.at(-1) as string[])[1]).toMatch(/\/my-garden\/reminder\/\.\.%2Faccount$/);
});

it('does not let a list from before a change undo it', async () => {
  const done = { lastCompletedAt: '2025-03-14T09:00:00Z' };
  let isDone = false;
  let answerList = () => {};
  serve((request) => {
    if (request.method !== 'GET') {
      isDone = true;
      return record('a', 'fern', 9, done);
    }
    const list = grouped(record('a', 'fern', 9, isDone ? done : {}));
    return isDone ? list : new Promise((resolve) => (answerList = () => resolve(list)));
  });
  dispatch(setReminders([]));
  const list = fetchList();
  await dispatch(
    updateReminder.initiate({
      ...record('a', 'fern'),
      ...done,
      reminderId: 'a',
      repeatTime: { hours: 9, minutes: 0, period: 'AM' },
    }),
  );
  answerList();
  await list;
  expect(getState().reminders.reminders[0]?.reminders[0]?.lastCompletedAt).toBe(done.lastCompletedAt);
});

it('has the list tell of a change whose answer was lost', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await fetchList();
  let list = grouped(record('a', 'fern'));
  serve((request) => {
    if (request.method === 'GET') return list;
    list = request.method === 'DELETE' ? [] : grouped(record('a', 'fern', request.method === 'PUT' ? 8 : 7));
    throw new TypeError('Network request failed');
  });
  const reminder = { ...record('a', 'fern'), repeatTime: { hours: 7, minutes: 5, period: 'AM' } as const };
  await dispatch(createReminder.initiate(reminder));
  await waitFor(() => expect(stored()).toEqual([['fern', 'a 7:5 AM']]));
  await dispatch(updateReminder.initiate({ ...reminder, reminderId: 'a' }));
  await waitFor(() => expect(stored()).toEqual([['fern', 'a 8:5 AM']]));
  await dispatch(deleteReminder.initiate('a'));
  await waitFor(() => expect(stored()).toEqual([]));
});

it('keeps the answer to a former account’s change from the next one, and reads its list anew', async () => {
  resetPhone();
  await signInAnonymously(auth);
  let confirm = () => {};
  const lists: Request[] = [];
  serve((request) => {
    if (request.method === 'POST') {
      return new Promise((resolve) => (confirm = () => resolve(record('late', 'fern'))));
    }
    lists.push(request);
    return [];
  });
  const time = { hours: 9, minutes: 0, period: 'AM' } as const;
  const creation = dispatch(createReminder.initiate({ ...record('', 'fern'), repeatTime: time }));
  await changeAccount(() => signInAnonymously(auth));
  await fetchList();
  lists.length = 0;
  confirm();
  await creation;
  await waitFor(() => expect(lists).toHaveLength(1));
  expect(stored()).toEqual([]);
});

it('makes an event of the device calendar anew when its care is called for at other times, and only then', async () => {
  resetPhone();
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  const list = async (hours: number, rest?: Partial<Reminder>) => {
    serve(() => grouped(record('a', 'fern', hours, rest)));
    await fetchList();
  };
  const edit = async (hours: number, rest?: Partial<Reminder>) => {
    serve(() => record('a', 'fern', hours, rest));
    const repeatTime = { hours, minutes: 5, period: 'AM' } as const;
    await dispatch(updateReminder.initiate({ ...record('', 'fern'), reminderId: 'a', repeatTime }));
  };
  // Events are numbered as they are made: a needless one would show in all later numbers.
  const expectEvent = (event: string) =>
    waitFor(() =>
      expect([...calendarEvents].map(([id, { startDate }]) => `${id} at ${startDate.getHours()}`)).toEqual([
        event,
      ]),
    );

  await list(9);
  await toggleCalendarSyncOn();
  await expectEvent('event-2 at 9');
  // Ticked off, and then moved, on this device.
  await edit(9, { lastCompletedAt: '2025-03-14T09:00:00Z' });
  await list(9, { lastCompletedAt: '2025-03-14T09:00:00Z' });
  await edit(10);
  await list(10);
  await expectEvent('event-3 at 10');
  // The list may know of a change before its own answer is here.
  await list(11);
  await expectEvent('event-4 at 11');
  await edit(11);
  // On another phone, deleted and set up again.
  await list(11, { _id: 'b', createdAt: '2025-03-14T09:00:00Z' });
  await expectEvent('event-5 at 11');
});

it('reads a summary that counts a kind of care which is still unknown here', async () => {
  serve(() => ({ counts: { watering: 2, singing: 1 }, daysWithYou: 3 }));
  const { data } = await dispatch(getReminderSummary.initiate('fern'));
  expect(data?.data).toEqual({ counts: { watering: 2 }, daysWithYou: 3 });
});

it('sends of a completion only what the server asks for', async () => {
  let body = '';
  serve(async (request) => {
    body = await request.text();
  });
  await dispatch(completeReminder.initiate(record('a', 'fern')));
  expect(JSON.parse(body)).toEqual({ plantId: 'fern', reminderType: 'watering' });
});
