/*
 * Scrolls through a category against a faked server and checks two things: that each plant is
 * listed once, in order, and that no page is asked for more often than needed. Each case runs on a
 * store of its own.
 */
import { answerWith, envelope } from '@/core/testing/server';
import { makeStore } from '@/store/make-store';
import { categoryAPI, loadNextPage } from './endpoints';

const { getPlantsByCategory } = categoryAPI.endpoints;
const address = (page: number) => `/plants?category=7&page=${page}&pageSize=20&sort=name&locale=en`;

/**
 * A page count of 0 is falsy, so the answer then carries no paging details at all.
 */
const answer = (ids: number[], pageCount?: number) => ({
  body: {
    ...envelope(
      // The catalogue has lost the picture and the botanical name of the first.
      ids.map((id) => ({
        id,
        name: `Plant ${id}`,
        ...(id === 1
          ? { botanicalName: null, thumbnail: null }
          : { botanicalName: '', thumbnail: { formats: null } }),
      })),
    ),
    meta: pageCount ? { pagination: { page: 1, pageSize: 2, pageCount, total: 2 * pageCount } } : undefined,
  },
});

// In the failing case page 2 is asked for twice, once in vain and once on the next scroll. In the
// moved case plant 2 comes on two pages but may be listed only once.
it.each([
  { when: 'the list reports its end again and again', pages: [[1, 2], [3, 4], [5]], asked: [1, 2, 3] },
  { when: 'a page fails', pages: [[1, 2], [3, 4], [5]], failing: 2, asked: [1, 2, 2, 3] },
  {
    when: 'a new plant moved the others on',
    pages: [
      [1, 2],
      [2, 3],
      [4, 5],
    ],
    asked: [1, 2, 3],
  },
  { when: 'the answer names no pages', pages: [[1, 2]], pageCount: 0, asked: [1] },
])('lists every plant once when $when', async ({ pages, pageCount = pages.length, failing, asked }) => {
  const store = makeStore();
  const answers = Object.fromEntries(pages.map((ids, index) => [address(index + 1), answer(ids, pageCount)]));
  const served: Parameters<typeof answerWith>[0] = { ...answers };
  // Changes the copy, so that the good answer is still there to be put back after the first
  // scroll.
  if (failing) served[address(failing)] = { status: 500, body: {} };
  const requests = answerWith(served);

  await store.dispatch(getPlantsByCategory.initiate({ categoryId: '7', page: 1 }));
  // Four scrolls are more than three pages need, so the surplus shows that nothing is asked for
  // beyond the end. Three reports in a row may cause only one request.
  for (let scroll = 0; scroll < 4; scroll++) {
    for (let report = 0; report < 3; report++) loadNextPage('7');
    await Promise.all(store.dispatch(categoryAPI.util.getRunningQueriesThunk()));
    Object.assign(served, answers); // the server has recovered
  }

  // The whole list is expected under the arguments of page 1, later pages included.
  const { data } = getPlantsByCategory.select({ categoryId: '7', page: 1 })(store.getState());
  expect(data?.data.map(({ id }) => id)).toEqual([...new Set(pages.flat())]);
  expect(requests.map(({ path }) => path)).toEqual(asked.map(address));
});
