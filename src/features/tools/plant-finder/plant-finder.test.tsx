/*
 * Drives the three plant finder pages through the router and a real store, with prepared server
 * answers. Each test begins with open, which fills the store and app variables that the other
 * helpers and checks rely on. Then choose presses controls by their label and wait moves the false
 * clock on. The function that open returns lists the finder searches sent so far.
 */
import { router, Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { GestureDetector, type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { PlantFinder } from './plant-finder';
import { PlantFinderLoading } from './plant-finder-loading';
import { PlantFinderResult } from './plant-finder-result';
import type { Tag } from './schemas';
import { setTags } from './slice';

/**
 * The key is the title in lower case: pressing Sun puts sun into the store and into the request.
 */
const trait = (key: string, multiSelect: boolean, ...values: string[]): Tag => ({
  id: key,
  key,
  title: key,
  multiSelect,
  tagValues: values.map((value) => ({ id: value, key: value.toLowerCase(), title: value })),
});
/**
 * Ids come from the position, so Daisy is 0 and Cress is 1.
 */
const plants = (...names: string[]) => ({ body: envelope(names.map((name, id) => ({ id, name }))) });
const credits = [{ creditType: 'PLANT_FINDER', balance: 9, lastBalanceRefillDate: '' }];

let store: ReturnType<typeof makeStore>;
let app: ReturnType<typeof renderRouter>;

/** In small steps, since what a timer changed is drawn, and sets the next timer, only at the end of each. */
async function wait(milliseconds: number) {
  // Time moves in whole steps: wait(250) takes three of them and passes 300 ms.
  for (let passed = 0; passed < milliseconds; passed += 100) {
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
}
/**
 * No time passes between the presses, so pressing Done twice here falls within the page's 200 ms
 * debounce.
 */
const choose = (...labels: string[]) => {
  for (const label of labels) fireEvent.press(screen.getByLabelText(label));
};

function open(answers: Parameters<typeof answerWith>[0] = {}) {
  // The credit answer comes first, so a test can replace it with its own.
  const requests = answerWith({ '/user/credit': { body: envelope({ credits }) }, ...answers });
  store = makeStore();
  // The tags go straight into the store, so no test depends on fetching them. Light takes one
  // value, size takes several.
  store.dispatch(setTags([trait('light', false, 'Sun', 'Shade'), trait('size', true, 'Small', 'Large')]));
  app = renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      home: () => <Text>Home</Text>,
      'plant-finder': PlantFinder,
      'plant-finder-loading': PlantFinderLoading,
      'plant-finder-result': PlantFinderResult,
    },
    { initialUrl: '/home' },
  );
  // Pushed on top of home, so that every page has one to go back to.
  act(() => router.push('/plant-finder'));
  // Requests to other addresses do not contain the separator and drop out through the empty list.
  // /finder?locale=en&size=small is reported as size=small.
  return () => requests.flatMap(({ path }) => path.split('/finder?locale=en&')[1] ?? []);
}

beforeEach(resetPhone);
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

it('takes a second press on a choice back', () => {
  open();
  // Shade replaces Sun because light takes a single value. Small is added, joined by Large, then
  // taken out by its second press.
  choose('Sun', 'Shade', 'Small', 'Large', 'Small');
  expect(store.getState().plantFinder.selectedFilters).toEqual({ light: 'shade', size: ['large'] });
  choose('Shade', 'Large');
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
});

it('searches once, and again for every filter taken away', async () => {
  // Parameters follow the order in which the filters were chosen, so these addresses have size
  // before light.
  const asked = open({
    '/finder?locale=en&size=small': plants('Daisy', 'Cress'),
    '/finder?locale=en&size=small&light=sun': plants('Daisy'),
  });
  choose('Small');
  // The first round searches with Small alone and goes back; the second adds Sun to what is still
  // selected.
  for (const count of [1, 2]) {
    if (count === 2) choose('Sun');
    choose('Done', 'Done');
    // Covers the debounce, the 1500 ms that the loading page stays at least, and the answer.
    await wait(3000);
    expect(app.getPathname()).toBe('/plant-finder-result');
    expect(asked()).toHaveLength(count);
    if (count === 1) act(() => router.back());
  }
  expect(screen.getByText('Matched Plant (1)')).toBeOnTheScreen();

  // The smaller search was made a moment ago, but its plants are no longer in the store.
  choose('Delete: Sun');
  await wait(500);
  expect(asked()).toEqual(['size=small', 'size=small&light=sun', 'size=small']);
  expect(screen.getByText('Cress')).toBeOnTheScreen();

  choose('Delete: Small');
  await wait(100);
  expect(app.getPathname()).toBe('/plant-finder');
});

it('asks once more after a failure', async () => {
  // The failed search still leads to the result page, which then says that nothing matches.
  const asked = open({ '/finder?locale=en&light=sun': { status: 500 } });
  choose('Sun', 'Done');
  await wait(3000);
  expect(asked()).toHaveLength(2);
  expect(screen.getByText('No Matching Plants')).toBeOnTheScreen();
});

// The loading page waits 1500 ms before it asks. At 1000 ms nothing has been sent; at 1900 ms the
// request is out, and its answer is held back for another 2000 ms.
it.each([
  { when: 'before the request', after: 1000, requests: 0 },
  { when: 'during the request', after: 1900, requests: 1 },
])('stops the search of who leaves $when', async ({ after, requests }) => {
  const asked = open();
  const { fetch } = globalThis;
  // Wrapped after open, so that it delays the prepared answers. Only finder requests are slowed,
  // and the credit check keeps its speed.
  globalThis.fetch = async (input, init) => {
    const answer = await fetch(input, init);
    if (String((input as Request).url).includes('/finder'))
      await new Promise((resolve) => setTimeout(resolve, 2000));
    return answer;
  };
  choose('Sun', 'Done');
  await wait(after);
  act(() => router.back());
  // Long enough for the delayed answer to arrive and for a wrong move to the result page to show.
  await wait(5000);
  expect(asked()).toHaveLength(requests);
  expect(app.getPathname()).toBe('/plant-finder');
});

// Both swipes travel 200, twice the threshold, so only the way they end decides whether the page
// is left.
it.each([
  { swipe: 'to the right', end: State.END, page: '/plant-finder' },
  { swipe: 'that Android takes for its own way back', end: State.CANCELLED, page: '/plant-finder-loading' },
])('is at $page after a swipe $swipe', async ({ end, page }) => {
  open();
  choose('Sun', 'Done');
  // Still inside the shortest show, so the loading page has not moved on by itself.
  await wait(1000);
  const { gesture } = screen.UNSAFE_getByType(GestureDetector).props;
  act(() =>
    fireGestureHandler<PanGesture>(gesture as PanGesture, [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      { state: end, translationX: 200 },
    ]),
  );
  await wait(100);
  expect(app.getPathname()).toBe(page);
});

it('lets no search that was left have a say in the next one', async () => {
  open({
    '/finder?locale=en&light=sun&size=small': plants('Daisy'),
    '/finder?locale=en&light=sun': 'never ends',
  });
  choose('Sun', 'Small', 'Done');
  await wait(3000);
  // Starts the search for Sun alone, which gets no answer and is then left by going back.
  choose('Delete: Small');
  await wait(500);
  act(() => router.back());
  choose('Small', 'Done');
  // Gives the abandoned search ample time to end somehow; if it could still write to the store,
  // Daisy would be gone.
  await wait(100_000);
  expect(screen.getByText('Daisy')).toBeOnTheScreen();
});

it('asks for a review five seconds after the result, if it is still there', async () => {
  open({ '/finder?locale=en&light=sun': plants('Daisy') });
  choose('Sun', 'Done');
  await wait(3000);
  act(() => router.back());
  // The first result was open for less than two seconds of the first wait, so these six would
  // bring the request if leaving had not cancelled its timer.
  await wait(6000);
  expect(phone.reviewRequests).toBe(0);
  choose('Done');
  // Covers the second loading page and the five seconds after it.
  await wait(9000);
  expect(phone.reviewRequests).toBe(1);
  // One event for each of the two searches.
  expect(
    recorded.filter(({ sink, name }) => sink === 'analytics' && name === 'plant_finder_processing'),
  ).toHaveLength(2);
});
