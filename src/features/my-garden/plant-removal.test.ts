/*
 * Checks that a removed plant leaves the stored garden at once while the server is told later, and
 * that Undo, a failure or a newer change is handled in between. The tests play the part of the
 * toast: calling `onHide` lets the removal go out, and calling `onSubmit` is Undo. The store, the
 * requests and the toast last shown are shared by the helpers and set up anew before each test.
 * After a toast handler is called, `settle` gives the requests time to finish before the checks.
 */
import { setIsAppInitialized } from '@/analytics/slice';
import { catchUp } from '@/core/catch-up';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { selectRemindersToDo } from '@/features/reminders/selectors';
import { setReminders } from '@/features/reminders/slice';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { myGardenAPI } from './endpoints';
import { removePlant, withdrawRemoval } from './plant-removal';
import { prefetchGardenPlants } from './prefetch';
import type { GardenGroup } from './schemas';
import { deletePlant, type RemoveType, setAllGardenPlants, setGardenGroups } from './slice';
import { gardenPlant } from './testing/garden-plant';
import { showOneToast } from './testing/one-toast';

const done = { body: { success: true, time: '' } };
/**
 * Catalogue ids by plant name. The name also serves as the id of the garden record, as in
 * `/my-garden/plant/rose`.
 */
const keys = { rose: '1', fern: '2', aloe: '3' };
const plants = Object.entries(keys).map(([name, strapiKey]) => gardenPlant(name, { strapiKey }));
/**
 * The count matches the three plants, so the whole object can be compared after Undo to detect a
 * plant counted twice or not at all.
 */
const balcony: GardenGroup = {
  id: 'balcony',
  name: 'Balcony',
  status: 1,
  count: 3,
  updatedAt: null,
  plants: plants.map(({ _id, thumbnail: { url } }) => ({ id: _id, thumbnail: { url } })),
};

/**
 * The answer for a plant's path does not depend on the method, so it serves both PUT (leaving a
 * group) and DELETE (leaving the garden).
 */
const answers = {
  '/my-garden/plant': { body: envelope(plants) },
  '/my-garden/group': { body: envelope([balcony]) },
  ...Object.fromEntries(plants.map(({ _id }) => [`/my-garden/plant/${_id}`, done])),
};

let shown: ReturnType<typeof showOneToast>;
let store: ReturnType<typeof makeStore>;
let requests: ReturnType<typeof answerWith>;

beforeEach(() => {
  resetPhone();
  // Emptied in place, since the array is imported and shared with the code that fills it.
  recorded.length = 0;
  shown = showOneToast();
  store = makeStore();
  store.dispatch(setAllGardenPlants(plants));
  store.dispatch(setGardenGroups([balcony]));
  requests = answerWith(answers);
});
afterEach(() => {
  registerToast(null);
  jest.restoreAllMocks();
});

const remove = (name: keyof typeof keys, removeType: RemoveType = 'delete') =>
  removePlant({
    plantId: keys[name],
    plantName: name,
    plantGroupId: name,
    groupId: 'balcony',
    removeType,
  });
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
/**
 * Loading lists is left out, because removals and Undo may load them again at moments that do not
 * matter here.
 */
const changes = () =>
  requests.filter(({ method }) => method !== 'GET').map(({ method, path }) => `${method} ${path}`);

it('tells the server when the toast closes, not before', async () => {
  await remove('rose');
  // Loading the garden again must not send a removal whose toast is still up. The last test has
  // the opposite case, a waiting removal that no toast belongs to.
  await prefetchGardenPlants(); // a new day has begun
  expect(changes()).toEqual([]);
  shown.toast?.onHide?.();
  await settle();
  expect(changes()).toEqual(['DELETE /my-garden/plant/rose']);
  expect(recorded.map(({ name }) => name)).toContain('plant_removed_from_garden');
});

it('sends each of two quick removals once', async () => {
  await remove('rose', 'remove-from-group');
  // Starting the second removal sends the first one immediately, so only fern is left for the
  // toast. Leaving a group is an update to group "0", hence PUT for rose and DELETE for fern.
  await remove('fern');
  shown.toast?.onHide?.();
  await settle();
  expect(changes()).toEqual(['PUT /my-garden/plant/rose', 'DELETE /my-garden/plant/fern']);
  expect(JSON.parse((await requests[0]?.body) ?? '')).toEqual({ strapiKey: 1, name: 'rose', groupId: '0' });
});

it('still offers Undo when a plant that left its group is then deleted', async () => {
  await remove('rose', 'remove-from-group');
  // The second removal sends the waiting PUT for the same plant and then waits itself. Only the
  // DELETE may still depend on the toast.
  await remove('rose');
  await settle();
  expect(changes()).toEqual(['PUT /my-garden/plant/rose']);
  shown.toast?.onHide?.();
  await settle();
  expect(changes()).toEqual(['PUT /my-garden/plant/rose', 'DELETE /my-garden/plant/rose']);
});

