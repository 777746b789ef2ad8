/*
 * Runs home's requests against a faked fetch and checks what they leave in the store. Each test
 * sets the answer first, then dispatches the request and reads the slice.
 */
import { dispatch, getState } from '@/core/app-store';
import { makeStore } from '@/store/make-store';
import { homeAPI } from './endpoints';

const plant = (plantId: string, identifyCount: number) => ({
  plantId,
  identifyCount,
  name: plantId,
  scientificName: plantId,
  image: 'picture',
});

/**
 * The body of a Response can be read only once, so set a new answer before each request.
 */
const answer = (data: unknown) =>
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ success: true, time: 'now', data }));

/**
 * Without forceRefetch the second request would be met from the cache, and the failure would never
 * be tried.
 */
const fetchTrending = () =>
  dispatch(homeAPI.endpoints.getTrendingPlants.initiate(undefined, { forceRefetch: true }));
const trending = () => getState().home.trendingPlants.map(({ plantId }) => plantId);

// A new store for each test keeps lists and cached answers from passing to the next.
beforeEach(() => makeStore());

it('keeps the ten plants identified most often, and keeps them through a failure', async () => {
  answer([
    plant('rare', 1),
    ...Array.from({ length: 11 }, (_, index) => plant(`p${index}`, 5)),
    { ...plant('top', 9), image: null, scientificName: null }, // lost from the catalogue
  ]);
  await fetchTrending();
  // Of thirteen plants, 'top' leads with 9. The eleven with 5 keep their order and fill nine
  // places, so p9, p10 and 'rare' drop out.
  const topTen = ['top', 'p0', 'p1', 'p2', 'p3', 'p4', 'p5', 'p6', 'p7', 'p8'];
  expect(trending()).toEqual(topTen);

  jest.spyOn(console, 'error').mockImplementation(() => {});
  answer('nonsense');
  await fetchTrending();
  expect(trending()).toEqual(topTen);
});

it('takes a category list that makes no sense for an empty one', async () => {
  answer([{ id: 1 }]);
  await dispatch(homeAPI.endpoints.getCategory.initiate());
  expect(getState().home.categories).toEqual([]);
});
