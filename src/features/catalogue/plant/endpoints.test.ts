/*
 * Runs the plant detail endpoint through a real store against a prepared server answer. `load`
 * returns both what the query gives back and what the store keeps, so the tests can compare the
 * two. Most cases change a few fields of the full `plantRecord` and look only at what those turn
 * into.
 */
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { plantRecord } from '../testing/plant-record';
import { plantDetailAPI } from './endpoints';

/**
 * Only the id, title and text vary, so an item can be recognised by its number.
 */
const item = (id: number) => ({ id, title: `Title ${id}`, description: `Text ${id}`, name: 'water' });

/**
 * A new store for each call keeps an earlier plant or cached answer out of the result. The answer
 * has to be set before the dispatch that asks for it.
 */
async function load(record: object) {
  const store = makeStore();
  answerWith({ '/plants/42': { body: envelope(record) } });
  const { data } = await store.dispatch(plantDetailAPI.endpoints.getPlantDetail.initiate('42'));
  return { data, stored: store.getState().plantDetail.plantDetail };
}

it('turns the server’s plant into the record that the pages read, and keeps it for the garden’s screens', async () => {
  const classification = { id: 7, phylum: 'P', class: 'C', order: 'O', family: 'F', genus: 'G' };
  const { data, stored } = await load({
    ...plantRecord,
    data: [item(1), item(2), item(3)],
    scientificClassification: classification,
  });
  // The thumbnail leads the images. The first data entry gives up its description as the overview,
  // and only the other two remain in `info`.
  expect(data).toMatchObject({
    id: 42,
    images: ['thumbnail.webp', 'a.webp', 'b.webp'],
    overview: 'Text 1',
    info: [item(2), item(3)],
  });
  // Checks the order exactly, and it isn't the order sent: the id comes first, still a number, and
  // the phylum last.
  expect(data?.scientificClassification?.map(({ valueText }) => valueText)).toEqual([
    7,
    'O',
    'G',
    'F',
    'C',
    'P',
  ]);
  // The store holds the same converted record that the query returns, not the server's form.
  expect(stored).toEqual(data);
});

// Gaps are read differently by field: a missing overview and `faq` are null, a null classification
// is an empty list, a null botanical name is an empty string, and absent poison flags are false.
// Without a thumbnail the images simply start at the next one.
it.each([
  { sent: { data: [] }, read: { overview: null, info: [] } },
  { sent: { data: [item(1)] }, read: { overview: 'Text 1', info: [] } },
  { sent: { scientificClassification: null }, read: { scientificClassification: [] } },
  { sent: { faq: null, details: [] }, read: { faq: null, details: [] } },
  {
    sent: { thumbnail: null, botanicalName: null },
    read: { images: ['a.webp', 'b.webp'], botanicalName: '' },
  },
  {
    sent: { poisonousToHumans: null, poisonousToAnimals: undefined },
    read: { poisonousToHumans: false, poisonousToAnimals: false },
  },
])('reads $sent as $read', async ({ sent, read }) => {
  expect((await load({ ...plantRecord, ...sent })).data).toMatchObject(read);
});

// The undefined value overrides the one from `plantRecord`. A refused plant leaves both the result
// and the store without a record.
it.each(['faq', 'gardenPlant', 'careRequirements'])(
  'refuses a plant without "%s", which may only be null',
  async (field) => {
    // Replaces `console.error` so that the expected message can be checked without being printed.
    const logged = jest.spyOn(console, 'error').mockImplementation();
    const { data, stored } = await load({ ...plantRecord, [field]: undefined });
    expect(data).toBeUndefined();
    expect(stored).toBeNull();
    expect(logged).toHaveBeenCalledWith('Error on fetching plant detail', expect.anything());
    logged.mockRestore();
  },
);
