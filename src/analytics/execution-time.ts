/*
 * Wraps an asynchronous step so that each run is traced, timed and, where allowed, reported as an
 * event with its outcome. The wrapper hands through the step's result or its original error, so
 * callers can treat it as the step itself.
 */
import { getState } from '@/core/app-store';
import { checkStringLengthLimit } from '@/core/check-string-length-limit';
import { startTrace } from '@/platform/traces';
import { logEvent } from './log-event';

const EVENT_NAME_LIMIT = 40;
const ERROR_MESSAGE_LIMIT = 100;

/** Gives back the same step, traced and timed. Whether its time is reported as an event is settled here and now. */
export function withLoggingExecutionTime<Args extends unknown[], Result>(
  step: (...args: Args) => Promise<Result>,
  name: string,
) {
  // Read once for the wrapper, not per run: the store must hold the run count and the remote
  // values by now, and later changes have no effect.
  const isReported = shouldReport();
  const eventName = checkStringLengthLimit(`executed_${name}`, EVENT_NAME_LIMIT);

  return async (...args: Args): Promise<Result> => {
    const stopTrace = startTrace(name);
    const start = performance.now();
    const elapsed = () => String(Math.round(performance.now() - start));
    try {
      // Awaiting here lets a rejection reach the catch below and keeps the trace open until the
      // step has settled.
      const result = await step(...args);
      if (isReported) logEvent(eventName, { info: 'success', amount: elapsed() });
      return result;
    } catch (error) {
      const message = checkStringLengthLimit(
        error instanceof Error ? error.message : String(error),
        ERROR_MESSAGE_LIMIT,
      );
      if (isReported) logEvent(eventName, { amount: elapsed(), info: 'error', error: message });
      console.error(`Error executing ${name}:`, error);
      throw error;
    } finally {
      stopTrace();
    }
  };
}

function shouldReport() {
  const { analytics, remoteConfig } = getState();
  const { isExecutionTimerActive, isExecutionTimerFirstSessionOnly } = remoteConfig.values;
  // A flag that is missing counts as off. With the first-session limit set, run 1 reports and run
  // 2 does not.
  return isExecutionTimerActive === true && (!isExecutionTimerFirstSessionOnly || analytics.runCount === 1);
}
