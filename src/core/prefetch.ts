import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { api } from './api';
import { dispatch, getState, type RootState } from './app-store';
import { quietly, type Request } from './maintenance/quiet-requests';

/** One request of start-up. Nobody waits for it, and what it fails at is its own affair. */
export type Prefetch = () => unknown;

type Endpoint<Argument> = {
  initiate: (
    argument: Argument,
    options: { forceRefetch: true; subscribe?: boolean },
  ) => ThunkAction<Request, RootState, unknown, UnknownAction>;
};

/** How long a server in trouble is left alone, in milliseconds. */
const PAUSE = 15_000;

let lastRepetition = 0;

/** Asks anew, and quietly. The request is never let go, so its answer stays, and follows its cache tags, for good. */
export async function prefetch<Argument>(endpoint: Endpoint<Argument>, argument: Argument) {
  await quietly(dispatch(endpoint.initiate(argument, { forceRefetch: true })));
}

/** What is in use and could not be read, whoever asked for it. */
function findFailedReadings() {
  const uses = dispatch(api.util.getMiddlewareState());
  return api.util
    .selectAllQueryEntries(getState())
    .filter(
      ({ status, queryCacheKey }) => status === 'rejected' && uses?.getSubscriptionCount(queryCacheKey),
    );
}

export const isTimeToRepeatReadings = () =>
  Date.now() - lastRepetition >= PAUSE && findFailedReadings().length > 0;

/** For the moment when what they lacked is there: a connection, or a user. */
export function repeatFailedReadings() {
  lastRepetition = Date.now();
  const endpoints: Record<string, Endpoint<unknown>> = api.endpoints;
  for (const { endpointName, originalArgs } of findFailedReadings()) {
    const request = endpoints[endpointName]?.initiate(originalArgs, { forceRefetch: true, subscribe: false });
    if (request) quietly(dispatch(request));
  }
}
