import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { dispatch, getState, type RootState } from './app-store';
import { quietly, type Request } from './maintenance/quiet-requests';

/**
 * One request whose answer the first screens need. Should it fail at the start, the user is told of it; what is asked
 * again later is our own affair.
 */
export type Prefetch = (isStart?: boolean) => unknown;

export type Endpoint<Argument> = {
  initiate: (
    argument: Argument,
    options: { forceRefetch: true; subscribe?: boolean },
  ) => ThunkAction<Request, RootState, unknown, UnknownAction>;
};

/** Asks anew. The request is never let go, so its answer stays, and follows its cache tags, for good. */
export async function prefetch<Argument>(endpoint: Endpoint<Argument>, argument: Argument, isStart = false) {
  const request = dispatch(endpoint.initiate(argument, { forceRefetch: true }));
  // The first of start-up's requests that fails speaks for all.
  await quietly(request, () => !isStart || getState().maintenance.wasTold);
}

/** For what needs no argument. */
export const prefetchOf =
  (endpoint: Endpoint<void>): Prefetch =>
  (isStart) =>
    prefetch(endpoint, undefined, isStart);
