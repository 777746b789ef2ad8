/*
 * Runs the notes page and the edit page in a router with a store, against imitations of the
 * server, the phone, the file store and the signed-in user. `open` sets the server's answers,
 * renders the pages and returns a function that tells which changes were sent. The small helpers
 * after it press, type and pick photos as a user would. Timers are simulated, so answers and
 * uploads move on when `settle` advances the clock. A test that looks at the moment before an
 * answer presses without settling.
 */
import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library';
import { useState } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { Provider } from 'react-redux';
import { CoverablePages } from '@/components/sheet/coverable-pages';
import { SheetHost } from '@/components/sheet/sheet-host';
import { api } from '@/core/api';
import { dispatch } from '@/core/app-store';
import { accountChanged } from '@/core/identity/account-change';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import * as fileStore from '@/platform/file-store';
import { storedFiles } from '@/platform/testing/file-store';
import { auth, type User } from '@/platform/testing/identity';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { PlantNoteEdit } from './plant-note-edit';
import { PlantNotes } from './plant-notes';
import type { PlantNote } from './schemas';

/**
 * The page number is part of the key, so a test can answer each page of the list differently.
 */
const notesPage = (page: number) => `/my-garden/plant/fern/notes?page=${page}&pageSize=100`;
/**
 * It has no `createdAt`. A note sent while it heads the list therefore gets an empty `sentAfter`,
 * and any dated note counts as newer.
 */
const note: PlantNote = {
  _id: 'n1',
  userId: 'me',
  plantId: 'fern',
  body: 'Three new leaves',
  imagePaths: ['a', 'b', 'c'],
  imageUrls: ['https://files.test/a', 'https://files.test/b', 'https://files.test/c'],
  status: 1,
};
const saved = { body: envelope(note) };
/**
 * A refusal inside a well-formed envelope, in contrast to `down`, which fails by its status.
 */
const refused = { body: { ...envelope(note), success: false } };
const down = { status: 503, body: '' };

const showToast = jest.fn();
const somethingWentWrong = expect.objectContaining({ message: expect.stringMatching(/went wrong/) });
const loggedEvents = () => recorded.filter(({ name }) => name.startsWith('note_'));

/**
 * Hides and shows the notes without unmounting itself, as when the user turns to another page of
 * the same plant.
 */
function PlantPage() {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <Text onPress={() => setIsShown(!isShown)}>Turn the page</Text>
      {isShown && <PlantNotes plantGardenId="fern" onAttachmentAdded={() => {}} />}
    </>
  );
}
/**
 * Each call toggles: the first hides the notes and the second brings them back.
 */
const turnPage = () => fireEvent.press(screen.getByText('Turn the page'));

/**
 * A new `key` mounts the plant page afresh, so its own state is lost and the notes are shown
 * again. Only what the store holds survives.
 */
function Visits() {
  const [visit, setVisit] = useState(1);
  return (
    <>
      <Text onPress={() => setVisit(visit + 1)}>Leave and return</Text>
      <PlantPage key={visit} />
    </>
  );
}

/**
 * `answers` is spread last, so a test can replace the default first page of the list.
 */
async function open(answers: Parameters<typeof answerWith>[0]) {
  const requests = answerWith({ [notesPage(1)]: { body: envelope([note]) }, ...answers });
  const store = makeStore();
  renderRouter({
    _layout: () => (
      <Provider store={store}>
        <SheetHost>
          <CoverablePages>
            <Stack />
          </CoverablePages>
        </SheetHost>
      </Provider>
    ),
    index: Visits,
    'plant-note-edit': PlantNoteEdit,
  });
  // The composer is absent until the list has come, so finding its field means that the page is
  // ready.
  await screen.findByPlaceholderText('Type anything...');
  return async () => {
    const changes = requests.filter(({ method }) => method !== 'GET');
    // A request without a body, such as a deletion may be, yields `null` here instead of making
    // `JSON.parse` throw.
    return Promise.all(changes.map(async ({ body }) => JSON.parse((await body) || 'null')));
  };
}

