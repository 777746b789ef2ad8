/*
 * Checks what survives between two starts of the application, through the real reducers,
 * migrations and transforms. Most tests put an entry into the key-value store, start a store over
 * it and look at the state; others change the state, flush the persistor and look at the entry or
 * start once more. The key-value store is what links one start to the next, so it is emptied
 * before each test. The last test alone uses the application's own store, because the writing in
 * the background is attached to that one.
 */
import { AppState } from 'react-native';
import { persistStore } from 'redux-persist';
import { incrementRunCount } from '@/analytics/slice';
import { addCapturedImage } from '@/features/identification/slice';
import { writeNote } from '@/features/my-garden/plant-notes/slice';
import { setCurrentGroup } from '@/features/my-garden/slice';
import { keyValueStore } from '@/platform/key-value-store';
import { store as appStore } from '.';
import { makeStore } from './make-store';

const ENTRY = 'persist:root';

type Slices = Record<string, object | null>;

/** Starts the application over a stored state, as the persistence library writes it. */
async function startWith(slices: Slices, version: number | null) {
  // Without a version the entry has no _persist field, and the library then runs every migration.
  const entry = Object.entries(version === null ? slices : { ...slices, _persist: { version } });
  // Encoded twice, as the library does it: each slice becomes a text, and the object of these
  // texts becomes the entry. For the same reason storedSlice parses twice.
  keyValueStore.set(ENTRY, JSON.stringify(Object.fromEntries(entry.map(([k, v]) => [k, JSON.stringify(v)]))));
  return start();
}

async function start() {
  const store = makeStore();
  const persistor = persistStore(store);
  // The persistor counts as bootstrapped once both persisted reducers, root and plant notes, have
  // loaded. The check also runs once by hand, in case that happened before the subscription.
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor };
}

/**
 * This store is never given to persistStore, so it shows the initial values with nothing loaded
 * over them.
 */
const builtIn = makeStore().getState().remoteConfig.values;
const storedSlice = (name: string) => JSON.parse(JSON.parse(keyValueStore.getString(ENTRY)!)[name]);

beforeEach(() => keyValueStore.clearAll());
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

it('starts from the initial state after installation', async () => {
  const { store } = await start();
  expect(store.getState().analytics).toMatchObject({ runCount: 0, customFirstOpen: true });
  expect(store.getState().remoteConfig.values.signInOptions).toEqual(['apple', 'google', 'mail']);
});

// Null goes through all seven steps. 9 lies above the current version 7, and there the library
// hands on the state without migrating it.
it.each([null, 1, 2, 3, 4, 5, 6, 7, 9])('keeps what version %s stored', async (version) => {
  const { store } = await startWith(
    {
      analytics: { runCount: 41, onboardingComplete: true, currentPathname: '/home', isAppInitialized: true },
      reminders: { reminders: [{ plantId: 'p1', reminders: [] }], isVacationModeEnabled: true },
      remoteConfig: { values: { apiType: 2 } },
      identification: { offlineIdentificationCount: 7, isQuickIdentify: true, identificationType: 'tree' },
      user: { userId: 'device', isUserAnonymous: false, platform: 'stripe' },
    },
    version,
  );
  const state = store.getState();
  // The path and the flag of initialisation were stored as '/home' and true, and still have to
  // come back as at a first start, while the count and the onboarding stay.
  expect(state.analytics).toMatchObject({
    runCount: 41,
    onboardingComplete: true,
    currentPathname: null,
    isAppInitialized: false,
  });
  expect(state.reminders.reminders).toHaveLength(1);
  // Only steps above the stored version run: from version 1 step 2 sets the field to false,
  // whereas from version 2 on the stored true is kept.
  expect(state.reminders.isVacationModeEnabled).toBe((version ?? 0) >= 2);
  // The entry holds a single value, which wins over the built-in one; the others have to be filled
  // in.
  expect(state.remoteConfig.values).toEqual({ ...builtIn, apiType: 2 });
  expect(state.identification).toMatchObject({
    offlineIdentificationCount: 7,
    isQuickIdentify: false,
    identificationType: 'plant',
    capturedImages: [],
  });
  expect(state.user.userId).toBe('device');
});

