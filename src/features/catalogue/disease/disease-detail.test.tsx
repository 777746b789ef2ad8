/*
 * Drives the disease page through the router's test renderer and a fresh store, with the server's
 * answers set by path. Each test must call `answerWith` before `open`, because the page asks for
 * its record as soon as it is mounted. One table covers what the page shows, the other the faults
 * that must end at home.
 */
import { type Href, router, Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { answerWith, envelope } from '@/core/testing/server';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { plantRecord } from '../testing/plant-record';
import { DiseaseDetail } from './disease-detail';

/**
 * Empty `formats` yield no picture urls, and the first `profile` entry is the one whose title the
 * page leaves out.
 */
const mildew = {
  ...plantRecord,
  id: 201,
  name: 'Mildew',
  featured: null,
  thumbnail: { ...plantRecord.thumbnail, formats: {} },
  profile: [
    { id: 1, title: 'Summary', description: 'White flour on leaves.' },
    { id: 2, title: 'Treatment', description: 'Milk and water.' },
  ],
};

function open(address: string) {
  const store = makeStore();
  renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      '(tabs)/_layout': () => <Stack />,
      '(tabs)/home': () => <Text>Home</Text>,
      '(detail)/_layout': () => <Stack />,
      '(detail)/disease-detail': DiseaseDetail,
    },
    { initialUrl: '/home' },
  );
  // Pushed rather than used as the initial url: home must already lie beneath the page, or a
  // return to it couldn't be told from a second home.
  act(() => router.push(address as Href));
}

beforeEach(resetPhone);
// The router's test library starts false timers, and a store made under them would never report.
afterEach(() => void jest.useRealTimers());

// The rows vary the thumbnail too: a record with `null` there must still open.
it.each([
  { showWarningCard: 'true', isWarned: true, thumbnail: mildew.thumbnail },
  { showWarningCard: 'false', isWarned: false, thumbnail: null },
])('introduces a disease with its first text, warned: $isWarned', async (row) => {
  const { showWarningCard, isWarned, thumbnail } = row;
  answerWith({ '/diagnoses/201': { body: envelope({ ...mildew, thumbnail }) } });
  open(`/disease-detail?id=201&showWarningCard=${showWarningCard}`);
  expect(await screen.findByText('White flour on leaves.')).toBeOnTheScreen();
  expect(screen.queryByText('Summary')).toBeNull();
  expect(screen.getByText('Treatment')).toBeOnTheScreen();
  expect(screen.queryByText(/^This diagnosis/) !== null).toBe(isWarned);
});

// `a%2Fb` checks that an id with a slash is decoded from the address and encoded again into one
// path segment. A row without `asked` expects exactly one request; with no id there must be none.
// `featured: undefined` makes the record incomplete, since the schema takes `null` there but not a
// missing key.
it.each([
  { fault: 'no disease named', address: '/disease-detail', asked: [] },
  { fault: 'a failing server', answer: { status: 500 } },
  { fault: 'an incomplete record', answer: { body: envelope({ ...mildew, featured: undefined }) } },
  { fault: 'no connection', answer: 'no answer' as const },
])('goes home for $fault', async ({ address = '/disease-detail?id=a%2Fb', answer = {}, asked }) => {
  // Keeps the errors these faults log out of the test output.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  const requests = answerWith({ '/diagnoses/a%2Fb': answer });
  open(address);
  expect(await screen.findByText('Home')).toBeOnTheScreen();
  expect(router.canGoBack()).toBe(false); // home is there once
  expect(requests.map(({ path }) => path)).toEqual(asked ?? ['/diagnoses/a%2Fb']);
  logged.mockRestore();
});
