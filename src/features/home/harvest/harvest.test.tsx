import { type Href, router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { dispatch } from '@/core/app-store';
import { answerWith } from '@/core/testing/server';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { buildHarvestCategoryItems } from './categories';
import { HarvestCategories } from './harvest-categories';
import { setHarvestPlants } from './slice';

const picture = (url: string) => ({ id: 1, url });
const plant = (name: string, category: string, categoryImage?: string) => ({
  id: name,
  name,
  category,
  categoryImage: categoryImage ? picture(categoryImage) : null,
});
const garden = [
  plant('Tomato', 'Vegetables'),
  plant('Strawberry', 'Fruits'),
  plant('Cherry tomato', 'Vegetables', 'vegetables.webp'),
  plant('Carrot', 'Vegetables'),
  plant('Tomatillo', 'Fruits'),
];

function open(address: string) {
  const store = makeStore();
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      '(tabs)/_layout': () => <Stack />,
      '(tabs)/home': () => <Text>Home</Text>,
      'harvest-categories': HarvestCategories,
    },
    { initialUrl: '/home' },
  );
  act(() => router.push(address as Href));
}

const logged = () =>
  recorded
    .filter(({ sink, name }) => sink === 'analytics' && name === 'lnd_harvest_category')
    .map(({ params }) => params?.selectedCategory);
const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(300)));

beforeEach(resetPhone);
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it('gives each category the first picture that any of its plants brings', () => {
  expect(buildHarvestCategoryItems(garden)).toEqual([
    { id: 'Vegetables', category: 'Vegetables', categoryImageUrl: 'vegetables.webp' },
    { id: 'Fruits', category: 'Fruits', categoryImageUrl: undefined },
  ]);
});

describe('the list', () => {
  it.each([
    { wanted: 'Fruits', shown: 'Fruits' },
    { wanted: 'Mushrooms', shown: 'Vegetables' },
  ])('opened for $wanted before the plants are there, shows $shown', async ({ wanted, shown }) => {
    const requests = answerWith({ '/home-harvest-plants': { body: { success: true, data: garden } } });
    open(`/harvest-categories?category=${wanted}`);
    await settle();
    expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(shown);
    expect(logged()).toEqual([shown]);
    expect(requests).toHaveLength(1);
  });

  it('searches within the chosen category', async () => {
    answerWith({ '/home-harvest-plants': { body: { success: true, data: garden } } });
    open('/harvest-categories');
    await settle();
    fireEvent.changeText(screen.getByPlaceholderText('Search plants, flowers, trees'), ' ToM ');
    await settle();
    expect(screen.getByText('Cherry tomato')).toBeOnTheScreen();
    expect(screen.queryByText('Carrot')).toBeNull();
    expect(screen.queryByText('Tomatillo')).toBeNull();

    fireEvent.press(screen.getByText('Fruits'));
    await settle();
    expect(screen.getByText('Tomatillo')).toBeOnTheScreen();
    expect(screen.queryByText('Strawberry')).toBeNull();

    fireEvent.changeText(screen.getByDisplayValue(' ToM '), ' Xyz ');
    await settle();
    expect(screen.getByText(/There were no results for "Xyz"/)).toBeOnTheScreen();
  });

  it('takes an answer with one bad plant for an empty one, and asks once more when its plants are gone', async () => {
    const body = { success: true, data: [...garden, { id: 1 }] };
    const requests = answerWith({ '/home-harvest-plants': { body } });
    open('/harvest-categories');
    await settle();
    expect(requests).toHaveLength(1);
    expect(screen.queryByText('Carrot')).toBeNull();

    act(() => void dispatch(setHarvestPlants(garden)));
    expect(screen.getByText('Carrot')).toBeOnTheScreen();
    act(() => void dispatch(setHarvestPlants([])));
    await settle();
    expect(requests).toHaveLength(2);
  });
});
