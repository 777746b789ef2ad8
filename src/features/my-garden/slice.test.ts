/*
 * Replays lists of actions through the garden reducer and looks at the state that comes out. Many
 * tests start from the same garden of two plants and two groups, remove something, then replay the
 * server's lists to see whether they bring hidden records back. No store, request or toast takes
 * part, so the order of the actions is the whole scenario.
 */
import type { GardenGroup, GardenPlant } from './schemas';
import {
  clearPendingPlantDeletion,
  deletePlant,
  hideGroup,
  myGardenReducer,
  restorePlant,
  setAllGardenPlants,
  setCurrentGroup,
  setGardenGroups,
  undoDeletePlant,
  unhideGroup,
} from './slice';

/**
 * The record id differs from the key ("garden-rose" against "rose"), so a mix-up of the two would
 * show. The cast allows the other fields to be left out.
 */
const plant = (strapiKey: string, updatedAt: string) =>
  ({
    _id: `garden-${strapiKey}`,
    strapiKey,
    updatedAt,
    thumbnail: { url: `${strapiKey}.webp` },
  }) as GardenPlant;
/**
 * The count follows the previews unless given, since the two can differ: group('balcony',
 * ['rose'], 7) has one preview and counts seven.
 */
const group = (id: string | number, plants: string[], count = plants.length): GardenGroup => ({
  id,
  name: String(id),
  status: 1,
  count,
  updatedAt: null,
  plants: plants.map((key) => ({ id: `garden-${key}`, thumbnail: { url: '' } })),
});

/**
 * The older plant comes first, so that only sorting can put the rose in front.
 */
const plants = [plant('fern', '2025-01-01T00:00:00Z'), plant('rose', '2025-02-01T00:00:00Z')];
const groups = [group(0, ['fern', 'rose']), group('balcony', [])];

/**
 * An undefined state with an action that no case handles yields the initial state.
 */
const run = (...actions: Parameters<typeof myGardenReducer>[1][]) =>
  actions.reduce(myGardenReducer, myGardenReducer(undefined, { type: 'start' }));

const garden = [setAllGardenPlants(plants), setGardenGroups(groups)];
/**
 * The group id is the text "0" while the group itself has the number 0.
 */
const removal = (removeType: 'delete' | 'remove-from-group', plantId = 'rose') =>
  deletePlant({ plantId, groupId: '0', plantGroupId: `garden-${plantId}`, removeType });
const keys = ({ allGardenPlants }: ReturnType<typeof run>) =>
  allGardenPlants.map(({ strapiKey }) => strapiKey);
const previews = ({ gardenGroups }: ReturnType<typeof run>) => gardenGroups[0]?.plants.map(({ id }) => id);

it('lists the newest plants first', () => {
  expect(keys(run(...garden))).toEqual(['rose', 'fern']);
});

it('hides a deleted plant at once, also from what the server sends before it hears of it', () => {
  const state = run(...garden, removal('delete'));
  expect(keys(state)).toEqual(['fern']);
  expect(state.gardenGroups[0]).toMatchObject({ count: 1, updatedAt: expect.any(String) });

  // These lists still hold the rose. While its removal is pending, the plants are filtered by its
  // key and the previews by its record id.
  const reloaded = run(...garden, removal('delete'), ...garden);
  expect(keys(reloaded)).toEqual(['fern']);
  expect(previews(reloaded)).toEqual(['garden-fern']);
});

it('keeps a deleted plant hidden from lists that were under way, until the server has failed', () => {
  // Clearing moves the record id from the pending removal to deletedPlantIds, which alone hides
  // the rose from here on.
  const sent = run(...garden, removal('delete'), clearPendingPlantDeletion(), ...garden);
  expect(keys(sent)).toEqual(['fern']);
  expect(previews(sent)).toEqual(['garden-fern']);

  // Taken from a run of its own, because clearing has already emptied this field in the other
  // state.
  const { pendingPlantDeletion } = run(...garden, removal('delete'));
  const failed = myGardenReducer(sent, restorePlant(pendingPlantDeletion!));
  expect(keys(failed)).toEqual(['rose', 'fern']);
  expect(previews(failed)).toEqual(['garden-fern', 'garden-rose']);
  // Restoring also took the id off deletedPlantIds. Otherwise this reload would hide the rose
  // again.
  expect(keys([...garden].reduce(myGardenReducer, failed))).toEqual(['rose', 'fern']);
});

it('keeps a plant that only leaves its group', () => {
  // Only a "delete" touches the list of plants, but a pending removal of either kind filters the
  // previews.
  const state = run(...garden, removal('remove-from-group'), ...garden);
  expect(keys(state)).toEqual(['rose', 'fern']);
  expect(previews(state)).toEqual(['garden-fern']);
});

it('takes a removal back, once', () => {
  // The second undo finds nothing pending. If it put the rose back again, the group would count 3.
  const state = run(...garden, removal('delete'), undoDeletePlant(), undoDeletePlant());
  expect(keys(state)).toEqual(['rose', 'fern']);
  expect(previews(state)).toEqual(['garden-fern', 'garden-rose']);
  expect(state).toMatchObject({ pendingPlantDeletion: null, gardenGroups: [{ count: 2 }, {}] });
});

it('ignores the removal of a plant that is not in the garden', () => {
  expect(run(...garden, removal('delete', 'oak'))).toEqual(run(...garden));
});

it('never counts below nothing', () => {
  // One preview with a count of 0: plain subtraction would give -1.
  const state = run(setAllGardenPlants(plants), setGardenGroups([group(0, ['rose'], 0)]), removal('delete'));
  expect(state.gardenGroups[0]?.count).toBe(0);
});

it('calls the current group by its new name', () => {
  const balcony = { id: 'balcony', name: 'Balcony', count: 0 };
  expect(run(setCurrentGroup(balcony), setGardenGroups(groups)).currentGroup?.name).toBe('balcony');
});

it('ends the choice of a group that is gone, but of no other', () => {
  const choose = (id: string) => setCurrentGroup({ id, name: '', count: 0 });
  const left = setGardenGroups([group(0, [])]);
  expect(run(...garden, choose('balcony'), left).currentGroup).toBeNull();
  // The list has the number 0 and the choice the text "0", so they match only because the reducer
  // compares ids as text.
  expect(run(...garden, choose('0'), left).currentGroup).toMatchObject({ id: '0' });
});

it('keeps a removed group out of loaded lists, its plants counted in the default group', () => {
  const balcony = { id: 'balcony', name: 'Balcony', count: 1 };
  // Merging adds 7 to the default group's 1, which makes 8. The single preview of the balcony
  // doesn't limit what is added.
  const loaded = setGardenGroups([group(0, ['fern']), group('balcony', ['rose'], 7)]);
  // The list comes twice: first to have a group to hide, then to prove that a later list is merged
  // too.
  const hidden = run(loaded, setCurrentGroup(balcony), hideGroup('balcony'), loaded);
  expect(hidden).toMatchObject({
    gardenGroups: [{ id: 0, count: 8, plants: [{ id: 'garden-rose' }, { id: 'garden-fern' }] }],
    currentGroup: null,
  });
  expect(run(loaded, hideGroup('balcony'), unhideGroup('balcony'), loaded).gardenGroups).toHaveLength(2);
});
