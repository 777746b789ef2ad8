import { Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { Search } from './search';
import { addRecentSearches } from './slice';

const plant = (id: number) => ({
  id,
  name: `Plant ${id}`,
  botanicalName: 'Planta',
  thumbnail: { formats: null },
});
/** The catalogue has lost the picture and the botanical name of the first. */
const hits = (count: number) => [
  { ...plant(1), thumbnail: null, botanicalName: null },
  ...Array.from({ length: count - 1 }, (_, index) => plant(index + 2)),
];
const answers = {
  '/search?plantName=none&locale=en': { body: envelope([]) },
  '/search?plantName=few%20%26%20far&locale=en': { body: envelope(hits(5)) },
  '/search?plantName=many&locale=en': { body: envelope(hits(6)) },
  '/search?plantName=broken&locale=en': { status: 500 },
  '/search?plantName=slow&locale=en': 'never ends' as const,
};

let store: ReturnType<typeof makeStore>;

function open(address: string) {
  store = makeStore();
  store.dispatch(addRecentSearches({ ...plant(9), name: 'Recent' }));
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      search: Search,
      'plant-detail': () => <Text>The plant</Text>,
      '(tabs)/home': () => <Text>Home</Text>,
    },
    { initialUrl: address },
  );
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
async function type(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText(/Search/), text);
  await wait(300);
}

afterEach(() => void jest.useRealTimers());

it.each([
  { typed: ['ma'], shown: 'Recent', link: false, requests: 0 },
  { typed: ['none'], shown: /no results for "none"/, link: true, requests: 1 },
  { typed: ['few & far'], shown: 'Plant 5', link: true, requests: 1 },
  { typed: ['many'], shown: 'Plant 1', link: false, requests: 1 },
  { typed: ['many', 'ma'], shown: 'Plant 1', link: false, requests: 1 },
  { typed: ['many', 'la'], shown: 'Recent', link: false, requests: 1 },
  { typed: ['many', 'slow'], shown: 'Plant 1', link: false, requests: 2 },
  { typed: ['slow', ''], shown: 'Recent', link: false, requests: 1 },
  { typed: ['many', 'broken'], shown: 'Plant 1', link: false, requests: 2 },
  { typed: ['broken'], shown: 'Recent', link: false, requests: 1 },
  { typed: ['none', '', 'la'], shown: 'Recent', link: false, requests: 1 },
  { typed: ['none', 'broken'], shown: 'Recent', link: false, requests: 2 },
  { typed: ['many', ''], shown: 'Recent', link: false, requests: 1 },
])('after typing $typed shows $shown', async ({ typed, shown, link, requests }) => {
  const asked = answerWith(answers);
  open('/search');
  for (const text of typed) await type(text);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryAllByText('Identify Plant')).toHaveLength(link ? 1 : 0);
  expect(asked).toHaveLength(requests);
});

it.each([
  { address: '/search', opened: 'The plant', recent: [1, 9], picked: undefined },
  { address: '/search?withResultCallback=true', opened: 'Home', recent: [9], picked: 1 },
])('a hit pressed on $address leads to $opened', async ({ address, opened, recent, picked }) => {
  answerWith(answers);
  open(address);
  await type('many');
  // A press that comes at once was meant for what stood there before.
  await wait(400);
  fireEvent.press(screen.getByText('Plant 1'));
  await wait(0);
  const { recentSearches, selectedPlant } = store.getState().search;
  expect(screen.getByText(opened)).toBeOnTheScreen();
  expect(recentSearches.map(({ id }) => id)).toEqual(recent);
  expect(selectedPlant?.id).toBe(picked);
});
