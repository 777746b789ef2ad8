/*
 * Runs the header against a simulated phone and server, on fake timers, from finding the place to
 * showing its weather. Each test prepares the phone or spies on the location module, opens the
 * header, then moves time by hand. That makes long waits, late positions and the change of day
 * testable at once. The refusal tests open the header in their own set-up, after the permission
 * has been withdrawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { setIsAppInitialized } from '@/analytics/slice';
import { dispatch } from '@/core/app-store';
import { delay } from '@/core/delay';
import { answerWith, envelope } from '@/core/testing/server';
import * as location from '@/platform/location';
import { phone, resetPhone, tellPhoneChange } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { HomeHeader } from './home-header';

/**
 * In kelvin: 293.15 − 273.15 gives the 20°C that the tests look for, and the limits become 15°C
 * and 24°C.
 */
const weather = {
  temperature: 293.15,
  minimumTemperature: 288.15,
  maximumTemperature: 297.15,
  main: 'Clear',
  description: '',
  icon: '01d',
  iconUrl: '',
};

let requests: ReturnType<typeof answerWith>;

// Runs before each test, nested ones included, so changes made to the phone do not reach the next
// test.
beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  requests = answerWith({ '/weather?latitude=38.72&longitude=-9.14': { body: envelope(weather) } });
});
// Takes the spies off the location module again; a lasting `mockRejectedValue` would otherwise
// break the tests that follow.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function open() {
  render(
    <Provider store={makeStore()}>
      <HomeHeader />
    </Provider>,
  );
  // Moves no time, but lets the promises started by mounting settle.
  await pass(0);
}
/**
 * The async variant also runs promise callbacks between timers, and `act` applies the state
 * updates they cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it('shows the city and its weather, which is over when somebody looks the next day', async () => {
  await open();
  await pass(100);
  expect(screen.getByText('Lisbon')).toBeOnTheScreen();
  expect(screen.getByText('20°C')).toBeOnTheScreen();
  expect(screen.getByText('(15°C · 24°C)')).toBeOnTheScreen();
  expect(requests).toHaveLength(1);

  // The new request stays open, so yesterday's weather has nothing to replace it.
  answerWith({ '/weather?latitude=38.72&longitude=-9.14': 'never ends' });
  dispatch(setIsAppInitialized(true));
  AppState.currentState = 'active';
  // A full day crosses midnight whatever the hour of the start. The old weather stays until the
  // phone reports a change, since only then does the badge move its morning.
  await pass(24 * 3600_000);
  expect(screen.getByText('20°C')).toBeOnTheScreen();
  act(tellPhoneChange);
  await pass(100);
  expect(screen.getByText('Lisbon')).toBeOnTheScreen();
  expect(screen.queryByText('20°C')).toBeNull();
});

// The last column is how long to wait before the failure shows: 10,000 ms is the limit in
// `useLocation`, while the other two fail at once. The `Once` mocks leave the second look to the
// phone's normal answers.
it.each([
  ['no address is found', () => jest.spyOn(location, 'reverseGeocode').mockResolvedValueOnce(null), 0],
  [
    'the position never comes',
    () => jest.spyOn(location, 'getPosition').mockReturnValueOnce(new Promise(() => {})),
    10_000,
  ],
  ['the permission is missing', () => Object.assign(phone.permissions.location, { granted: false }), 0],
])('when %s, says so, and looks again at a press', async (_case, prepare, wait) => {
  prepare();
  await open();
  await pass(wait);
  fireEvent.press(screen.getByText('Location Unavailable'));
  await pass(100);
  expect(screen.getByText('Lisbon')).toBeOnTheScreen();
});

it('still shows a place that took longer than anybody waits', async () => {
  const read = jest.spyOn(location, 'getPosition');
  // The place comes after 15,000 ms: the header gives up at 10,000, and 5,100 more bring the late
  // answer in.
  read.mockReturnValueOnce(delay(15_000).then(() => ({ coords: phone.position })));
  await open();
  await pass(10_000);
  expect(screen.getByText('Location Unavailable')).toBeOnTheScreen();
  await pass(5100);
  expect(screen.getByText('Lisbon')).toBeOnTheScreen();
});

// The argument is `mayOfferService`: false for the reading on mount, true for the one after a
// press.
it('offers to turn the location service on at a press, and not by itself', async () => {
  const read = jest.spyOn(location, 'getPosition').mockRejectedValue(new Error('The service is off'));
  await open();
  expect(read).toHaveBeenLastCalledWith(false);
  fireEvent.press(screen.getByText('Location Unavailable'));
  await pass(100);
  expect(read).toHaveBeenLastCalledWith(true);
});

// The weather needs only the coordinates, so it appears without a name for the place.
it('names no place that has neither city nor region', async () => {
  phone.address = { city: '', region: '', country: 'Portugal' };
  await open();
  await pass(100);
  expect(screen.getByText('Location Unavailable')).toBeOnTheScreen();
  expect(screen.getByText('20°C')).toBeOnTheScreen();
});

describe('whoever refused for good', () => {
  const refused = { granted: false, canAskAgain: false };

  beforeEach(async () => {
    phone.permissions.location = { ...refused, isDecided: true };
    await open();
  });

  it('is led to the system settings', async () => {
    // A renewed request is refused too, which leaves only the alert.
    phone.answerToRequests = refused;
    fireEvent.press(screen.getByText('Location Unavailable'));
    await pass(100);
    expect(phone.alerts).toHaveLength(1);
    expect(phone.alerts[0]?.buttons.map(({ text }) => text)).toEqual(['Open Settings', 'Cancel']);
  });

  it('is asked anew after a change of mind there', async () => {
    fireEvent.press(screen.getByText('Location Unavailable'));
    await pass(100);
    expect(phone.alerts).toEqual([]);
    expect(screen.getByText('Lisbon')).toBeOnTheScreen();
  });
});
