/*
 * Types into the search of plant problems and compares the names on the screen, order included,
 * with what each case expects.
 */
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { makeStore } from '@/store/make-store';
import { DiseaseSearch } from './disease-search';
import type { Diagnosis } from './schemas';
import { setDiagnoses } from './slice';

/**
 * A name's place becomes its id, and this order is the one expected when the whole list is shown.
 */
const names = ['Root Rot', 'Early Blight', 'Late Blight', 'Aphids', 'Rust', 'Mealybugs'];
const catalogue = names.map((name, id) => ({ id, name, thumbnail: { url: `${id}.webp` } }) as Diagnosis);

// Time moves by hand, 200 ms after each text, so that a delayed search has run before the list is
// read.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Two letters alone leave the full list. After "aphids" they keep the earlier find, but after
// "xyzxyz", which found nothing, they bring everything back.
it.each([
  { typed: ['la'], shown: names },
  { typed: ['late blight'], shown: ['Late Blight', 'Early Blight'] },
  { typed: ['aphids', 'ap'], shown: ['Aphids'] },
  { typed: ['aphids', ''], shown: names },
  { typed: ['xyzxyz', 'ap'], shown: names },
  { typed: ['xyzxyz'], shown: [] },
])('after typing $typed the list shows $shown', ({ typed, shown }) => {
  const store = makeStore();
  store.dispatch(setDiagnoses(catalogue));
  renderRouter({
    index: () => (
      <Provider store={store}>
        <DiseaseSearch />
      </Provider>
    ),
  });
  for (const text of typed) {
    fireEvent.changeText(screen.getByPlaceholderText('Search for problems'), text);
    act(() => jest.advanceTimersByTime(200));
  }
  // The pattern is anchored at both ends and so picks up the names alone, in the order in which
  // they are drawn.
  const found = screen
    .queryAllByText(new RegExp(`^(${names.join('|')})$`))
    .map(({ children }) => children[0]);
  expect(found).toEqual(shown);
  expect(screen.queryByText('No Diseases Found') !== null).toBe(shown.length === 0);
});
