/*
 * Runs the plant page in a test router against a false server and a false phone, and checks what
 * is shown, sent and stored. Each test sets the server's answers before it calls open(), because
 * the page asks for its data as soon as it is drawn. The layout reads the store variable, which
 * beforeEach fills anew, so what a test wants in the store must also be dispatched after that.
 * Some tests move the false timers by hand to get past the page's delays.
 */
import { Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { api } from '@/core/api';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { setIdentificationSource, setSdkPlantDetail } from '@/features/identification/slice';
import { prefetchGardenPlants } from '@/features/my-garden/prefetch';
import type { GardenPlant } from '@/features/my-garden/schemas';
import { setAllGardenPlants, setCurrentGroup } from '@/features/my-garden/slice';
import type { ReminderWithPeriod } from '@/features/reminders/schemas';
import { setReminders } from '@/features/reminders/slice';
import { WaterCalculatorModalProvider } from '@/features/tools/water-calculator/modal-provider';
import { WaterCalculator } from '@/features/tools/water-calculator/water-calculator';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { PlantDetailPage } from '../constants';
import { plantRecord } from '../testing/plant-record';
import { PlantDetail } from './plant-detail';
import { setPlantDetail, setSelectedPage } from './slice';
import { toPlantDetailContent } from './to-plant-detail-content';

/**
 * Two ids are in play: strapiKey is the catalogue's, the same 42 as in the address, and _id is the
 * garden's, under which the reminders and their summary are found.
 */
const gardenPlant = { _id: 'garden-42', strapiKey: '42', name: 'Fernando', groupId: null } as GardenPlant;
/**
 * The same plant as the garden's list tells of it after a save, with the fields that gardenPlant
 * leaves out.
 */
const storedPlant = {
  ...gardenPlant,
  cmsName: 'Fern',
  botanicalName: 'Polypodium',
  thumbnail: { ...plantRecord.thumbnail, formats: {} },
  userId: 'user',
  status: 1,
  createdAt: '',
  updatedAt: '',
};
/**
 * The watering count makes the care guide show "Watered", which the tests wait for as the sign
 * that this plant's summary has arrived.
 */
const summary = { counts: { watering: 2 }, daysWithYou: 5 };
/**
 * Has no lastCompletedAt, so its circle starts out unticked, under the label "Water: Complete".
 */
const watering: ReminderWithPeriod = {
  _id: 'reminder-1',
  userId: 'user',
  plantId: 'garden-42',
  reminderType: 'watering',
  repeatInterval: { interval: 3, intervalType: 'days' },
  repeatTime: { hours: 8, minutes: 0, period: 'AM' },
  autoRemindersEnabled: false,
  status: 1,
};
const summaryPath = '/my-garden/reminder/garden-42/summary';
/**
 * Tests spread these and put their own answer after them, where the later key wins.
 */
const answers = {
  '/plants/42': { body: envelope(plantRecord) },
  [summaryPath]: { body: envelope(summary) },
};

let store: ReturnType<typeof makeStore>;
const showToast = jest.fn();

/**
 * Opens the page as a link would, with the providers in the layout around it. The home route is
 * there for the test without a connection, which ends on it.
 */
function open(address = '/plant-detail?id=42') {
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <WaterCalculatorModalProvider Calculator={WaterCalculator}>
            <Stack />
          </WaterCalculatorModalProvider>
        </Provider>
      ),
      '(tabs)/home': () => <Text>Home</Text>,
      'plant-detail': PlantDetail,
    },
    { initialUrl: address },
  );
}

// A new store also brings an empty query cache, so no test is served with the answers of an
// earlier one.
beforeEach(() => {
  resetPhone();
  showToast.mockClear();
  registerToast({ show: showToast, hide: jest.fn() });
  store = makeStore();
});
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it('shows a plant outside the garden by its info, whatever page another plant is on', async () => {
  answerWith(answers);
  // Left behind by another plant. This one isn't in the garden, so the info page must be drawn all
  // the same and the care guide's "Optimal Care" must not.
  store.dispatch(setSelectedPage(PlantDetailPage.CARE_GUIDE));
  open();
  expect(await screen.findByText('Safe to People')).toBeOnTheScreen();
  expect(screen.getByText('Save to My Garden')).toBeOnTheScreen();
  expect(screen.queryByText('Optimal Care')).toBeNull();
});

