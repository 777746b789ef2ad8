/*
 * Checks what a press on the group card does to the store and to navigation, with and without a
 * handler from the caller. Each test renders the card through `show`, with a new store and the
 * router replaced by a mock.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { makeStore } from '@/store/make-store';
import { GardenGroupCard } from './garden-group-card';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));

const balcony = { id: '7', title: 'Balcony', plantCount: 1 };
const group = { id: '7', name: 'Balcony', count: 1 };

function show(props?: Partial<ComponentProps<typeof GardenGroupCard>>) {
  const store = makeStore();
  // The mock lives as long as the file, so calls from an earlier test must be cleared before
  // `push` is checked again.
  const push = jest.mocked(router.push).mockClear();
  const onAddPlant = jest.fn();
  render(
    <Provider store={store}>
      <GardenGroupCard {...balcony} onAddPlant={onAddPlant} {...props} />
    </Provider>,
  );
  // `currentGroup` is a function because the state has to be read after the press, not when the
  // card is rendered.
  return { onAddPlant, push, currentGroup: () => store.getState().myGarden.currentGroup };
}

test('a press makes the group the current one and opens it', () => {
  const { push, currentGroup } = show();
  fireEvent.press(screen.getByText('1 plants'));
  expect(currentGroup()).toEqual(group);
  expect(push).toHaveBeenCalledWith({
    pathname: '/garden-group-detail',
    params: { id: '7', name: 'Balcony' },
  });
});

test('a press of the caller’s own does nothing else, and the pill still chooses the group', () => {
  const onPress = jest.fn();
  const { onAddPlant, push, currentGroup } = show({ onPress });
  fireEvent.press(screen.getByText('Balcony'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(currentGroup()).toBeNull();

  fireEvent.press(screen.getByText('Add Plant'));
  expect(currentGroup()).toEqual(group);
  expect(onAddPlant).toHaveBeenCalledTimes(1);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(push).not.toHaveBeenCalled();
});
