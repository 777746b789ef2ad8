/*
 * Checks the timing wrapper against the fake phone: when it reports, what it reports, and that the
 * result or the error comes through unchanged. The wrapper reads the run count and the remote
 * configuration as it is made, so each case sets up its store first.
 */
import { setRemoteConfig } from '@/core/remote-config/slice';
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { withLoggingExecutionTime } from './execution-time';
import { incrementRunCount } from './slice';

const events = () => recorded.filter(({ sink }) => sink === 'analytics');

/**
 * Leaves a store whose run count equals `run`, with the other remote values as they were.
 */
function startRun(run: number, isExecutionTimerActive = true, isExecutionTimerFirstSessionOnly = true) {
  const store = makeStore();
  const { values } = store.getState().remoteConfig;
  store.dispatch(setRemoteConfig({ ...values, isExecutionTimerActive, isExecutionTimerFirstSessionOnly }));
  for (let count = 0; count < run; count++) store.dispatch(incrementRunCount());
}

beforeEach(resetPhone);

it.each([
  { run: 1, isActive: true, isFirstOnly: true, reports: true },
  { run: 2, isActive: true, isFirstOnly: true, reports: false },
  { run: 2, isActive: true, isFirstOnly: false, reports: true },
  { run: 1, isActive: false, isFirstOnly: false, reports: false },
])('run $run, active $isActive, first only $isFirstOnly: $reports', async (row) => {
  startRun(row.run, row.isActive, row.isFirstOnly);
  const step = withLoggingExecutionTime(async (a: number, b: number) => a + b, 'add');
  expect(await step(2, 3)).toBe(5);
  expect(events()).toEqual(
    row.reports
      ? [{ sink: 'analytics', name: 'executed_add', params: { info: 'success', amount: expect.any(String) } }]
      : [],
  );
});

it('passes a failure on after reporting it, both within the limits of the analytics service', async () => {
  startRun(1);
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  const failure = new Error('x'.repeat(250));
  // With the nine characters of "executed_" this name makes 44, so the limit of 40 leaves 31 of
  // its 35 letters. The message is cut from 250 characters to 100, while the console gets the full
  // name and the caller the error itself.
  const name = 'n'.repeat(35);
  await expect(withLoggingExecutionTime(() => Promise.reject(failure), name)()).rejects.toBe(failure);
  expect(reported).toHaveBeenCalledWith(`Error executing ${name}:`, failure);
  expect(events()).toMatchObject([
    { name: `executed_${'n'.repeat(31)}`, params: { info: 'error', error: 'x'.repeat(100) } },
  ]);
});