it('ties a plant identified on the device to its copy in the garden', async () => {
  const requests = answerWith(answers);
  // With this source the content comes from the slice, so the page has no need of /plants/42.
  store.dispatch(setIdentificationSource('on_device'));
  store.dispatch(setSdkPlantDetail(toPlantDetailContent(plantRecord)));
  // What an earlier look at this plant left behind, when it wasn't in the garden yet.
  store.dispatch(setPlantDetail(toPlantDetailContent(plantRecord)));
  open();
  await screen.findByText('Save to My Garden');

  // The garden's list comes in only after the page has been drawn for a plant outside it, so the
  // page has to notice the copy by itself and offer the care guide.
  act(() => void store.dispatch(setAllGardenPlants([gardenPlant])));
  fireEvent.press(screen.getByText('Care Guide'));
  expect(await screen.findByText('Watered')).toBeOnTheScreen();
  // "Watered" has shown by now that the summary was fetched for garden-42, so the requests of
  // interest are already on record.
  expect(requests.map(({ path }) => path)).not.toContain('/plants/42');
  expect(store.getState().plantDetail.plantDetail?.gardenPlant).toMatchObject({ plantId: 'garden-42' });
});

it('keeps to the copy in the garden when a cache on the way has kept somebody else’s record', async () => {
  // The record claims garden-7, while the store's garden has garden-42 for the same plant; the
  // store has to win.
  const stranger = { plantId: 'garden-7', plantName: 'Frida', groupId: '0' };
  const record = { body: envelope({ ...plantRecord, gardenPlant: stranger }) };
  const requests = answerWith({ ...answers, '/plants/42': record });
  store.dispatch(setAllGardenPlants([gardenPlant]));
  open();
  fireEvent.press(await screen.findByText('Care Guide'));
  expect(await screen.findByText('Watered')).toBeOnTheScreen();
  // Checked once "Watered" is there: had the page believed the record, the request for garden-7
  // would have gone out before this.
  expect(requests.map(({ path }) => path)).not.toContain('/my-garden/reminder/garden-7/summary');
  expect(store.getState().plantDetail.plantDetail?.gardenPlant).toMatchObject({ plantId: 'garden-42' });
});

it('saves straight into the group that the user came from', async () => {
  // Held in a variable because its list grows during the test: the garden is empty at first and
  // has the plant when it is asked for after the save.
  const garden = { body: envelope<unknown[]>([]) };
  const requests = answerWith({ ...answers, '/my-garden/plant': garden });
  prefetchGardenPlants();
  store.dispatch(setCurrentGroup({ id: '7', name: 'Kitchen', count: 2 }));
  open();
  const save = await screen.findByText('Save to My Garden');
  // Pushed before the press, so that the list fetched after the save can't come back without the
  // plant.
  garden.body.data.push(storedPlant);
  fireEvent.press(save);
  await waitFor(() => expect(showToast).toHaveBeenCalledWith({ message: 'Plant Added to "Kitchen"' }));
  const body = await requests.find(({ method }) => method === 'POST')?.body;
  // The id, text in the address, goes out as the number 42, and groupId is that of the group
  // stored above.
  expect(JSON.parse(body ?? '')).toEqual({ strapiKey: 42, name: 'Fern', groupId: '7' });
  // The group serves for one save; left in place, it would also claim the next plant.
  expect(store.getState().myGarden.currentGroup).toBeNull();
  // From now on it is a plant of the garden.
  expect(await screen.findByText('Care Guide')).toBeOnTheScreen();
  expect(screen.queryByText('Save to My Garden')).toBeNull();
});