it('completes slices that an older version stored', async () => {
  // Version 7 is the latest, so no migration runs and the missing fields have to be filled in by
  // the loading itself.
  const { store } = await startWith(
    {
      analytics: { onboardingComplete: true },
      search: { selectedPlant: null },
      home: { trending: [] },
      identification: { offlineIdentificationCount: 7 },
      remoteConfig: {},
    },
    7,
  );
  const { analytics, search, home, identification, remoteConfig } = store.getState();
  expect(remoteConfig.values).toEqual(builtIn);
  expect(analytics).toMatchObject({
    onboardingComplete: true,
    udlFoundedOnDeepLink: { status: 'NOT_FOUND' },
  });
  expect(search.recentSearches).toEqual([]);
  expect([home.suggestions, home.trendingPlants]).toEqual([[], []]);
  expect(identification.identificationTutorial).toEqual({ single: false, multiple: false, mushroom: false });
  expect(identification.offlineIdentificationCount).toBe(7);
});

it('moves the review counts out of their old slice', async () => {
  // From version 6 only step 7 runs. It removes happyMoment and builds the review slice from it,
  // so the 4 stays and the fields that weren't stored get their initial values.
  const { store, persistor } = await startWith({ happyMoment: { userReviewProcessCount: 4 } }, 6);
  expect(store.getState().review).toEqual({
    userReviewProcessCount: 4,
    lastUserReviewShownAtCount: 0,
    addToGardenReviewCount: 0,
    hasEngagedCustomReview: false,
    shouldShowUserReviewSheet: false,
    shouldShowHelpReviewSheet: false,
  });
  // Writing is spread over timers; flushing does it now, so the entry can be read in the next
  // line.
  await persistor.flush();
  expect(Object.keys(JSON.parse(keyValueStore.getString(ENTRY)!))).not.toContain('happyMoment');
});

it('never brings back what covered the screen or held credentials', async () => {
  const { store } = await startWith(
    {
      analytics: { isFullscreenLoadingVisible: true },
      review: { shouldShowUserReviewSheet: true, hasEngagedCustomReview: true },
      webToApp: { isCustomInstallEventSent: true, unifiedDeepLinkData: { email: 'a@b.c', password: 'x' } },
    },
    7,
  );
  const { analytics, review, webToApp } = store.getState();
  expect(analytics.isFullscreenLoadingVisible).toBe(false);
  expect(review).toMatchObject({ shouldShowUserReviewSheet: false, hasEngagedCustomReview: true });
  expect(webToApp.isCustomInstallEventSent).toBe(true);
  // Compares all values at once, so the stored address and password must be gone. A field added to
  // the deep link data makes this list longer.
  expect(Object.values(webToApp.unifiedDeepLinkData)).toEqual([null, null, null, null, null]);
});

// The entries fail at different depths: some aren't whole JSON, some are valid JSON but no record
// of slices, and in the last one only the text of a single slice is broken.
it.each(['', '{"analytics":"{\\"runCount\\":4', 'null', '[1]', '{"user":"{broken"}'])(
  'starts afresh from the unreadable entry %j',
  async (entry) => {
    keyValueStore.set(ENTRY, entry);
    const { store, persistor } = await start();
    expect(store.getState().analytics.runCount).toBe(0);
    await persistor.flush();
    // Parsing would throw here if the unreadable entry still stood, so this also shows that the
    // next start finds a good one.
    expect(storedSlice('analytics').runCount).toBe(0);
  },
);

it('begins only those slices anew that hold no record', async () => {
  // Each null is stored as the text "null", which parses without an error and so has to be told
  // from a record afterwards.
  const { store } = await startWith(
    { analytics: { runCount: 41 }, user: null, review: null, remoteConfig: null, myGarden: null },
    7,
  );
  const { analytics, review, remoteConfig, myGarden } = store.getState();
  expect(analytics.runCount).toBe(41);
  expect(review.userReviewProcessCount).toBe(0);
  expect(remoteConfig.values).toEqual(builtIn);
  expect(myGarden.gardenGroups).toEqual([]);
});

it('replaces what is no list where a list belongs', async () => {
  // The missing thumbnail is no damage here: of a recent search only the id and the name are
  // looked at.
  const plant = { id: 1, name: 'Rose', botanicalName: 'Rosa', thumbnail: null };
  const { store } = await startWith(
    { search: { recentSearches: [plant] }, myGarden: { gardenGroups: null, allGardenPlants: 'damaged' } },
    7,
  );
  const { search, myGarden } = store.getState();
  expect(search.recentSearches).toEqual([plant]);
  expect(myGarden).toMatchObject({ gardenGroups: [], allGardenPlants: [] });
});

