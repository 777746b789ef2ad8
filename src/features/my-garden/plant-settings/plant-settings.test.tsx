import { Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SheetHost } from '@/components/sheet/sheet-host';
import { answerWith, envelope } from '@/core/testing/server';
import { registerToast } from '@/core/toast';
import { setPlantDetail } from '@/features/catalogue/plant/slice';
import { toPlantDetailContent } from '@/features/catalogue/plant/to-plant-detail-content';
import { plantRecord } from '@/features/catalogue/testing/plant-record';
import { WaterCalculatorModalProvider } from '@/features/tools/water-calculator/modal-provider';
import { setWaterCalculatorPlant } from '@/features/tools/water-calculator/slice';
import { WaterCalculator } from '@/features/tools/water-calculator/water-calculator';
import * as location from '@/platform/location';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { removeGroup } from '../group-detail/group-removal';
import { setAllGardenPlants, setGardenGroups } from '../slice';
import { gardenPlant } from '../testing/garden-plant';
import { PlantSettings } from './plant-settings';

/**
 * The two garden plants differ in catalogue key and in group: fern is 42 in group 7, rose is 43
 * with no group given here. Requests name them by 'fernando' and 'rosa', not by these keys.
 */
const fern = gardenPlant('fernando', { strapiKey: '42', groupId: '7' });
const rose = gardenPlant('rosa', { strapiKey: '43' });
/**
 * Builds the loaded catalogue record of plant `id`, linked to the given garden plant. Number and
 * link are separate arguments, so a test can pair 43 with a garden plant that is not in the user's
 * list.
 */
const recordOf = (id: number, { _id, name, groupId }: typeof fern) =>
  toPlantDetailContent({ ...plantRecord, id, gardenPlant: { plantId: _id, plantName: name, groupId } });

/**
 * Both answers arrive as ordinary bodies; `success` alone tells a change that was made from one
 * that was turned down.
 */
const done = { body: { success: true, time: '' } };
const refused = { body: { success: false, time: '' } };
/**
 * Empty lists for requests that load the garden. The plants a test works with are dispatched to
 * the store instead.
 */
const garden = { '/my-garden/plant': { body: envelope([]) }, '/my-garden/group': { body: envelope([]) } };

/**
 * Replaced before each test and read when the layout renders, so a test can dispatch to it before
 * open().
 */
let store: ReturnType<typeof makeStore>;
const showToast = jest.fn();

async function open(address = '/plant-settings?id=42') {
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <SheetHost>
            <WaterCalculatorModalProvider Calculator={WaterCalculator}>
              <Stack />
            </WaterCalculatorModalProvider>
          </SheetHost>
        </Provider>
      ),
      '(tabs)/home': () => <Text>Home</Text>,
      'plant-settings': PlantSettings,
    },
    { initialUrl: address },
  );
  // Lets promises that are already settled run their follow-ups inside act, before the test looks
  // at the screen.
  await act(async () => {});
}

// One toast mock serves the whole suite, so its calls are cleared here; otherwise a count such as
// toHaveBeenCalledTimes(1) would include those of earlier tests.
beforeEach(() => {
  resetPhone();
  showToast.mockClear();
  registerToast({ show: showToast, hide: jest.fn() });
  store = makeStore();
  store.dispatch(setAllGardenPlants([fern, rose]));
});
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

/**
 * Presses the button, then the last button of the latest alert, which is OK after Cancel. That
 * handler starts the deletion without returning its promise, so callers still have to wait for the
 * outcome.
 */
async function remove() {
  fireEvent.press(screen.getByText('Remove this Plant'));
  await act(async () => phone.alerts.at(-1)?.buttons.at(-1)?.onPress?.());
}

// On the way to the group and back, yet another plant was opened.
const another = recordOf(44, gardenPlant('aloe'));
// A cache on the way has kept what somebody else was answered.
const strangers = recordOf(43, gardenPlant('rosalind'));

