import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast, type ToastOptions } from '@/core/toast';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { makeStore } from '@/store/make-store';
import { completeTask } from './complete-task';
import type { ReminderWithPeriod } from './schemas';
import { setReminders } from './slice';

const reminder: ReminderWithPeriod = {
  ...{ _id: 'water', plantId: 'fern', userId: 'me', reminderType: 'watering', status: 1 },
  repeatInterval: { interval: 2, intervalType: 'days' },
  repeatTime: { hours: 9, minutes: 0, period: 'AM' },
  autoRemindersEnabled: true,
};

it('takes a task for done only when the server does', async () => {
  makeStore();
  const toasts: ToastOptions[] = [];
  registerToast({ show: (toast) => toasts.push(toast), hide() {} });
  jest.spyOn(console, 'error').mockImplementation();
  dispatch(setAllGardenPlants([gardenPlant('fern')]));
  dispatch(setReminders([{ plantId: 'fern', reminders: [reminder] }]));
  const requests = answerWith({
    '/my-garden/reminder/complete': { body: { ...envelope(null), success: false } },
  });

  const onCompleted = jest.fn();
  expect(await completeTask('water', onCompleted)).toBe(false);
  expect(onCompleted).not.toHaveBeenCalled();
  expect(toasts).toEqual([expect.objectContaining({ variant: 'error' })]);
  expect(requests.filter(({ method }) => method === 'PUT')).toEqual([]);
});