it('brings a plant back with Undo, counted once though the groups were loaded meanwhile', async () => {
  await remove('rose');
  // The server has not heard of the removal and still counts 3 plants. Undo adds the plant again,
  // which would make 4, so the groups have to be loaded once more to get back to 3.
  await store.dispatch(myGardenAPI.endpoints.getGardenGroups.initiate());
  shown.toast?.onSubmit?.();
  await settle();
  const { allGardenPlants, gardenGroups } = store.getState().myGarden;
  // Sorted because the place in the list after Undo is not what is tested.
  expect(allGardenPlants.map(({ name }) => name).sort()).toEqual(['aloe', 'fern', 'rose']);
  expect(gardenGroups).toEqual([balcony]);
  expect(changes()).toEqual([]);
});

it('leaves a removal to the change that overtakes it', async () => {
  await remove('rose', 'remove-from-group');
  expect(withdrawRemoval('fern')).toBe(false);
  // Withdrawing clears the waiting removal and makes the caller responsible for it. The toast's
  // `onHide` then finds nothing of its own left to send.
  expect(withdrawRemoval('rose')).toBe(true);
  shown.toast?.onHide?.();
  await settle();
  expect(changes()).toEqual([]);
});

it('removes a plant that the stored garden does not know yet', async () => {
  // With an empty list the first attempt leaves nothing waiting. `removePlant` then loads the
  // garden and tries again.
  store.dispatch(setAllGardenPlants([]));
  await remove('rose');
  shown.toast?.onHide?.();
  await settle();
  expect(changes()).toEqual(['DELETE /my-garden/plant/rose']);
});

it('says so when a deletion fails, and brings plant and tasks back, also without a connection', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const tasks = [{ plantId: 'rose', reminders: [] }];
  store.dispatch(setReminders(tasks));
  const tasksToDo = () => selectRemindersToDo(store.getState());
  answerWith(Object.fromEntries(requests.map(({ path }) => [path, 'no answer' as const])));
  await remove('rose');
  shown.toast?.onHide?.();
  // Checked before `settle`: the tasks of the plant are gone while the request is still running,
  // and come back only when it fails.
  expect(tasksToDo()).toEqual([]);
  await settle();
  expect(shown.toast).toMatchObject({ variant: 'error' });
  expect(store.getState().myGarden.allGardenPlants).toHaveLength(plants.length);
  expect(tasksToDo()).toEqual(tasks);

  answerWith({
    '/my-garden/plant': { body: envelope(plants) },
    '/my-garden/group': { body: envelope([balcony]) },
  });
  // Set before `catchUp`, which is run here with working answers. Plants and groups must then be
  // complete, with the restored plant not counted twice.
  store.dispatch(setIsAppInitialized(true));
  await catchUp();
  await settle();
  const { allGardenPlants, gardenGroups } = store.getState().myGarden;
  expect(allGardenPlants).toHaveLength(plants.length);
  expect(gardenGroups).toEqual([balcony]);
});

it('sends the next removal after one that failed while the list of a group was loading', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const page = { groupId: 'balcony', page: 1, pageLimit: 10 };
  // Entries after the spread replace the prepared ones: the page of the group stays unanswered and
  // the deletion of rose fails, while fern keeps its normal answer.
  requests = answerWith({
    ...answers,
    '/my-garden/plant/balcony?page=1&pageLimit=10': 'never ends',
    '/my-garden/plant/rose': { status: 500 },
  });
  const list = store.dispatch(myGardenAPI.endpoints.getGroupPlants.initiate(page));
  // Each removal is finished before the next one starts. The failure of rose, with the list still
  // loading, must not keep fern from being sent.
  for (const name of ['rose', 'fern'] as const) {
    await remove(name);
    shown.toast?.onHide?.();
    await settle();
  }
  expect(changes()).toEqual(['DELETE /my-garden/plant/rose', 'DELETE /my-garden/plant/fern']);
  // Ends the request that would otherwise stay open after the test.
  list.abort();
});

it('sends at the next start what could still be undone when the application was closed', async () => {
  // Written straight into the store, as if kept from an earlier run. There is no toast whose
  // closing could send it, so loading the garden has to do so and then clear it.
  store.dispatch(
    deletePlant({ plantId: keys.rose, plantGroupId: 'rose', groupId: 'balcony', removeType: 'delete' }),
  );
  store.dispatch(setIsAppInitialized(true)); // the start has been slow
  await prefetchGardenPlants();
  expect(changes()).toEqual(['DELETE /my-garden/plant/rose']);
  expect(store.getState().myGarden.pendingPlantDeletion).toBeNull();
});