// Row one: the address says 42, so fernando goes although record 43 was loaded. Row two: with no
// id the screen takes 43 from the record and keeps it when 44 is loaded. Row three: the new record
// is still 43 but links to rosalind, and the user's own list has to win with rosa.
it.each([
  { what: 'whose header opened them', address: '/plant-settings?id=42', next: another, deleted: 'fernando' },
  { what: 'looked at last, when none is named', address: '/plant-settings', next: another, deleted: 'rosa' },
  { what: 'of the user’s own garden', address: '/plant-settings', next: strangers, deleted: 'rosa' },
])('keep to the plant $what', async ({ address, next, deleted }) => {
  const requests = answerWith({ ...garden, [`/my-garden/plant/${deleted}`]: done });
  store.dispatch(setPlantDetail(recordOf(43, rose)));
  await open(address);
  // Comes after open() on purpose: the screen has chosen its plant by now, and the newly loaded
  // record must not change that choice.
  act(() => void store.dispatch(setPlantDetail(next)));
  await remove();
  expect(await screen.findByText('Home')).toBeOnTheScreen();
  // Loading requests are left out, so the comparison fails if a second plant is changed or the
  // wrong one is.
  const changes = requests.filter(({ method }) => method !== 'GET').map(({ path }) => path);
  expect(changes).toEqual([`/my-garden/plant/${deleted}`]);
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ message: 'Plant Removed' }));
  expect(recorded.map(({ name }) => name)).toContain('btn_plant_remove');
});

it('show the default group once the plant’s own is removed, and that one again after Undo', async () => {
  const group = { status: 1, count: 1, plants: [], updatedAt: null };
  const [myGarden, balcony] = [
    { ...group, id: 0, name: 'My Garden' },
    { ...group, id: '7', name: 'Balcony' },
  ];
  // The answered group list holds My Garden alone and no plants are answered, so fern goes on
  // naming group 7 after Balcony is gone. The screen has to cope with a group id that no longer
  // leads anywhere.
  answerWith({ '/my-garden/group/7': done, '/my-garden/group': { body: envelope([myGarden]) } });
  store.dispatch(setGardenGroups([myGarden, balcony]));
  await open();
  act(() => removeGroup('7', 'Balcony'));
  expect(screen.getByText('My Garden')).toBeOnTheScreen();
  // onSubmit is the toast's Undo; onHide, further down, is the toast going away unused, which lets
  // the removal go through.
  act(() => showToast.mock.lastCall[0].onSubmit());
  expect(screen.getByText('Balcony')).toBeOnTheScreen();

  act(() => removeGroup('7', 'Balcony'));
  // The list of plants has yet to come anew.
  await act(() => showToast.mock.lastCall[0].onHide());
  // The router's test library runs on false timers, so time has to be moved on by hand for the
  // answers to reach the store.
  await act(() => jest.advanceTimersByTimeAsync(50));
  expect(screen.getByText('My Garden')).toBeOnTheScreen();
});

it('stays open when the server keeps the plant', async () => {
  answerWith({ ...garden, '/my-garden/plant/fernando': refused });
  await open();
  await remove();
  // Exactly one toast: the failure must not be followed by the message of success.
  await waitFor(() => expect(showToast).toHaveBeenCalledTimes(1));
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ variant: 'error' }));
  expect(screen.getByText('Remove this Plant')).toBeOnTheScreen();
});

it('calculates the water of its own plant, whichever was looked at last', async () => {
  answerWith(garden);
  // Both places that remember a plant are set to aloe, number 44. Pressing Water Amount has to
  // overwrite the calculator's plant with number 42, whose names come from the garden list because
  // the loaded record is another plant's.
  store.dispatch(setWaterCalculatorPlant(another));
  store.dispatch(setPlantDetail(another));
  await open();
  fireEvent.press(screen.getByText('Water Amount'));
  expect(await screen.findByText('fernando botanica')).toBeOnTheScreen();
});

it('offers nothing that needs the garden for a plant outside it', async () => {
  answerWith(garden);
  // Number 99 is neither in the garden list nor the loaded record, so the screen has no garden
  // plant to work with. The water calculator remains, as it needs none.
  await open('/plant-settings?id=99');
  expect(screen.getByText('Water Amount')).toBeOnTheScreen();
  for (const text of ['Optimal Care', 'Plant Location', 'Retire Plant', 'Remove this Plant']) {
    expect(screen.queryByText(text)).toBeNull();
  }
});

