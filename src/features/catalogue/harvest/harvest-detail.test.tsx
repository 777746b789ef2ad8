/*
 * Runs the harvest page inside a small router with a store of its own and prepared server answers.
 * The answers have to be set before the page is opened, since it asks for its plant as soon as it
 * is mounted. The cases check which badges a record earns, that a press opens an entry, and what
 * happens without an id.
 */
import { type Href, router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { answerWith } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { HarvestDetail } from './harvest-detail';
import type { HomeHarvestPlantDetail } from './schemas';

/**
 * The least the schema takes: the lists are empty and the sun requirement is blank, so by itself
 * it earns no badge.
 */
const bare: HomeHarvestPlantDetail = {
  id: 7,
  name: 'Tomato',
  botanicalName: 'Solanum',
  category: 'Vegetables',
  sunRequirement: '',
  createdAt: '',
  updatedAt: '',
  publishedAt: '',
  images: [],
  thumbnail: { id: 1, url: 'tomato.webp' },
  diseases: [],
  combativePlants: [],
  companionPlants: [],
  varieties: [],
  beneficialCreatures: [],
  pests: [],
  nutritions: [],
  contentFields: [],
};
/**
 * Has no image, so it counts as a variety or a pest but not as a nutrient.
 */
const aphids = { id: 1, name: 'Aphids', description: 'Rinse them off' };

function open(query: string) {
  // A new store each time, so no test finds another's answers in the cache.
  const store = makeStore();
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <SheetHost>
            <Stack />
          </SheetHost>
        </Provider>
      ),
      '(tabs)/_layout': () => <Stack />,
      '(tabs)/home': () => <Text>Home</Text>,
      'harvest-detail': HarvestDetail,
    },
    { initialUrl: '/home' },
  );
  act(() => router.push(`/harvest-detail${query}` as Href));
}

// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it.each<{ record: Partial<HomeHarvestPlantDetail>; badges: string[]; texts?: string[] }>([
  { record: {}, badges: [] },
  { record: { description: '' }, badges: ['Overview'] },
  { record: { frostTolerance: false }, badges: ['Quick Info'], texts: ['Frost Intolerant'] },
  {
    record: {
      germinationTime: { size: 0, measurement: 'days' },
      timeToHarvest: { measurement: 'weeks' },
      soilPreference: '',
    },
    badges: ['Quick Info'],
    texts: ['0 days'],
  },
  { record: { nutritions: [aphids] }, badges: [] }, // no picture, nothing to show
  {
    record: { contentFields: [{ name: 'Sowing' }], varieties: [aphids] },
    badges: ['Varieties', 'Info'],
    texts: ['Sowing', '-'],
  },
])('$record has the sections $badges', async ({ record, badges, texts = [] }) => {
  // The router decodes the query's a%2Fb to a/b, so this path is asked for only if the endpoint
  // encodes the id again.
  answerWith({ '/home-harvest-plants/a%2Fb': { body: { data: { ...bare, ...record } } } });
  open('?id=a%2Fb');
  expect(await screen.findByText('Solanum')).toBeOnTheScreen();
  const titles = ['Overview', 'Quick Info', 'Varieties', 'Nutrition', 'Pests', 'Info'];
  // Compared in the order of the titles above, not in that of the screen; the sections missing
  // from that list aren't looked for.
  expect(titles.filter((name) => screen.queryByRole('button', { name }))).toEqual(badges);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('weeks')).toBeNull();
});

it('opens the whole text of an entry', async () => {
  answerWith({ '/home-harvest-plants/7': { body: { data: { ...bare, pests: [aphids] } } } });
  open('?id=7');
  fireEvent.press(await screen.findByText('Aphids'));
  expect(await screen.findByRole('heading', { name: 'Aphids' })).toBeOnTheScreen();
  // Once in the carousel's entry and once in the sheet.
  expect(screen.getAllByText('Rinse them off')).toHaveLength(2);
});

it('without a plant leads home and asks for nothing', async () => {
  const requests = answerWith({});
  open('');
  expect(await screen.findByText('Home')).toBeOnTheScreen();
  // The effect skips the load when there is no id, so the server hears nothing.
  expect(requests).toEqual([]);
});
