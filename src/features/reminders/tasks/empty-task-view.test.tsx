/*
 * Draws the empty view against a real store, to check that an empty list of reminders counts as an
 * answer only after it has been set.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { gardenPlant } from '@/features/my-garden/testing/garden-plant';
import { makeStore } from '@/store/make-store';
import { setReminders } from '../slice';
import { EmptyTaskView } from './empty-task-view';

it('asks for the first task only once the server has said that there is none', () => {
  const store = makeStore();
  store.dispatch(setAllGardenPlants([gardenPlant('fern')]));
  const ignore = () => {};
  render(
    <Provider store={store}>
      <EmptyTaskView
        isToday
        topPadding={0}
        nextTaskDate={null}
        onAddTask={ignore}
        onAddPlant={ignore}
        onNextTaskPress={ignore}
      />
    </Provider>,
  );
  // One plant and no reminders make the state 'noTask', but the reminders are still unread, so the
  // skeleton is drawn.
  expect(screen.queryByText('Add First Task')).toBeNull();
  // The list is as empty as before; what changes is that it has now been read.
  act(() => void store.dispatch(setReminders([])));
  expect(screen.getByText('Add First Task')).toBeOnTheScreen();
});