/**
 * The asynchronous advance also lets promises resolve between timers, and `act` applies the state
 * changes they cause.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));
/**
 * `position` chooses among elements with the same label, counted from the first in the tree.
 */
const press = async (label: string, position = 0) => {
  fireEvent.press(screen.getAllByLabelText(label)[position] as never);
  await settle();
};
/**
 * Looked up at each call, because the field is another element after the page was mounted again.
 */
const field = () => screen.getByPlaceholderText('Type anything...');
const type = (text: string) => fireEvent.changeText(field(), text);

/** Presses an empty box, or the composer's button, and picks a photo. */
async function addPhoto(name: string, opener: string, position?: number) {
  // Must be set before `Photos` is pressed, since that press picks the image.
  phone.pickedImages = [{ uri: `file:///${name}.jpg`, width: 3, height: 4 }];
  await press(opener, position);
  fireEvent.press(screen.getByText('Photos'));
  await settle();
}

async function deleteNote(position: number) {
  await press('Select an action', position);
  fireEvent.press(screen.getByText('Delete'));
  // The last button of the latest alert confirms. `void` keeps the handler's result from `act`,
  // which would otherwise become asynchronous if it were a promise.
  act(() => void phone.alerts.at(-1)?.buttons.at(-1)?.onPress?.());
  await settle();
}

async function edit() {
  await press('Select an action');
  fireEvent.press(screen.getByText('Edit'));
  // Waits for the header of the edit page, so the caller can use its fields at once.
  await screen.findByText('Edit Note');
}

beforeEach(() => {
  resetPhone();
  // The user's id becomes part of the photo paths, as the expected `/me/` in the editing tests
  // shows.
  auth.currentUser = { uid: 'me' } as User;
  // One mock serves the whole file. Calls left from an earlier test would spoil the counts of
  // toasts.
  showToast.mockClear();
  registerToast({ show: showToast, hide() {} });
});
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => {
  jest.useRealTimers();
  // Puts back `putFile` and `console.error`, which some tests replace.
  jest.restoreAllMocks();
});

/**
 * The notes lie a day apart, so their order is unambiguous. Day 0 of January is 31 December 2024,
 * the date of `Note 1`, and day 110 is 20 April 2025, the date of `Note 111`.
 */
const oldestFirst = Array.from({ length: 111 }, (_, index) => {
  const createdAt = new Date(Date.UTC(2025, 0, index)).toISOString();
  return { ...note, _id: `${index + 1}`, body: `Note ${index + 1}`, createdAt };
});
/**
 * Copied first, because `reverse` changes the array it is called on.
 */
const newestFirst = [...oldestFirst].reverse();

// In the first case the pages hold 100, 11 and 0 notes. In the second both pages repeat the whole
// list, so duplicates have to disappear. The third gives no answer for page 2. In the last the
// pages hold 52, 52 and 7 notes, so a page shorter than the requested 100 must not be taken for
// the end.
it.each([
  { server: 'gives them in pages', pages: [oldestFirst.slice(11), oldestFirst.slice(0, 11), []] },
  { server: 'knows no pages', pages: [oldestFirst, oldestFirst] },
  { server: 'refuses a page beyond its last one', pages: [oldestFirst] },
  {
    server: 'lists the newest first, in pages of its own size',
    pages: [newestFirst.slice(0, 52), newestFirst.slice(52, 104), newestFirst.slice(104)],
  },
])('the ten newest notes show, then all, when the server $server', async ({ pages }) => {
  await open(
    Object.fromEntries(pages.map((page, index) => [notesPage(index + 1), { body: envelope(page) }])),
  );
  const shown = () => screen.getAllByText(/^Note /).map(({ props }) => props.children);
  // `newest(10)` runs from `Note 111` down to `Note 102`.
  const newest = (count: number) => Array.from({ length: count }, (_, index) => `Note ${111 - index}`);
  expect(shown()).toEqual(newest(10));
  await press('Show More');
  expect(shown()).toEqual(newest(111));
  expect(screen.queryByText('Show More')).toBeNull();
});