it('leaves damaged records out of stored lists, and keeps their neighbours', async () => {
  const thumbnail = { url: '/rose.webp' };
  const rose = { _id: 'garden-rose', name: 'Rose', strapiKey: '1', thumbnail };
  const preview = { id: 'garden-rose', thumbnail };
  const balcony = { id: 1, name: 'Balcony', count: 1, plants: [preview] };
  const watering = {
    reminderType: 'watering',
    repeatInterval: { interval: 3, intervalType: 'days' },
    repeatTime: { hours: 9, minutes: 30, period: 'AM' },
  };
  const { store } = await startWith(
    {
      myGarden: {
        allGardenPlants: [null, { ...rose, thumbnail: null }, rose, { _id: 'nameless' }],
        gardenGroups: ['damaged', { ...balcony, plants: [null, preview] }, { ...balcony, plants: null }],
      },
      reminders: {
        reminders: [null, { plantId: 'garden-rose', reminders: [{}, watering] }, { plantId: 'garden-fern' }],
      },
      home: { categories: [{ id: 3, title: 'Indoor' }, 4] },
    },
    7,
  );
  const { myGarden, reminders, home } = store.getState();
  // One plant of four fits; the others are null or lack a needed field. Of the three groups the
  // second stays, with the null taken out of its plants, and the third goes altogether, because
  // its plants are no list.
  expect(myGarden).toMatchObject({ allGardenPlants: [rose], gardenGroups: [balcony] });
  // The empty reminder goes alone and leaves its neighbour, but the fern's record has no list at
  // all and goes as a whole.
  expect(reminders.reminders).toEqual([{ plantId: 'garden-rose', reminders: [watering] }]);
  expect(home.categories).toEqual([{ id: 3, title: 'Indoor' }]);
});

it('writes changes without photos, the open group and credentials', async () => {
  const { store, persistor } = await start();
  store.dispatch(addCapturedImage({ originalPhotoURL: '/photo.jpg', rescaledPhotoURL: '/photo.jpg' }));
  store.dispatch(setCurrentGroup({ id: '1', name: 'Balcony', count: 2 }));
  await persistor.flush();
  expect(store.getState().identification.capturedImages[0]?.originalPhotoURL).toBe('file:///photo.jpg');
  expect(storedSlice('identification')).not.toHaveProperty('capturedImages');
  expect(storedSlice('myGarden')).not.toHaveProperty('currentGroup');
  // An exact comparison: the deep link data is not even stored as empty fields.
  expect(storedSlice('webToApp')).toEqual({ isCustomInstallEventSent: false });
  // The version is the highest key among the migrations, so each new step raises this number.
  expect(JSON.parse(JSON.parse(keyValueStore.getString(ENTRY)!)._persist).version).toBe(7);
});

it('gives a note whose answer had not come when the application ended back to its writer', async () => {
  const photo = { id: 'leaf', slot: 0, uri: 'file:///leaf.jpg', bucketRefPath: '', isUploading: true };
  const note = { plantId: 'fern', text: 'New leaf', attachments: [photo], isUnderWay: true };
  const { store, persistor } = await start();
  store.dispatch(writeNote(note));
  // The cast gets a note without attachments past the types. It is written like the other one, and
  // has to be dropped on loading.
  store.dispatch(writeNote({ plantId: 'rose', text: 'Without a list of photos' } as never));
  await persistor.flush();
  // A second store over the same key-value store plays the next start; the flush before it has
  // written the notes' own entry, too.
  const { plantNotes } = (await start()).store.getState();
  const returned = { ...note, attachments: [{ ...photo, isUploading: false }], isUnderWay: false };
  expect(plantNotes.unsentNotes).toEqual([returned]);
});

it('writes at once what changes in the background, where timers stand still', () => {
  const countBefore = appStore.getState().analytics.runCount;
  // With the clock standing still, the library's timers can't write, so what is found below comes
  // from the flush in the background.
  jest.useFakeTimers();
  AppState.currentState = 'background';
  appStore.dispatch(incrementRunCount());
  // Needs no waiting: the storage sets the text before its promise is returned, so the entry is
  // there when dispatch returns.
  expect(storedSlice('analytics').runCount).toBe(countBefore + 1);
  AppState.currentState = 'active';
  jest.useRealTimers();
});
