/*
 * Runs the garden endpoints against a stubbed server and checks what ends up in the query cache,
 * the garden slice, the toasts and the list of requests sent. The endpoints dispatch through the
 * app store while the tests read the store from `makeStore`, so each test makes one before it
 * acts. The cases centre on order: pages merged into one list, changes that overlap, and old
 * answers that arrive late.
 */
import { waitFor } from '@testing-library/react-native';
import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast, type ToastOptions } from '@/core/toast';
import { dropDamagedRecords } from '@/store/damaged-records';
import { makeStore } from '@/store/make-store';
import { myGardenAPI } from './endpoints';
import { deletePlant, setAllGardenPlants, setCurrentGroup } from './slice';
import { gardenPlant } from './testing/garden-plant';

const {
  getGardenGroups,
  getGardenPlants,
  getGroupPlants,
  addPlantToGroup,
  updateGardenPlant,
  deletePlantFromGroup,
  editGardenName,
} = myGardenAPI.endpoints;
const done = { body: { success: true, time: '' } };
const fern = { strapiKey: 1, name: 'Fern', groupId: 'balcony' };
/**
 * The code is written out instead of imported, so changing the constant alone makes the full-group
 * test fail.
 */
const fullGroup = { status: 409, body: { data: '99c83e7c-d14f-4553-83d4-a71bef66eec0' } };

let toasts: ToastOptions[];
// The toast handler reads the variable `toasts` on each call, so a new array per test keeps the
// counts apart.
beforeEach(() => {
  toasts = [];
  registerToast({ show: (toast) => toasts.push(toast), hide() {} });
});
afterEach(() => registerToast(null));

const names = (plants?: { name: string }[]) => plants?.map(({ name }) => name);

describe('the list of a group', () => {
  // `gardenPlant` gives a plant its name as `_id` too, which is why the tests can address plants
  // by name.
  const page = (...plants: string[]) => ({ body: envelope(plants.map((name) => gardenPlant(name))) });
  const address = (number: number) => `/my-garden/plant/balcony?page=${number}&pageLimit=2`;

  async function load(answers: Record<string, object>, pages: number[]) {
    const store = makeStore();
    answerWith(answers);
    for (const number of pages) {
      const group = { groupId: 'balcony', page: number, pageLimit: 2 };
      // Without `forceRefetch`, asking for page 2 twice in a row would be answered from the cache
      // and the merge would not run again.
      await store.dispatch(getGroupPlants.initiate(group, { forceRefetch: true }));
    }
    // The cache key is made of `groupId` alone, so page 0 and limit 0 still find the list that the
    // real pages built.
    const held = () =>
      names(
        getGroupPlants.select({ groupId: 'balcony', page: 0, pageLimit: 0 })(store.getState()).data?.data,
      );
    return { store, held };
  }

  // In `[1, 2, 2]`, the second page 2 first takes Cactus and Daisy out of the held list and then
  // appends them again. In `[1, 2, 1]`, page 1 replaces everything, which leaves two plants.
  it.each([
    { pages: [1, 2], list: ['Aloe', 'Basil', 'Cactus', 'Daisy'] },
    { pages: [1, 2, 2], list: ['Aloe', 'Basil', 'Cactus', 'Daisy'] },
    { pages: [1, 2, 1], list: ['Aloe', 'Basil'] },
  ])('has each plant once after the pages $pages', async ({ pages, list }) => {
    const answers = { [address(1)]: page('Aloe', 'Basil'), [address(2)]: page('Cactus', 'Daisy') };
    const { held } = await load(answers, pages);
    expect(held()).toEqual(list);
  });

  // Basil stands second in the loaded list. Renamed, it is taken out and put first as Bea; moved
  // to the kitchen, it is taken out and not put back, because the list belongs to the balcony.
  it.each([
    { what: 'renamed', groupId: 'balcony', name: 'Bea', list: ['Bea', 'Aloe', 'Cactus', 'Daisy'] },
    { what: 'moved', groupId: 'kitchen', name: 'Basil', list: ['Aloe', 'Cactus', 'Daisy'] },
  ])('follows a plant that is $what on a page not asked for again', async ({ groupId, name, list }) => {
    // The stub keeps the old Basil on page 1, so reading that page again would undo the expected
    // result.
    const { store, held } = await load(
      {
        [address(1)]: page('Aloe', 'Basil'),
        [address(2)]: page('Cactus', 'Daisy'),
        '/my-garden/plant/Basil': done,
      },
      [1, 2],
    );
    // The garden has to know Basil's group: a plant that is not found there counts as moved, which
    // would make the endpoint read the first page of its new group.
    const garden = ['Aloe', 'Basil'].map((plant) => gardenPlant(plant, { groupId: 'balcony' }));
    store.dispatch(setAllGardenPlants(garden));
    const data = { strapiKey: 1, name, groupId };
    await store.dispatch(updateGardenPlant.initiate({ plantGroupId: 'Basil', data }));
    expect(held()).toEqual(list);
    expect(store.getState().myGarden.allGardenPlants).toMatchObject([{ name, groupId }, { name: 'Aloe' }]);
  });

  // Three changes run at once, and each makes the loaded list ask for its last page again. The new
  // plant stands on page 1, so that page must still be read once those requests are over. As page
  // 1 replaces the list, Fern and Aloe are all that remains.
  it('begins with a plant that was saved while others changed', async () => {
    const answers = { [address(1)]: page('Aloe', 'Basil'), [address(2)]: page('Cactus', 'Daisy') };
    const { store, held } = await load(answers, [1, 2]);
    const garden = ['Cactus', 'Daisy'].map((plant) => gardenPlant(plant, { groupId: 'balcony' }));
    store.dispatch(setAllGardenPlants(garden));
    answerWith({
      ...answers,
      [address(1)]: page('Fern', 'Aloe'),
      '/my-garden/plant': done,
      '/my-garden/plant/Cactus': done,
      '/my-garden/plant/Daisy': done,
    });
    const rename = (plantGroupId: string) =>
      store.dispatch(updateGardenPlant.initiate({ plantGroupId, data: { ...fern, name: plantGroupId } }));
    await Promise.all([rename('Cactus'), store.dispatch(addPlantToGroup.initiate(fern)), rename('Daisy')]);
    // The first page is read after the mutation's own promise has resolved, so the result has to
    // be waited for.
    await waitFor(() => expect(held()).toEqual(['Fern', 'Aloe']));
  });
});