describe('the composer', () => {
  it('sends a text of two characters, or photos in the order of their boxes', async () => {
    const sent = await open({ '/my-garden/note': saved });
    // One character must not be sent. If it were, the first request found below would not be `Hi`.
    type('I');
    await press('Submit');
    type('Hi');
    await press('Submit');
    await addPhoto('first', 'Add');
    // With the first box filled, position 1 among the empty ones is the third box. The next photo
    // then fills the second, and after the first is deleted, `new-first` takes its box. The photos
    // are thus picked in another order than the one expected below.
    await addPhoto('third', 'Photos', 1);
    await addPhoto('second', 'Photos');
    await press('Delete');
    await addPhoto('new-first', 'Photos');
    await press('Submit');

    const [text, photos] = await sent();
    expect(text).toEqual({ plantId: 'fern', body: 'Hi', imagePaths: [] });
    expect(photos).toEqual({ plantId: 'fern', imagePaths: expect.any(Array) });
    // Cuts off the eight characters of `verdlet/`, with which the paths begin but the keys of the
    // stored files do not.
    const addresses = photos.imagePaths.map((path: string) => storedFiles.get(path.slice(8)));
    expect(addresses).toEqual(['new-first', 'second', 'third'].map((name) => `file:///${name}.jpg#copied`));
    expect(loggedEvents().map(({ params }) => params?.containsImage)).toEqual([false, true]);
  });

  it('waits for a photo on its way, but not for one that was taken out', async () => {
    // Taken before the spy replaces it, so the mock can still store the photo in the end.
    const { putFile } = fileStore;
    let finishUpload = () => {};
    jest.spyOn(fileStore, 'putFile').mockImplementation(async (path, address) => {
      // Holds the upload until the test calls `finishUpload`, which gets its real function only
      // once `putFile` has been called.
      await new Promise<void>((resolve) => {
        finishUpload = resolve;
      });
      return putFile(path, address);
    });
    const sent = await open({ '/my-garden/note': saved });
    type('New leaf');
    await addPhoto('leaf', 'Add');
    await press('Submit');
    // The photo has no stored path yet, so this press must send nothing.
    expect(await sent()).toEqual([]);
    await press('Delete');
    await press('Submit');
    // The upload ends after its photo was taken out. `fillSlot` no longer finds the attachment it
    // added, so the photo must not come back.
    finishUpload();
    await settle();
    expect(await sent()).toEqual([{ plantId: 'fern', body: 'New leaf', imagePaths: [] }]);
    expect(screen.queryByLabelText('Delete')).toBeNull();
  });

  it('says that a photo has not arrived, and keeps the text', async () => {
    // Keeps the expected failure of the upload out of the test's output.
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(fileStore, 'putFile').mockRejectedValue(new Error('No connection'));
    await open({});
    type('New leaf');
    await addPhoto('leaf', 'Add');
    expect(showToast).toHaveBeenCalledWith(somethingWentWrong);
    // A failed upload removes its photo from the draft, and the Delete button goes with it.
    expect(screen.queryByLabelText('Delete')).toBeNull();
    expect(field().props.value).toBe('New leaf');
  });

  // In the last row `Another` is written while `New leaf` is under way, so it stands ahead of it
  // in `unsentNotes`. When `New leaf` is returned, `findNextNote` still meets `Another` first, and
  // the writer's typing is not replaced.
  it.each([
    { what: 'an unreachable server', answer: down, typed: '', shown: 'New leaf' },
    { what: 'a refusal', answer: refused, typed: '', shown: 'New leaf' },
    { what: 'a failure while the next note is typed', answer: down, typed: 'Another', shown: 'Another' },
  ])('loses nothing through $what', async ({ answer, typed, shown }) => {
    await open({ '/my-garden/note': answer });
    type('New leaf');
    // No settling here: the next line needs the moment before the answer, when the field is
    // already empty because the note is under way.
    fireEvent.press(screen.getByLabelText('Submit'));
    expect(field().props.value).toBe('');
    type(typed);
    await settle();
    expect(field().props.value).toBe(shown);
    expect(showToast).toHaveBeenCalledWith(somethingWentWrong);
    expect(loggedEvents()).toEqual([]);
  });

  it('still has what the server failed at while another page of the plant was shown', async () => {
    await open({ '/my-garden/note': down });
    type('New leaf');
    await addPhoto('leaf', 'Add');
    fireEvent.press(screen.getByLabelText('Submit'));
    // The notes are unmounted before the answer comes. The failure has to reach the store without
    // them.
    turnPage();
    await settle();
    turnPage();
    expect(field().props.value).toBe('New leaf');
    expect(screen.getByLabelText('Delete')).toBeOnTheScreen();
  });

  it.each([
    { reader: 'me', shown: 'New leaf', toasts: 1 },
    { reader: 'somebody else', shown: '', toasts: 0 },
  ])('shows "$shown" to $reader when a note fails after its page was left', async (row) => {
    await open({ '/my-garden/note': down });
    type('New leaf');
    fireEvent.press(screen.getByLabelText('Submit'));
    fireEvent.press(screen.getByText('Leave and return'));
    // A change of account empties the slice. `addNote` then no longer finds its note and ends
    // before it shows a failure, hence no toast and an empty field.
    if (row.reader !== 'me') act(() => void dispatch(accountChanged()));
    await settle();
    expect(showToast).toHaveBeenCalledTimes(row.toasts);
    expect(field().props.value).toBe(row.shown);
  });

  it('still has what the server failed at when its writer has looked again in vain', async () => {
    await open({ '/my-garden/note': down });
    type('New leaf');
    await press('Submit');
    turnPage();
    // No component uses the list at this moment, so its cached data is dropped and the next mount
    // has to ask the server.
    dispatch(api.util.invalidateTags(['PlantNotes']));
    answerWith({ [notesPage(1)]: down });
    turnPage();
    await settle();
    // Without a list `PlantNotes` renders nothing, so the composer is missing as well.
    expect(screen.queryByPlaceholderText('Type anything...')).toBeNull();
    turnPage();
    answerWith({ [notesPage(1)]: { body: envelope([note]) } });
    fireEvent.press(screen.getByText('Leave and return'));
    await settle();
    expect(field().props.value).toBe('New leaf');
  });

  it('does not offer again what the server has, though its answer was lost', async () => {
    await open({});
    type('New leaf');
    // It has the text and the empty photo list of the unsent note, and a date later than the empty
    // `sentAfter`, which is what `isAmong` demands of an arrived note.
    const arrived = {
      ...note,
      _id: 'n2',
      body: 'New leaf',
      imagePaths: [],
      createdAt: '2025-03-05T14:07:09Z',
    };
    // Set only after the page has opened, so the new note first appears when the list is read
    // again after the lost answer.
    answerWith({ '/my-garden/note': 'no answer', [notesPage(1)]: { body: envelope([note, arrived]) } });
    await press('Submit');
    expect(screen.getByText('New leaf')).toBeOnTheScreen();
    expect(field().props.value).toBe('');
    // The unsent note has left the store by then, so `addNote` returns before the failure message.
    expect(showToast).not.toHaveBeenCalled();
  });
});

