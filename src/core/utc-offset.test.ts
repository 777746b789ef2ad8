import { getUtcOffset } from './utc-offset';

afterEach(() => jest.useRealTimers());

// In Berlin.
it.each([
  ['2025-03-30T00:59:59.999Z', 60],
  ['2025-03-30T01:00:00.000Z', 120],
  ['2025-06-30T22:00:30.000Z', 120], // just past midnight, in another month
])('at %s the clock is %i minutes ahead', (now, offset) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getUtcOffset()).toBe(offset);
});