// Both lists are asked for, the change is made and confirmed, and only then do the old answers
// arrive. They still hold Beta as it was, and must not bring it back. The renamed plant is
// expected first, since a change moves it to the front.
it.each([
  {
    what: 'a new name',
    change: () =>
      dispatch(updateGardenPlant.initiate({ plantGroupId: 'Beta', data: { ...fern, name: 'Bertha' } })),
    left: [gardenPlant('Beta', { name: 'Bertha' }), gardenPlant('Anna')],
  },
  {
    what: 'a deletion',
    change: () => dispatch(deletePlantFromGroup.initiate('Beta')),
    left: [gardenPlant('Anna')],
  },
])('keeps $what, whatever the lists say that were asked for before', async ({ change, left }) => {
  const store = makeStore();
  let plants = [gardenPlant('Anna'), gardenPlant('Beta')];
  store.dispatch(setAllGardenPlants(plants));
  const shown = () => names(store.getState().myGarden.allGardenPlants);
  let askedFor = 0;
  // The promise callback runs at once, so the real resolver is in place before any request is
  // made.
  let letListsArrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    letListsArrive = resolve;
  });
  globalThis.fetch = async (request) => {
    if ((request as Request).method !== 'GET') {
      plants = left;
      return Response.json(done.body);
    }
    // The answer is built before the wait, so it keeps the garden as it was when asked for.
    // Requests made after the change are built from `left`.
    const answer = Response.json(envelope(plants));
    askedFor += 1;
    await arrival;
    return answer;
  };
  const group = { groupId: 'balcony', page: 1, pageLimit: 2 };
  const lists = [
    store.dispatch(getGardenPlants.initiate()),
    store.dispatch(getGroupPlants.initiate(group)),
  ] as const;
  // Both requests must have been answered from the old garden before the change starts, or the
  // test would not cover late answers.
  await waitFor(() => expect(askedFor).toBe(lists.length));
  await change();
  // The garden already shows the change while the lists are held back, so this comes from the
  // local update and not from a new reading.
  expect(shown()).toEqual(names(left));
  letListsArrive();
  await Promise.all(lists);
  expect(shown()).toEqual(names(left));
  expect(names((await lists[1]).data?.data)).toEqual(names(left));
});