describe('editing', () => {
  // Positions count what is left after each removal: `[0, 0]` takes out `a` and then `b`. An added
  // photo comes last because `fillSlot` appends it.
  it.each([
    { removed: [0, 0], added: false, kept: ['c'] },
    { removed: [1], added: false, kept: ['a', 'c'] },
    {
      removed: [0],
      added: true,
      kept: ['b', 'c', expect.stringMatching(/^verdlet\/plant-note-images\/me\/\d+\//)],
    },
  ])('keeps $kept', async ({ removed, added, kept }) => {
    const sent = await open({ '/my-garden/note/n1': saved });
    await edit();
    // One after the other, since each removal shifts the positions of the rest.
    for (const position of removed) await press('Delete', position);
    if (added) await addPhoto('new', 'Photos');
    fireEvent.changeText(screen.getByPlaceholderText('Type your note here'), '');
    fireEvent.press(screen.getByText('Done'));
    // The notes page is the root, so there is nothing to go back to once the edit page has closed.
    await waitFor(() => expect(router.canGoBack()).toBe(false));
    expect(await sent()).toEqual([{ plantId: 'fern', imagePaths: kept }]);
    expect(loggedEvents()).toMatchObject([{ name: 'note_edited', params: { plant_id: 'fern' } }]);
  });

  // Both kinds of failure must keep the page, the typed text and the silence of the event log.
  it.each([down, refused])('stays open when the server takes nothing', async (answer) => {
    await open({ '/my-garden/note/n1': answer });
    await edit();
    const text = screen.getByPlaceholderText('Type your note here');
    fireEvent.changeText(text, 'Four new leaves');
    fireEvent.press(screen.getByText('Done'));
    await settle();
    expect(text.props.value).toBe('Four new leaves');
    expect(showToast).toHaveBeenCalledWith(somethingWentWrong);
    expect(loggedEvents()).toEqual([]);
  });
});

// `listed` is what the server gives when the list is read after the deletion, and `left` is how
// many notes should then be visible. In the first case the list still holds the note, and only
// `deletedNoteIds` hides it.
it.each([
  {
    answer: { body: envelope({}) },
    toast: 'Note Deleted',
    events: ['note_deleted'],
    // A list that was asked for before the deletion.
    listed: [note],
    left: 0,
  },
  {
    answer: { body: { ...envelope({}), success: false } },
    toast: /went wrong/,
    events: [],
    listed: [note],
    left: 1,
  },
  // The server has deleted it all the same.
  { answer: 'no answer' as const, toast: /went wrong/, events: [], listed: [], left: 0 },
])('says that a note is gone only when it is: $toast', async ({ answer, toast, events, listed, left }) => {
  await open({});
  // Replaces the answers after opening, so that the note is there to be deleted.
  answerWith({ '/my-garden/note/n1': answer, [notesPage(1)]: { body: envelope(listed) } });
  await deleteNote(0);
  expect(showToast).toHaveBeenCalledWith(
    expect.objectContaining({ message: typeof toast === 'string' ? toast : expect.stringMatching(toast) }),
  );
  expect(loggedEvents().map(({ name }) => name)).toEqual(events);
  expect(screen.queryAllByText('Three new leaves')).toHaveLength(left);
});

describe('with two notes', () => {
  // On the page the undated note stands above this one, although the server lists it second.
  // Position 0 is therefore `n1` and position 1 is `n2`.
  const older = { ...note, _id: 'n2', body: 'Two new leaves', createdAt: '2025-03-05T14:07:09Z' };
  const list = { [notesPage(1)]: { body: envelope([older, note]) } };

  it('deletes one while the other is still being deleted', async () => {
    await open(list);
    answerWith({ ...list, '/my-garden/note/n1': 'never ends', '/my-garden/note/n2': { body: envelope({}) } });
    await deleteNote(0);
    // The event of Android's back button, sent while the first deletion still waits for its
    // answer.
    act(() => DeviceEventEmitter.emit('hardwareBackPress'));
    await deleteNote(1);
    expect(screen.queryByText('Two new leaves')).toBeNull();
    // Its deletion was never confirmed, so it has to stay visible.
    expect(screen.getByText('Three new leaves')).toBeOnTheScreen();
  });

  it('takes no press on one that has just moved, but on the one above', async () => {
    await open(list);
    const layout = { width: 318, height: 400 };
    // The reported height moves `placeOf(1)` from 0 to 400, while `placeOf(0)` remains 0. Only the
    // lower note has changed its place, so only its press is ignored.
    fireEvent(screen.getByText('Three new leaves'), 'layout', { nativeEvent: { layout } });
    await press('Select an action', 1);
    expect(screen.queryByText('Delete')).toBeNull();
    await press('Select an action', 0);
    expect(screen.getByText('Delete')).toBeOnTheScreen();
  });
});
