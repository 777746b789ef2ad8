import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast, type ToastOptions } from '@/core/toast';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { makeStore } from '@/store/make-store';
import { completeTask } from './complete-task';
import { remindersAPI } from './endpoints';
import type { ReminderWithPeriod } from './schemas';
import { setReminders } from './slice';

const reminder: ReminderWithPeriod = {
  _id: 'water',
  plantId: 'fern',
  userId: 'me',
  reminderType: 'watering',
  status: 1,
  repeatInterval: { interval: 2, intervalType: 'days' },
  repeatTime: { hours: 9, minutes: 0, period: 'AM' },
  autoRemindersEnabled: true,
};

const accepted = { body: envelope(null) };
const refused = (data: unknown) => ({ body: { ...envelope(data), success: false } });

it('keeps what is changed while the completion is on its way', async () => {
  makeStore();
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  dispatch(setReminders([{ plantId: 'fern', reminders: [reminder] }]));
  const changed = { ...reminder, repeatInterval: { interval: 4, intervalType: 'days' as const } };
  const requests = answerWith({
    '/my-garden/reminder/complete': accepted,
    '/my-garden/reminder/water': {
      body: envelope({ ...changed, repeatTime: { hours: 9, minutes: 0 } }),
    },
  });

  const completion = completeTask('water');
  dispatch(remindersAPI.endpoints.updateReminder.initiate({ ...changed, reminderId: 'water' }));
  expect(await completion).toBe(true);
  const bodies = await Promise.all(requests.map(({ body }) => body));
  expect(JSON.parse(bodies.at(-1)!)).toMatchObject({
    repeatInterval: { interval: 4 },
    lastCompletedAt: expect.any(String),
  });
});

it('keeps what another device has changed since the last list', async () => {
  makeStore();
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  const changed = {
    ...reminder,
    repeatInterval: { interval: 4, intervalType: 'days' as const },
    repeatTime: { hours: 9, minutes: 0 },
  };
  const answers = {
    '/my-garden/reminder/complete': accepted,
    '/my-garden/reminder/water': { body: envelope(changed) },
    '/my-garden/reminder': { body: envelope([{ plantId: 'fern', reminders: [changed] }]) },
  };
  const requests = answerWith(answers);
  await dispatch(remindersAPI.endpoints.getReminders.initiate());
  dispatch(setReminders([{ plantId: 'fern', reminders: [reminder] }]));

  expect(await completeTask('water')).toBe(true);
  const update = requests.find(({ path }) => path === '/my-garden/reminder/water');
  expect(JSON.parse((await update?.body) ?? '')).toMatchObject({ repeatInterval: { interval: 4 } });
});

it.each<{ what: string; answers: Parameters<typeof answerWith>[0] }>([
  { what: 'the completion', answers: { '/my-garden/reminder/complete': refused(null) } },
  {
    what: 'the date of it',
    answers: {
      '/my-garden/reminder/complete': accepted,
      '/my-garden/reminder/water': refused({ ...reminder, repeatTime: { hours: 9, minutes: 0 } }),
    },
  },
])('takes a task for done only when the server does: it refuses $what', async ({ answers }) => {
  makeStore();
  const toasts: ToastOptions[] = [];
  registerToast({ show: (toast) => toasts.push(toast), hide() {} });
  jest.spyOn(console, 'error').mockImplementation();
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  dispatch(setReminders([{ plantId: 'fern', reminders: [reminder] }]));
  const requests = answerWith(answers);

  const onCompleted = jest.fn();
  expect(await completeTask('water', onCompleted)).toBe(false);
  expect(onCompleted).not.toHaveBeenCalled();
  expect(toasts).toEqual([expect.objectContaining({ variant: 'error' })]);
  expect(requests.map(({ path }) => path)).toEqual(Object.keys(answers));
});
