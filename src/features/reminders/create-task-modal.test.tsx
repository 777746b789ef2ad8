import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { answerWith, envelope } from '@/core/testing/server';
import { useTaskSheet } from '@/features/catalogue/plant/care-guide/use-task-sheet';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { makeStore } from '@/store/make-store';
import { CreateTaskModal } from './create-task-modal';
import type { ReminderWithPeriod, RepeatInterval } from './schemas';
import { setReminders } from './slice';

const reminder: ReminderWithPeriod = {
  _id: 'water',
  plantId: 'fern',
  userId: 'me',
  reminderType: 'watering',
  status: 1,
  repeatInterval: { interval: 2, intervalType: 'weeks' },
  repeatTime: { hours: 7, minutes: 5, period: 'PM' },
  autoRemindersEnabled: true,
};

let store: ReturnType<typeof makeStore>;

function Host() {
  const fern = { plantId: 'fern', plantName: 'Fern', groupId: null };
  const { sheetRef, selectedReminderId, handleEditTask, handleAddTask, handleCreateTaskSheetClose } =
    useTaskSheet({ gardenPlant: fern, images: [] });
  return (
    <>
      <Text onPress={() => handleEditTask(reminder)}>Edit it</Text>
      <Text onPress={() => handleAddTask('misting')}>Add one</Text>
      <CreateTaskModal
        sheetRef={sheetRef}
        selectedReminderId={selectedReminderId}
        onDismiss={handleCreateTaskSheetClose}
      />
    </>
  );
}

function start(stored: ReminderWithPeriod = reminder) {
  store = makeStore();
  store.dispatch(setAllGardenPlants([gardenPlant('fern')]));
  store.dispatch(setReminders([{ plantId: 'fern', reminders: [stored] }]));
  renderRouter({
    index: () => (
      <Provider store={store}>
        <SheetHost>
          <Host />
        </SheetHost>
      </Provider>
    ),
  });
}
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));
const settle = () => act(() => jest.advanceTimersByTimeAsync(200));
const closeSheet = () => fireEvent.press(screen.getAllByLabelText('Bottom sheet backdrop').at(-1)!);
/** Opens wheels only to see where they stand. */
async function look(title: string) {
  press(title);
  await settle();
  const values = screen.getAllByRole('slider').map((wheel) => wheel.props['aria-valuetext']);
  closeSheet();
  return values;
}
const draft = () => store.getState().reminders.currentReminderData;

// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it.each<{ stored: RepeatInterval; shown: string[] }>([
  { stored: { interval: 2, intervalType: 'weeks' }, shown: ['2', 'Weeks'] },
  { stored: { interval: 45, intervalType: 'days' }, shown: ['1', 'Days'] }, // more than the wheel has
])('looking at the wheels changes nothing: $stored', async ({ stored, shown }) => {
  start({ ...reminder, repeatInterval: stored });
  press('Edit it');
  expect(await look('Repeat')).toEqual(shown);
  expect(await look('Time')).toEqual(['7', '05', 'PM']);
  expect(draft()).toMatchObject({ repeatInterval: stored, repeatTime: reminder.repeatTime });
});

it('a task that is opened before the push service has started keeps its push', async () => {
  start();
  press('Edit it');
  await settle();
  expect(screen.getByRole('switch', { name: 'Auto Reminders' })).toBeChecked();
});

it('a new task has what the wheels show', async () => {
  start();
  press('Add one');
  await look('Repeat');
  await look('Time');
  expect(draft()).toMatchObject({
    repeatInterval: { interval: 1, intervalType: 'days' },
    repeatTime: { hours: 1, minutes: 0, period: 'AM' },
  });
});

it('a task that is added while another one opens is a new one', () => {
  start();
  press('Edit it');
  press('Add one');
  expect(screen.getByText('Create Task')).toBeOnTheScreen();
  expect(screen.getByRole('switch', { name: 'Auto Reminders' })).not.toBeChecked();
  expect(draft()).toEqual({ reminderType: 'misting', repeatInterval: null, repeatTime: null });
  press('Edit it');
  expect(draft()).toMatchObject({ reminderType: 'watering', repeatInterval: reminder.repeatInterval });
});

it('a save holds up its own sheet, and leaves the next task alone', async () => {
  start();
  const requests = answerWith({ '/my-garden/reminder/water': { body: envelope(reminder) } });
  press('Edit it');
  press('Save');
  fireEvent.press(screen.getByText('Time', { includeHiddenElements: true }));
  press('Delete Task');
  expect(screen.queryByRole('slider')).toBeNull();
  closeSheet();
  press('Add one');
  expect(screen.getByRole('button', { name: 'Save' })).not.toBeBusy();
  await settle();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(screen.getByText('Create Task')).toBeOnTheScreen();
  expect(draft().reminderType).toBe('misting');
});
