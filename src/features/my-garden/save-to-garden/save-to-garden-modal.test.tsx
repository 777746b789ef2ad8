/*
 * Drives the sheet for choosing a group with a real store and a faked server. It is judged by what
 * can be noticed from outside: toasts, the names on screen, whether the sheet is open, and the
 * requests sent. Each test starts with a fresh phone, store and list of toasts, with two groups
 * loaded and the progress sheet switched off. Server answers have to be set before the press that
 * needs them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import type { SheetHandle } from '@/components';
import { SheetHost } from '@/components/sheet/sheet-host';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { answerWith } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { setGardenGroups } from '../slice';
import { SaveToGardenModal } from './save-to-garden-modal';

const group = (id: string, name: string, updatedAt: string | null = null) => ({
  id,
  name,
  updatedAt,
  status: 1,
  count: 0,
  plants: [],
});
/**
 * Kitchen has a date and My Garden has none, so Kitchen is listed first, and position 0 in addTo
 * means Kitchen.
 */
const groups = [group('0', 'My Garden'), group('kitchen', 'Kitchen', '2025-03-01T00:00:00Z')];

let store: ReturnType<typeof makeStore>;
let toasts: string[];
const onSuccess = jest.fn();

function open() {
  const sheet = createRef<SheetHandle>();
  render(
    <Provider store={store}>
      <SheetHost>
        <SaveToGardenModal sheetRef={sheet} plantId="42" plantName="Fern" onSuccess={onSuccess} />
      </SheetHost>
    </Provider>,
  );
  act(() => sheet.current?.show());
}
/**
 * Waits in real time inside act, so that the promises of a save and the renders they cause are
 * over before anything is checked.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const addTo = (position: number) => fireEvent.press(screen.getAllByText('Add Plant')[position] as never);
const isOpen = () => screen.queryByText('Choose a Garden') !== null;

beforeEach(() => {
  resetPhone();
  recorded.length = 0;
  onSuccess.mockClear();
  toasts = [];
  registerToast({ show: ({ message }) => toasts.push(message), hide() {} });
  store = makeStore();
  store.dispatch(setGardenGroups(groups));
  // With the flag off a success shows its toast at once. With it on, the toast would wait for the
  // progress bar, longer than settle may last.
  const { values } = store.getState().remoteConfig;
  store.dispatch(setRemoteConfig({ ...values, isAddToGardenSheetActive: false }));
});
// The registered toast writes into this file's array, so it is taken away after each test.
afterEach(() => registerToast(null));

it('saves once into the group that was pressed first, the latest at the top', async () => {
  const requests = answerWith({ '/my-garden/plant': { body: { success: true, time: '' } } });
  open();
  addTo(0);
  // Comes while the first save still waits for its connection check, before any card is disabled.
  // Only the rule of one save at a time can drop it.
  addTo(1);
  await settle();
  const saves = requests.filter(({ method }) => method === 'POST');
  // The plantId was passed as the text 42 and has to go out as a number.
  expect(await Promise.all(saves.map(async ({ body }) => JSON.parse(await body)))).toEqual([
    { strapiKey: 42, name: 'Fern', groupId: 'kitchen' },
  ]);
  expect(toasts).toEqual(['Plant Added to Kitchen']);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(isOpen()).toBe(false);
});

// The refusal carries success: false in its body, so looking for a request error alone would miss
// it. For a full group save adds no message of its own, and still exactly one toast is expected.
it.each([
  { what: 'a refusal', answer: { body: { success: false, time: '' } }, toast: /went wrong/ },
  { what: 'a lost connection', answer: 'no answer' as const, toast: /went wrong/ },
  {
    what: 'a full group',
    answer: { status: 409, body: { data: '99c83e7c-d14f-4553-83d4-a71bef66eec0' } },
    toast: /maximum plant amount/,
  },
])('tells of $what, and of no success', async ({ answer, toast }) => {
  answerWith({ '/my-garden/plant': answer });
  open();
  addTo(0);
  await settle();
  expect(toasts).toEqual([expect.stringMatching(toast)]);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(recorded.map(({ name }) => name)).not.toContain('group_created');
  expect(isOpen()).toBe(false);
});

// The connection is checked before either sheet is touched, so no request goes out and the groups
// stay on screen for another try.
it('stays open without a connection', async () => {
  phone.connection = { ...phone.connection, isConnected: false };
  const requests = answerWith({});
  open();
  addTo(0);
  await settle();
  expect(toasts).toEqual([expect.stringContaining('Connect to the internet')]);
  expect(requests).toEqual([]);
  expect(isOpen()).toBe(true);
});

it('makes a new group, but not one whose name is taken', async () => {
  const requests = answerWith({ '/my-garden/group': { body: { success: true, time: '' } } });
  open();
  const goOn = async () => {
    fireEvent.press(screen.getByText('Continue'));
    // Longer than the 100 ms that creating waits for the keyboard, which leaves time for the
    // request and its answer.
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  };
  fireEvent.press(screen.getByText('New Group'));
  await goOn();
  const field = await screen.findByPlaceholderText('Group Name');
  // Differs from Kitchen in case and by a blank at the end, both of which the comparison ignores.
  fireEvent.changeText(field, 'kitchen ');
  await goOn();
  expect(screen.getByText('The group name is already taken!')).toBeOnTheScreen();
  fireEvent.changeText(field, 'Balcony ');
  await goOn();
  expect(toasts).toEqual(['Created "Balcony ".']);
  const bodies = await Promise.all(
    requests.filter(({ method }) => method === 'POST').map(({ body }) => body),
  );
  // One request for two tries: the taken name was never sent. The new one goes out as typed, with
  // its blank.
  expect(bodies).toEqual(['{"name":"Balcony "}']);
});

it('keeps the groups in place while they change, and puts a new one on top', () => {
  // Starts from a store without groups, where no names are shown yet, so the order is first set
  // while the sheet is open.
  store.dispatch(setGardenGroups([]));
  open();
  const shown = () =>
    screen.queryAllByText(/^(My Garden|Kitchen|Balcony)$/).map(({ props }) => props.children);
  expect(shown()).toEqual([]);
  const show = (...read: typeof groups) => act(() => void store.dispatch(setGardenGroups(read)));
  show(...groups);
  expect(shown()).toEqual(['Kitchen', 'My Garden']);
  // Now the group with the latest date. Sorted afresh, My Garden would move above Kitchen; the
  // kept order leaves it below, and only Balcony, which is new, goes on top.
  const changed = group('0', 'My Garden', '2025-04-01T00:00:00Z');
  show(changed, group('balcony', 'Balcony'), groups[1]!);
  expect(shown()).toEqual(['Balcony', 'Kitchen', 'My Garden']);
});

it('has room for twenty groups', () => {
  // The ids run from 0 to 19, which fills the garden exactly. One more group is refused before its
  // sheet opens.
  store.dispatch(setGardenGroups(Array.from({ length: 20 }, (_, id) => group(`${id}`, `Group ${id}`))));
  open();
  fireEvent.press(screen.getByText('New Group'));
  expect(toasts).toEqual([expect.stringContaining('maximum group number')]);
  expect(screen.queryByText('Create New Group')).toBeNull();
});
