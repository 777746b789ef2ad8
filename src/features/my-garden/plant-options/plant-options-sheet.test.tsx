/*
 * Drives the options sheet of a garden plant as a user would, with a real store and prepared
 * server answers, and checks the requests, the toasts and the stored plant. Each test prepares the
 * answers, calls `open` to fill the store and show the sheet, then runs a change such as `rename`
 * or `move`. The store and the list of toasts are shared by the helpers and renewed before each
 * test. Several tests wrap `fetch` to hold answers back, which has to happen after `answerWith`
 * and before the change is made.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { answerWith } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { sendPendingRemoval } from '../endpoints';
import { deletePlant, setAllGardenPlants, setGardenGroups } from '../slice';
import { gardenPlant } from '../testing/garden-plant';
import { PlantOptionsSheet } from './plant-options-sheet';

/**
 * Id and name are the same, so a test can press a group by its id.
 */
const group = (id: string) => ({ id, name: id, status: 1, count: 0, plants: [], updatedAt: null });
/**
 * The props of the sheet. `plantId` 1 turns into `strapiKey` 1 in requests, while `plantGroupId`
 * ends the request path.
 */
const rose = { plantId: '1', plantName: 'Rose', plantGroupId: 'rose', groupId: 'balcony' };
const done = { body: { success: true, time: '' } };

const sheet = createRef<SheetHandle>();
let toasts: string[];
let store: ReturnType<typeof makeStore>;

/**
 * The second plant is given no `_id`; its name then serves as one, as the path
 * `/my-garden/plant/Fern` below shows.
 */
function open(otherPlant = 'Fern') {
  store.dispatch(
    setAllGardenPlants([
      gardenPlant('Rose', { _id: 'rose', strapiKey: '1', groupId: 'balcony' }),
      gardenPlant(otherPlant, { strapiKey: '2' }),
    ]),
  );
  store.dispatch(setGardenGroups(['0', 'balcony', 'kitchen'].map(group)));
  render(optionsOf(rose));
  act(() => sheet.current?.show());
}
/**
 * Kept apart from `open` so that a test can render the same tree again with another plant. The
 * components stay mounted, and with them any mutation still running.
 */
const optionsOf = (plant: typeof rose) => (
  <Provider store={store}>
    <SheetHost>
      <PlantOptionsSheet sheetRef={sheet} {...plant} />
    </SheetHost>
  </Provider>
);
/**
 * Real time passes inside `act`, so that answers arrive and the updates they cause are rendered
 * before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const press = (text: string) => fireEvent.press(screen.getByText(text));

async function rename(name: string) {
  press('Edit Name');
  fireEvent.changeText(await screen.findByPlaceholderText('Enter plant name'), name);
  press('Continue');
  await settle();
}
/**
 * Request bodies are read asynchronously. Only PUT requests count, so lists loaded in between do
 * not disturb the comparison.
 */
const sent = async (requests: ReturnType<typeof answerWith>) =>
  Promise.all(
    requests.filter(({ method }) => method === 'PUT').map(async ({ body }) => JSON.parse(await body)),
  );

beforeEach(() => {
  resetPhone();
  toasts = [];
  registerToast({ show: ({ message }) => toasts.push(message), hide() {} });
  store = makeStore();
});
afterEach(() => registerToast(null));

// Case is ignored when names are compared, but a plant may change the case of its own name. ROSE
// is refused beside a plant called rose, yet allowed beside a second Rose, whose name equals the
// current one exactly. The unchanged name Rose is refused as well.
it.each([
  { name: ' rose ', others: 'Fern', isTaken: false },
  { name: 'Rose', others: 'Fern', isTaken: true },
  { name: 'ROSE', others: 'rose', isTaken: true },
  { name: 'ROSE', others: 'Rose', isTaken: false },
  { name: 'fern', others: 'Fern', isTaken: true },
])('Rose beside $others may be called "$name": not if $isTaken', async ({ name, others, isTaken }) => {
  const requests = answerWith({ '/my-garden/plant/rose': done });
  open(others);
  await rename(name);
  expect(screen.queryByText('The plant name is already taken!') !== null).toBe(isTaken);
  // A refused name must not reach the server at all; an accepted one is sent trimmed, so " rose "
  // arrives as "rose".
  expect(await sent(requests)).toEqual(
    isTaken ? [] : [{ strapiKey: 1, name: name.trim(), groupId: 'balcony' }],
  );
});

it('leaves a plant in the group it has come to while its name was typed', async () => {
  const requests = answerWith({ '/my-garden/plant/rose': done });
  open();
  // The store now has the plant without a group while the sheet's props still say balcony. The
  // request must follow the store, and a null group is sent as "0".
  act(() => {
    store.dispatch(setAllGardenPlants([gardenPlant('Rose', { _id: 'rose', strapiKey: '1', groupId: null })]));
  });
  await rename('Rosalind');
  expect(await sent(requests)).toEqual([{ strapiKey: 1, name: 'Rosalind', groupId: '0' }]);
});

it('keeps what was typed when the server fails', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // The answer arrives normally, but `success: false` in its body has to count as a failure.
  answerWith({ '/my-garden/plant/rose': { body: { success: false, time: '' } } });
  open();
  await rename('Rosalind');
  expect(screen.getByText('Something went wrong. Please try again.')).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('Enter plant name')).toBeOnTheScreen();
  expect(toasts).toEqual([]);
  logged.mockRestore();
});

