import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { accountChanged } from '@/core/identity/account-change';
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { MyGardenScreen } from './my-garden-screen';
import { setAllGardenPlants } from './slice';

it('calls a garden empty only once it has been read, anew for each account', async () => {
  answerWith({ '/my-garden/group': { body: envelope([]) } });
  const store = makeStore();
  renderRouter({
    index: () => (
      <Provider store={store}>
        <MyGardenScreen />
      </Provider>
    ),
  });
  await act(async () => {});
  const isCalledEmpty = () =>
    [
      { tab: 'Tasks', words: 'You Have No Tasks' },
      { tab: 'My Garden', words: 'Your Garden is Empty' },
    ].map(({ tab, words }) => {
      fireEvent.press(screen.getByRole('tab', { name: tab }));
      return screen.queryByText(words) !== null;
    });
  expect(isCalledEmpty()).toEqual([false, false]);
  act(() => store.dispatch(setAllGardenPlants([])));
  expect(isCalledEmpty()).toEqual([true, true]);
  act(() => store.dispatch(accountChanged()));
  expect(isCalledEmpty()).toEqual([false, false]);
});
