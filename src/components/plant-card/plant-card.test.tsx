import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Provider } from 'react-redux';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { makeStore } from '@/store/make-store';
import { PlantCard } from './plant-card';

const plant = { strapiKey: '42', updatedAt: '2025-01-01T00:00:00.000Z' } as Parameters<
  typeof setAllGardenPlants
>[0][number];

test('the plus adds the plant, and stays away for as long as the plant is in the garden', () => {
  const store = makeStore();
  const onPress = jest.fn();
  const onAddToGardenPress = jest.fn();
  render(
    <Provider store={store}>
      <PlantCard
        id={42}
        commonName="Aloe"
        variant="circular-plus"
        onPress={onPress}
        onAddToGardenPress={onAddToGardenPress}
      />
    </Provider>,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Add Plant' }));
  expect(onAddToGardenPress).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();

  act(() => void store.dispatch(setAllGardenPlants([plant])));
  expect(screen.queryByRole('button', { name: 'Add Plant' })).toBeNull();

  act(() => void store.dispatch(setAllGardenPlants([])));
  expect(screen.getByRole('button', { name: 'Add Plant' })).toBeTruthy();
});