// A missing picture or botanical name is tolerated. A picture of the wrong type or a missing `_id`
// fails the check of the whole answer, so Aloe is not stored either and the garden stays empty.
it.each([
  { sent: { thumbnail: null, botanicalName: undefined }, held: ['Aloe', 'Basil'] }, // deleted from the catalogue
  { sent: { thumbnail: { id: 1, url: 'tiny.webp', formats: null } }, held: ['Aloe', 'Basil'] },
  { sent: { thumbnail: 'basil.webp' }, held: [] },
  { sent: { _id: undefined }, held: [] },
])('holds $held of a garden in which Basil has $sent, also after a restart', async ({ sent, held }) => {
  // The endpoints log a failed reading, which two of the cases cause on purpose.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const store = makeStore();
  const plants = [gardenPlant('Aloe'), { ...gardenPlant('Basil'), ...sent }];
  // The previews reuse id and picture, so the same damage reaches the group list as well.
  const previews = plants.map(({ _id, thumbnail }) => ({ id: _id, thumbnail }));
  const group = { id: 0, name: 'My Garden', status: 1, count: 2, updatedAt: null, plants: previews };
  answerWith({
    '/my-garden/plant': { body: envelope(plants) },
    '/my-garden/group': { body: envelope([group]) },
  });
  await store.dispatch(getGardenPlants.initiate());
  await store.dispatch(getGardenGroups.initiate());
  // The check for damaged records works on the object it is given, so it gets a copy and not the
  // store's state.
  const stored = structuredClone(store.getState().myGarden);
  dropDamagedRecords('myGarden', stored);
  expect(names(stored.allGardenPlants)).toEqual(held);
  expect(stored.gardenGroups.flatMap((group) => group.plants.map(({ id }) => id))).toEqual(held);
  logged.mockRestore();
});

// Saving and updating both meet a full group, and each shows one toast. The current group is
// forgotten because its id equals the `groupId` of the plant that was refused.
it('tells once of a full group, and forgets that plants should go there', async () => {
  const store = makeStore();
  store.dispatch(setCurrentGroup({ id: 'balcony', name: 'Balcony', count: 50 }));
  answerWith({ '/my-garden/plant': fullGroup, '/my-garden/plant/fern': fullGroup });
  const saved = await store.dispatch(addPlantToGroup.initiate(fern));
  expect(saved.error).toEqual({
    status: 'CUSTOM_ERROR',
    error: 'Garden save limit reached',
    data: fullGroup.body.data,
  });
  expect(toasts).toEqual([{ message: expect.stringContaining('maximum plant amount'), variant: 'error' }]);
  expect(store.getState().myGarden.currentGroup).toBeNull();

  await store.dispatch(updateGardenPlant.initiate({ plantGroupId: 'fern', data: fern }));
  expect(toasts).toHaveLength(2);
});

// The body has a `data` field, but not the code of a full group, so the error keeps its status and
// body and no toast appears.
it('hands on any other failure as it came', async () => {
  answerWith({ '/my-garden/plant': { status: 500, body: { data: 'broken' } } });
  const { error } = await makeStore().dispatch(addPlantToGroup.initiate(fern));
  expect(error).toEqual({ status: 500, data: { data: 'broken' } });
  expect(toasts).toEqual([]);
});

it('deletes a plant before it saves it again', async () => {
  const store = makeStore();
  // The garden holds the key as the text `'1'` and `fern` sends the number 1. The endpoint
  // compares them as text, so both count as the same plant.
  store.dispatch(setAllGardenPlants([gardenPlant('old', { strapiKey: '1' })]));
  // This leaves the removal waiting in the store without sending it. Saving the same plant again
  // then has to send it first.
  store.dispatch(deletePlant({ plantId: '1', groupId: '0', plantGroupId: 'old', removeType: 'delete' }));
  const requests = answerWith({ '/my-garden/plant': done, '/my-garden/plant/old': done });
  await store.dispatch(addPlantToGroup.initiate(fern));
  // No list has been loaded in this store, so the changes cause no further reading and exactly two
  // requests are expected.
  expect(requests.map(({ method }) => method)).toEqual(['DELETE', 'POST']);
  expect(store.getState().myGarden.pendingPlantDeletion).toBeNull();
});

// The cast gets the number 3 past the type check. The request schema then throws inside `query`,
// which gives the mutation an error before anything is sent.
it('sends no group whose id is not text', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const requests = answerWith({});
  const { error } = await makeStore().dispatch(editGardenName.initiate({ id: 3 as never, name: 'Balcony' }));
  expect(error).toBeDefined();
  expect(requests).toEqual([]);
  logged.mockRestore();
});
