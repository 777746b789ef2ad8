import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { myGardenAPI } from '../endpoints';
import { setGardenGroups } from '../slice';
import { gardenPlant } from '../testing/garden-plant';
import { useGroupPlants } from './use-group-plants';

function Group() {
  const { plants, loadMore } = useGroupPlants('balcony');
  return <Text onPress={loadMore}>{plants.map(({ name }) => name).join()}</Text>;
}

const names = Array.from({ length: 25 }, (_, index) => String(index + 1));
const pages = (plants: string[]) =>
  Object.fromEntries(
    [1, 2, 3].map((page) => [
      `/my-garden/plant/balcony?page=${page}&pageLimit=10`,
      { body: envelope(plants.slice(10 * (page - 1), 10 * page).map((name) => gardenPlant(name))) },
    ]),
  );

// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it('leaves out no page that failed, and begins with plants that come later', async () => {
  const store = makeStore();
  const group = { id: 'balcony', name: 'Balcony', status: 1, count: 25, plants: [], updatedAt: null };
  store.dispatch(setGardenGroups([group]));
  answerWith({ ...pages(names.slice(0, 10)), '/my-garden/plant/balcony?page=2&pageLimit=10': 'no answer' });
  const open = () =>
    renderRouter({
      index: () => (
        <Provider store={store}>
          <Group />
        </Provider>
      ),
    });
  open();
  const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
  const scrollOn = () => {
    fireEvent.press(screen.getByText(/1/));
    return settle();
  };
  const shown = () => screen.getByText(/1/).props.children.split(',');
  await settle();
  await scrollOn();
  expect(shown()).toEqual(names.slice(0, 10));

  answerWith(pages(names));
  await scrollOn();
  await scrollOn();
  expect(shown()).toEqual(names);

  screen.unmount();
  open();
  expect(shown()).toEqual(names.slice(0, 10));
  await settle();
  await scrollOn();
  await scrollOn();
  expect(shown()).toEqual(names);

  const added = ['New', ...names];
  answerWith({ ...pages(added), '/my-garden/plant': { body: { success: true, time: '' } } });
  const plant = { strapiKey: 1, name: 'New', groupId: 'balcony' };
  await act(() => store.dispatch(myGardenAPI.endpoints.addPlantToGroup.initiate(plant)));
  await settle();
  expect(shown()).toEqual(added.slice(0, 10));
  await scrollOn();
  await scrollOn();
  expect(shown()).toEqual(added);

  const moved = ['Moved', ...added];
  answerWith({ ...pages(moved), '/my-garden/plant/Moved': { body: { success: true, time: '' } } });
  const change = { plantGroupId: 'Moved', data: { ...plant, name: 'Moved' } };
  await act(() => store.dispatch(myGardenAPI.endpoints.updateGardenPlant.initiate(change)));
  await settle();
  expect(shown()).toEqual(moved.slice(0, 10));
});