it('saves a plant once while the garden’s list is on its way, but does not wait for it for ever', async () => {
  // The errors expected here would clutter the output; mockRestore gives the console back at the
  // end.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // Used up in order: the prefetch gets an empty garden and the save a bare success. After these
  // two the list is empty, and a further request gets no end.
  const gardenAnswers = [{ body: envelope([]) }, { body: { success: true, time: '' } }];
  const requests = answerWith({
    // A getter, so that each read takes the next answer; a plain property would be worked out
    // once, when the object is made.
    get '/my-garden/plant'() {
      return gardenAnswers.shift() ?? 'never ends';
    },
    ...answers,
  });
  await prefetchGardenPlants();
  store.dispatch(setCurrentGroup({ id: '7', name: 'Kitchen', count: 2 }));
  open();
  fireEvent.press(await screen.findByText('Save to My Garden'));
  // The toast tells that the save went through, yet the button stays busy, as the garden's list
  // hasn't brought the plant.
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  expect(screen.getByLabelText('Save to My Garden')).toBeBusy();
  // 200 seconds on the false clock, enough for the page to give up waiting and free its button.
  await act(() => jest.advanceTimersByTimeAsync(200_000));
  expect(screen.getByLabelText('Save to My Garden')).not.toBeBusy();
  fireEvent.press(screen.getByLabelText('Save to My Garden'));
  await waitFor(() => expect(screen.getByLabelText('Save to My Garden')).toBeBusy());
  // The second press made the button busy again, but it must not send the plant a second time.
  expect(requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
  logged.mockRestore();
});

it('completes a reminder once, however often its circle is pressed', async () => {
  // The server's reply has no AM or PM in its repeat time, so that field is taken out here and
  // written anew below.
  const { repeatTime: _, ...reminder } = watering;
  const updated = {
    ...reminder,
    repeatTime: { hours: 8, minutes: 0 },
    lastCompletedAt: '2025-03-05T14:07:09Z',
  };
  const requests = answerWith({
    ...answers,
    '/my-garden/reminder/complete': { body: { success: true, time: '' } },
    '/my-garden/reminder/reminder-1': { body: envelope(updated) },
  });
  store.dispatch(setAllGardenPlants([gardenPlant]));
  store.dispatch(setReminders([{ plantId: 'garden-42', reminders: [watering] }]));
  open();
  fireEvent.press(await screen.findByText('Care Guide'));

  fireEvent.press(screen.getByLabelText('Water: Complete'));
  // The first press may have changed the label already, so this one looks for whatever begins with
  // "Water: ".
  fireEvent.press(screen.getByLabelText(/^Water: /));
  // A function, because the store replaces its state: a reminder read once would never show the
  // completion.
  const stored = () => store.getState().reminders.reminders[0]?.reminders[0];
  await waitFor(() => expect(stored()?.lastCompletedAt).toBeDefined());
  // Counted only when the completion has reached the store, by which time a second press would
  // have sent its request too.
  expect(requests.filter(({ path }) => path.endsWith('/complete'))).toHaveLength(1);
});

it('takes no press on the tasks when the first care of its kind has just moved them', async () => {
  // With no care counted there is no "Watered" yet; the later answers bring the first count, and
  // with it the shift of the tasks.
  answerWith({ ...answers, [summaryPath]: { body: envelope({ counts: {}, daysWithYou: 5 }) } });
  store.dispatch(setAllGardenPlants([gardenPlant]));
  store.dispatch(setReminders([{ plantId: 'garden-42', reminders: [watering] }]));
  open();
  fireEvent.press(await screen.findByText('Care Guide'));
  // Lets the page settle, so that what is tested below is the shift and not the first drawing.
  await act(() => jest.advanceTimersByTimeAsync(1000));

  answerWith(answers);
  // Marks the summary as stale, which makes the open page ask again and get a watering count of 2.
  act(() => void store.dispatch(api.util.invalidateTags(['ReminderSummary'])));
  await screen.findByText('Watered');
  fireEvent.press(screen.getByText('Fertilizer'));
  const chosen = () => store.getState().reminders.currentReminderData.reminderType;
  // The press came right after the shift and must choose nothing; the same press 400 ms later must
  // count.
  expect(chosen()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(400));
  fireEvent.press(screen.getByText('Fertilizer'));
  expect(chosen()).toBe('fertilizing');
});

it('takes the tick back when the server refuses the completion', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  answerWith({ ...answers, '/my-garden/reminder/complete': { status: 500 } });
  store.dispatch(setAllGardenPlants([gardenPlant]));
  store.dispatch(setReminders([{ plantId: 'garden-42', reminders: [watering] }]));
  open();
  fireEvent.press(await screen.findByText('Care Guide'));
  fireEvent.press(screen.getByLabelText('Water: Complete'));
  // The toast marks the moment when the refusal has been dealt with; the label must then be that
  // of an uncompleted reminder again.
  await waitFor(() => expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ variant: 'error' })));
  expect(screen.getByLabelText('Water: Complete')).toBeOnTheScreen();
  logged.mockRestore();
});

// An empty referrer is neither a search nor the tutorial and is reported as an identification.
it.each([
  { referrer: 'search', events: ['lnd_plant_detail_search'] },
  { referrer: 'tutorial', events: ['lnd_tutorial_result_shown', 'lnd_tutorial_completed'] },
  { referrer: '', events: ['lnd_plant_detail_identification'] },
])('reports an arrival from "$referrer"', async ({ referrer, events }) => {
  answerWith({ '/plants/42': 'no answer' }); // the info page has events of its own
  const logged = jest.spyOn(console, 'error').mockImplementation();
  open(`/plant-detail?id=42&referrer=${referrer}`);
  // Read without waiting, so the events must be out once the page is first drawn. toEqual also
  // checks their order, which matters for the tutorial's two.
  const landings = recorded.filter(({ name }) => name.startsWith('lnd_'));
  expect(landings.map(({ name }) => name)).toEqual(events);
  // Lets the failed request end inside act while console.error is still silenced.
  await act(async () => {});
  logged.mockRestore();
});

it('does not open without a connection', async () => {
  // Cut before the page opens. The server would answer, so it is the missing connection alone that
  // has to lead to the home screen.
  phone.connection = { ...phone.connection, isConnected: false };
  answerWith(answers);
  open();
  expect(await screen.findByText('Home')).toBeOnTheScreen();
});
