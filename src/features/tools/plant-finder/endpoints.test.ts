/*
 * Sends the plant finder's requests to a prepared server and checks what ends up in the store. A
 * search asks for the credit first and goes out only if that allows it, and a failure at either
 * point empties the results. The tags are put in order before they are stored, and they outlast a
 * failed request.
 */
import { dispatch, getState } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { plantFinderAPI } from './endpoints';
import { setPlantFinderResults } from './slice';

const { getPlantFinder, getTags } = plantFinderAPI.endpoints;
/**
 * Lets the refusal written by hand below carry the same time as a proper envelope.
 */
const { time } = envelope(null);

const credit = (creditType: string, balance: number) => ({
  body: envelope({ credits: [{ creditType, balance, lastBalanceRefillDate: '' }] }),
});
const plant = (id: number, thumbnail: unknown = null) => ({ id, name: `Plant ${id}`, thumbnail });

const filters = { light: 'full sun', category: ['3', '7'], safety: null };
/**
 * The prepared answer is found by this exact text: a list repeats its key, a space becomes a plus,
 * and a filter that is null is left out.
 */
const ADDRESS = '/finder?locale=en&light=full+sun&category=3&category=7';

const found = () => getState().plantFinder.results.map(({ id }) => id);

// The new store is the one behind dispatch() and getState(), so nothing found by one test reaches
// the next.
beforeEach(() => {
  makeStore();
  jest.spyOn(console, 'error').mockImplementation();
});

it('asks with every chosen value and keeps the plants that match', async () => {
  // The catalogue has lost pictures, or only their sizes.
  const plants = [plant(1), plant(2, { url: null }), plant(3, { id: 3, url: 'picture', formats: null })];
  // A balance of -1 lets the search through, whereas the 0 in the table below stops it.
  answerWith({ '/user/credit': credit('PLANT_FINDER', -1), [ADDRESS]: { body: envelope(plants) } });
  await dispatch(getPlantFinder.initiate(filters));
  expect(found()).toEqual([1, 2, 3]);
});

// A row names only what differs: otherwise the balance is 3, the search is sent, and the error's
// code isn't checked.
it.each([
  { why: 'no balances', credits: { status: 500 }, code: 'no_credit_data', isSent: false },
  {
    why: 'no balance of its own',
    credits: credit('IDENTIFY', 5),
    code: 'no_plant_finder_credit_data',
    isSent: false,
  },
  {
    why: 'an empty balance',
    credits: credit('PLANT_FINDER', 0),
    code: 'not_enough_plant_finder_credit',
    isSent: false,
  },
  { why: 'an empty answer', answer: { body: 'null' }, code: 'no_credit_data' },
  { why: 'a picture in another shape', answer: { body: envelope([plant(1, 'picture')]) } },
  { why: 'a refusal', answer: { body: { success: false, time, data: 'no' } } },
  { why: 'a broken server', answer: { status: 503 } },
])(
  'forgets what an earlier search found after $why',
  async ({ credits = credit('PLANT_FINDER', 3), answer = {}, code, isSent = true }) => {
    const requests = answerWith({ '/user/credit': credits, [ADDRESS]: answer });
    // Without a plant from before, an empty list would not prove that anything was cleared.
    dispatch(setPlantFinderResults([plant(9) as never]));
    const { error } = await dispatch(getPlantFinder.initiate(filters));
    expect(found()).toEqual([]);
    // Tells a search stopped by its credit, which never reaches the finder, from one that the
    // finder itself failed.
    expect(requests.some(({ path }) => path === ADDRESS)).toBe(isSent);
    if (code) expect(error).toMatchObject({ status: 'CUSTOM_ERROR', data: code });
  },
);

it('puts the traits and their values in the order in which they were made', async () => {
  const made = (key: string, createdAt?: string) => ({ id: key, key, title: key, createdAt });
  const tag = (key: string, createdAt?: string, tagValues?: object[]) => ({
    ...made(key, createdAt),
    multiSelect: false,
    tagValues,
  });
  // Both levels arrive newest first, so an order left untouched would fail. The older trait comes
  // without values and is expected to be stored with an empty list.
  const answer = [
    tag('new', '2025-02-01', [made('second', '2025-01-02'), made('first', '2025-01-01')]),
    tag('old', '2024-02-01'),
  ];
  answerWith({ '/tags?locale=en': { body: envelope(answer) } });
  await dispatch(getTags.initiate());
  const inOrder = () =>
    getState().plantFinder.tags.map(({ key, tagValues }) => [key, tagValues?.map((value) => value.key)]);
  expect(inOrder()).toEqual([
    ['old', []],
    ['new', ['first', 'second']],
  ]);

  // Without forceRefetch the cached answer would do and the failing server would not be asked. The
  // two traits from before must still be there.
  answerWith({ '/tags?locale=en': { status: 500 } });
  await dispatch(getTags.initiate(undefined, { forceRefetch: true }));
  expect(inOrder()).toHaveLength(2);
});
