/*
 * Runs `useTasks` against a real store, first for the day shown after saving a task, then for the
 * time that ticked plants stay listed. The second test drives fake timers and lets the server's
 * answers mark reminders as done. Its steps build on each other, so changing one wait shifts the
 * moments that the later checks look at.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { dispatch } from '@/core/app-store';
import { dayjs } from '@/core/dates';
import { answerWith, envelope } from '@/core/testing/server';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { makeStore } from '@/store/make-store';
import { completeTask } from './complete-task';
import { forgetRemindersOfPlant } from './endpoints';
import type { ReminderWithPeriod } from './schemas';
import { setReminders } from './slice';
import { useTasks } from './use-tasks';

const names = ['fern', 'ivy', 'rose', 'lily'];
/**
 * Due every day, so it is listed today. The plant's id doubles as the reminder's id, which lets
 * `tick` use one name for both.
 */
const water = (plantId: string): ReminderWithPeriod => ({
  _id: plantId,
  plantId,
  userId: 'me',
  reminderType: 'watering',
  status: 1,
  repeatInterval: { interval: 1, intervalType: 'days' },
  repeatTime: { hours: 9, minutes: 0, period: 'AM' },
  autoRemindersEnabled: true,
});

// A task begins today. Every 2 days skips tomorrow, so the view goes back to today; every day
// includes tomorrow, so the view stays there.
it.each([
  { every: 2, isToday: true },
  { every: 1, isToday: false },
])('looks at today once a task is added that tomorrow lacks: every $every days', ({ every, isToday }) => {
  const store = makeStore();
  const { result } = renderHook(useTasks, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.setSelectedDate(dayjs().add(1, 'day').toDate()));
  // No reminder has been selected, so the hook takes this as a new task.
  act(() => result.current.handleTaskSaved({ repeatInterval: { interval: every, intervalType: 'days' } }));
  expect(result.current.isToday).toBe(isToday);
});

it('keeps a finished plant in its place until nobody ticks any more, and shows all else at once, but takes no press then', async () => {
  jest.useFakeTimers();
  const store = makeStore();
  // The app-wide `dispatch` has to reach the same store that the `Provider` hands to the hook.
  dispatch(setAllGardenPlants(names.map((name) => gardenPlant(name))));
  dispatch(setReminders(names.map((plantId) => ({ plantId, reminders: [water(plantId)] }))));
  answerWith({
    '/my-garden/reminder/complete': { body: envelope(null) },
    ...Object.fromEntries(
      names.map((name) => {
        // Completed just now, so that the reminder counts as done once this answer is stored.
        const reminder = { ...water(name), lastCompletedAt: new Date().toISOString() };
        const body = envelope({ ...reminder, repeatTime: { hours: 9, minutes: 0 } });
        return [`/my-garden/reminder/${name}`, { body }];
      }),
    ),
  });
  const { result } = renderHook(useTasks, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const tick = (plantId: string) =>
    act(() => void result.current.keepPlantDuring(completeTask(plantId), plantId));
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const listed = () => result.current.taskOccurrences.map(({ task }) => task.plantId);

  // Fern is ticked at 0 ms and ivy at 1500 ms. Each wait starts over with the last tick, so both
  // leave at about 1500 + 4000 = 5500 ms.
  tick('fern');
  await pass(1500);
  tick('ivy');
  await pass(1500);
  expect(listed()).toEqual(names);
  // Taken away at 3000 ms without a tick, lily has nothing to keep its place and goes at once.
  act(() => forgetRemindersOfPlant('lily'));
  expect(listed()).toEqual(['fern', 'ivy', 'rose']);
  // Now at 5400 ms: fern's own 4000 ms are over, but ivy's tick still holds both.
  await pass(2400);
  expect(listed()).toEqual(['fern', 'ivy', 'rose']);
  expect(result.current.haveJustMoved).toBe(false);
  // At 5600 ms both have gone, and presses are blocked because the rows have just moved.
  await pass(200);
  expect(listed()).toEqual(['rose']);
  expect(result.current.haveJustMoved).toBe(true);
  // At 6000 ms the list has settled and takes presses again.
  await pass(400);
  expect(result.current.haveJustMoved).toBe(false);
});