it('tells of a refusal when the sheet is closed by then, and leaves the next one alone', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  answerWith({ '/my-garden/plant/rose': { body: { success: false, time: '' } } });
  open();
  press('Edit Name');
  fireEvent.changeText(await screen.findByPlaceholderText('Enter plant name'), 'Rosalind');
  press('Continue');
  // Closed before the refusal has arrived, then opened again for a new attempt. The old refusal
  // must turn into a toast, and must neither close the new input nor put its error text there.
  fireEvent.press(screen.getByLabelText('Close'));
  act(() => sheet.current?.show());
  press('Edit Name');
  await settle();
  expect(toasts).toEqual(['Something went wrong. Please try again.']);
  expect(screen.getByPlaceholderText('Enter plant name')).toBeOnTheScreen();
  expect(screen.queryByText('Something went wrong. Please try again.')).toBeNull();
  logged.mockRestore();
});

/**
 * Takes no name. The tables below call it with one all the same, so that it can stand beside
 * `rename`.
 */
async function move() {
  press('Change Group');
  press('kitchen');
  await settle();
}

it.each([
  { change: 'a new name', run: rename },
  { change: 'a move', run: move },
])('sends $change of a second plant before the server has answered to the first', async ({ run }) => {
  const requests = answerWith({ '/my-garden/plant/rose': done, '/my-garden/plant/Fern': done });
  const answer = globalThis.fetch;
  let letAnswerArrive = () => {};
  // Holds back the answer to the first request until the test calls `letAnswerArrive`.
  const arrival = new Promise<void>((resolve) => {
    letAnswerArrive = resolve;
  });
  globalThis.fetch = async (...request) => {
    // Has to be read before the call, which adds the request to `requests`; afterwards the length
    // would no longer be 0.
    const isFirst = requests.length === 0;
    const response = await answer(...request);
    if (isFirst) await arrival;
    return response;
  };
  open();
  await run('Rosalind');
  fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));
  // The same mounted sheet now belongs to Fern while the change of Rose is unanswered. A guard
  // that looked only at whether some update is running would swallow this second change.
  screen.rerender(optionsOf({ ...rose, plantId: '2', plantName: 'Fern', plantGroupId: 'Fern' }));
  act(() => sheet.current?.show());
  await run('Fernando');
  expect(await sent(requests)).toMatchObject([{ strapiKey: 1 }, { strapiKey: 2 }]);
  // This toast belongs to the second plant. The one for the first follows once its answer is let
  // through, which makes two.
  expect(toasts).toHaveLength(1);
  letAnswerArrive();
  await settle();
  expect(toasts).toHaveLength(2);
});

it.each([
  { change: 'a new name', groupId: '0', run: () => rename('Rosalind') },
  { change: 'a move', groupId: 'kitchen', run: move },
])('carries out with $change what removes the plant from its group', async ({ groupId, run }) => {
  const requests = answerWith({ '/my-garden/plant/rose': done });
  open();
  act(() => {
    // Leaves a removal waiting in the store without sending it. The change that follows has to
    // take it over: a new name goes out with group "0", a move with the chosen group, and nothing
    // is left waiting.
    store.dispatch(deletePlant({ ...rose, removeType: 'remove-from-group' }));
  });
  await run();
  expect(await sent(requests)).toEqual([expect.objectContaining({ groupId })]);
  expect(store.getState().myGarden.pendingPlantDeletion).toBeNull();
});

/**
 * Sends the removal at once instead of waiting for a toast. The sending is not awaited, since the
 * test below holds its answer back and would never get past this step.
 */
async function leaveGroup() {
  await act(async () => {
    store.dispatch(deletePlant({ ...rose, removeType: 'remove-from-group' }));
    void sendPendingRemoval();
  });
}
const changes = { 'a new name': rename, 'a move': move, 'a removal from the group': leaveGroup };

// Both changes concern the same plant, and the second is made while the first is unanswered. The
// second request must therefore carry both: a new name followed by a move ends with Rosalind in
// kitchen.
it.each([
  { first: 'a new name', next: 'a move', groupId: 'kitchen' },
  { first: 'a move', next: 'a new name', groupId: 'kitchen' },
  { first: 'a new name', next: 'a removal from the group', groupId: '0' },
  { first: 'a removal from the group', next: 'a new name', groupId: '0' },
] as const)('keeps $first with $next, which is answered first', async ({ first, next, groupId }) => {
  const requests = answerWith({ '/my-garden/plant/rose': done });
  const answer = globalThis.fetch;
  const letAnswersArrive: (() => void)[] = [];
  globalThis.fetch = async (...request) => {
    const response = await answer(...request);
    // Only changes are held back; lists that are loaded meanwhile get their answers directly.
    const isChange = (request[0] as Request).method === 'PUT';
    if (isChange) await new Promise<void>((resolve) => letAnswersArrive.push(resolve));
    return response;
  };
  open();
  await changes[first]('Rosalind');
  fireEvent.press(screen.getByLabelText('Bottom sheet backdrop'));
  act(() => sheet.current?.show());
  await changes[next]('Rosalind');
  const rosalind = { name: 'Rosalind', groupId };
  expect((await sent(requests)).at(-1)).toEqual({ strapiKey: 1, ...rosalind });
  // The newest answer is let through first. The stored plant must show both changes after each
  // one, so an older answer arriving late may not bring back old values.
  for (const letArrive of letAnswersArrive.reverse()) {
    letArrive();
    await settle();
    expect(store.getState().myGarden.allGardenPlants[0]).toMatchObject(rosalind);
  }
});
