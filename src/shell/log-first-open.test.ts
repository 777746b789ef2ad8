import { incrementRunCount } from '@/analytics/slice';
import { recorded } from '@/platform/testing/phone';
import { persistor, store } from '@/store';
import { logFirstOpen } from './log-first-open';

jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
const names = () => recorded.splice(0).map(({ name }) => name);

// The root layout calls it while it loads, and so before the stored state is there.
logFirstOpen();
const namesAtLoad = names();

it('reports the first start only, once the stored state is known', async () => {
  expect(namesAtLoad).toEqual([]);
  expect(names()).toEqual(['js_first_open']);

  // Should the state have been faster, it is not missed either.
  expect(persistor.getState().bootstrapped).toBe(true);
  logFirstOpen();
  expect(names()).toEqual(['js_first_open']);

  store.dispatch(incrementRunCount());
  logFirstOpen();
  expect(names()).toEqual([]);
});
