/*
 * Tests removals with Undo from end to end: a real store, a server with prepared answers, and a
 * toast that the tests close by hand. Calling onHide alone lets the removal go out, while onSubmit
 * before it stands for Undo. The tests then compare what the store shows with the DELETE requests
 * that were made.
 */
import { changeAccount } from '@/core/identity/account-change';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { makeStore } from '@/store/make-store';
import { myGardenAPI } from './endpoints';
import { removeGroup } from './group-detail/group-removal';
import { setGardenGroups } from './slice';
import { deleteSnap } from './snap-history/delete-snap';
import { historyAPI } from './snap-history/endpoints';
import { setSnapHistory } from './snap-history/slice';
import { showOneToast } from './testing/one-toast';

const done = { body: { success: true, time: '' } };
const group = (id: string, count: number) => ({
  id,
  name: id,
  status: 1,
  count,
  plants: [],
  updatedAt: null,
});
const groups = [group('0', 1), group('balcony', 2)];
/**
 * The day must have one digit, as the date already supplies the zero before it.
 */
const snap = (processId: string, day: number) => ({
  _id: processId,
  processId,
  createdAt: `2025-03-0${day}T00:00:00Z`,
  result: { id: day, name: processId, botanicalName: '', thumbnail: { url: '' } },
});
const snaps = [snap('rose', 3), snap('fern', 2), snap('aloe', 1)] as const;

let shown: ReturnType<typeof showOneToast>;
let store: ReturnType<typeof makeStore>;
let requests: ReturnType<typeof answerWith>;

// Each test gets its own toast, store and record of requests, so no removal carries over. The
// server lists the history oldest first, against the order in the store, which makes a missing
// sort visible.
beforeEach(() => {
  shown = showOneToast();
  store = makeStore();
  store.dispatch(setGardenGroups(groups));
  store.dispatch(setSnapHistory([...snaps]));
  requests = answerWith({
    '/my-garden/group': { body: envelope(groups) },
    '/my-garden/group/balcony': done,
    '/identify/history?locale=en': { body: envelope([...snaps].reverse()) },
    ...Object.fromEntries(snaps.map(({ processId }) => [`/identify/history/${processId}`, done])),
  });
});
afterEach(() => registerToast(null));

/**
 * Real time for requests and the dispatches after them to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const deletions = () => requests.filter(({ method }) => method === 'DELETE').map(({ path }) => path);
const history = () => store.getState().snapHistory.snapHistory.map(({ processId }) => processId);
const counts = () => store.getState().myGarden.gardenGroups.map(({ id, count }) => `${id}: ${count}`);

it('deletes two entries of the history one after the other, each once', async () => {
  deleteSnap(snaps[0]);
  // Showing this toast replaces the first and so hides it, which sends the rose. The aloe goes out
  // only with the onHide below.
  deleteSnap(snaps[2]);
  shown.toast?.onHide?.();
  await settle();
  expect(deletions()).toEqual(['/identify/history/rose', '/identify/history/aloe']);
});

it('keeps a deleted entry out of a list loaded meanwhile, and puts it back in its place', async () => {
  deleteSnap(snaps[1]);
  // The answer still holds the fern, so its absence is due to the recorded id.
  await store.dispatch(historyAPI.endpoints.getSnapHistory.initiate());
  expect(history()).toEqual(['rose', 'aloe']);
  shown.toast?.onSubmit?.();
  // A toast is hidden after Undo as well, and that must not send the deletion.
  shown.toast?.onHide?.();
  await settle();
  expect(history()).toEqual(['rose', 'fern', 'aloe']);
  expect(deletions()).toEqual([]);
});

it('hides a removed group, its plants in the default one, until Undo', async () => {
  removeGroup('balcony', 'balcony');
  await store.dispatch(myGardenAPI.endpoints.getGardenGroups.initiate());
  // The balcony's 2 are added to the default group's 1, although the loaded list still has both
  // groups.
  expect(counts()).toEqual(['0: 3']);
  shown.toast?.onSubmit?.();
  expect(counts()).toEqual(['0: 1', 'balcony: 2']);
  await settle();
  expect(deletions()).toEqual([]);
});

it('sends what waits before somebody else signs in', async () => {
  removeGroup('balcony', 'balcony');
  // The callback stands for the sign-in. The deletion must already be on record when it starts,
  // not merely when changeAccount ends.
  await changeAccount(async () => {
    expect(deletions()).toEqual(['/my-garden/group/balcony']);
  });
  shown.toast?.onHide?.();
  // The toast closes after its removal has gone out, and must not send it a second time.
  await settle();
  expect(deletions()).toHaveLength(1);
});