// The first row has a city and a group, and both are sent. The second has neither: the place
// shrinks to the region, and the missing group goes out as '0'.
it.each([
  { city: 'Lisbon', place: 'Lisboa, Lisbon', groupId: '7', sent: '7' },
  { city: null, place: 'Lisboa', groupId: null, sent: '0' },
])('notes down where the plant of group $groupId stands, once: $place', async (row) => {
  const { city, place, groupId } = row;
  const requests = answerWith({ ...garden, '/my-garden/plant/fernando': done });
  phone.address.city = city;
  // Identified on the device, and since then renamed and moved.
  store.dispatch(setPlantDetail(recordOf(42, { ...fern, name: 'fern', groupId: groupId && '3' })));
  // The same plant once more, as two devices may have saved it.
  const twin = gardenPlant('fiona', { strapiKey: '42', groupId: '9' });
  // The twin shares key 42 and stands first, so a search by key alone would find fiona. The plant
  // id in the loaded record must lead to fernando, whose name and group are then taken from the
  // list, not from the record.
  store.dispatch(setAllGardenPlants([twin, { ...fern, groupId }]));
  await open();
  fireEvent.press(screen.getByText('Choose the place to adapt'));
  expect(await screen.findByText(place)).toBeOnTheScreen();
  // Loading the record anew changes what the screen is given; the place must not be sent a second
  // time because of it.
  act(() => void store.dispatch(setPlantDetail(recordOf(42, fern))));
  const sent = requests.filter(({ method }) => method === 'PUT');
  expect(sent).toHaveLength(1);
  // The list holds the key as the string '42', while the request carries the number.
  expect(JSON.parse((await sent[0]?.body) ?? '')).toEqual({
    strapiKey: 42,
    name: 'fernando',
    groupId: row.sent,
    location: place,
  });
});

it('does not note down a place without an address', async () => {
  const requests = answerWith({ ...garden, '/my-garden/plant/fernando': done });
  phone.address = { city: null, region: null, country: null };
  await open();
  fireEvent.press(screen.getByText('Plant Location'));
  // Gives the search for a place time to finish, so that finding no PUT afterwards means
  // something.
  await act(() => jest.advanceTimersByTimeAsync(50));
  expect(screen.getByText('Choose the place to adapt')).toBeOnTheScreen();
  expect(requests.filter(({ method }) => method === 'PUT')).toEqual([]);
});

it('notes the same place down again when the server has not taken it', async () => {
  const requests = answerWith({ ...garden, '/my-garden/plant/fernando': refused });
  await open();
  fireEvent.press(screen.getByText('Choose the place to adapt'));
  // The place is shown although the server refused it, and pressing it again yields the same text.
  // A check for an unchanged place must therefore not hold back the second request.
  fireEvent.press(await screen.findByText('Lisboa, Lisbon'));
  await waitFor(() => expect(requests.filter(({ method }) => method === 'PUT')).toHaveLength(2));
});

it('finds the place once Android has offered to turn the location service on', async () => {
  // Replaces one call: the position is given only if the caller allows the service to be offered,
  // and otherwise the call throws as it would with the service off.
  jest.spyOn(location, 'getPosition').mockImplementationOnce(async (mayOfferService) => {
    if (!mayOfferService) throw new Error('The service is off');
    return { coords: phone.position };
  });
  answerWith({ ...garden, '/my-garden/plant/fernando': done });
  await open();
  fireEvent.press(screen.getByText('Plant Location'));
  expect(await screen.findByText('Lisboa, Lisbon')).toBeOnTheScreen();
});

it('leads to the settings of the phone when the location is refused for good', async () => {
  // Both the stored permission and the reply to a new request say no and forbid asking again,
  // which leaves the phone's settings as the way on.
  phone.permissions.location = { granted: false, canAskAgain: false, isDecided: true };
  phone.answerToRequests = { granted: false, canAskAgain: false };
  const requests = answerWith(garden);
  await open();
  fireEvent.press(screen.getByText('Plant Location'));
  expect(await screen.findByText('Allow Location')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Go to Settings'));
  expect(phone.openedSettings).toBe(1);
  expect(requests.filter(({ method }) => method === 'PUT')).toEqual([]);
});
