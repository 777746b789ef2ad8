import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { dispatch, type RootState } from './app-store';

/** One request of start-up. Nobody waits for it, and what it fails at is its own affair. */
export type Prefetch = () => unknown;

type Endpoint<Argument> = {
  initiate: (
    argument: Argument,
    options: { forceRefetch: true },
  ) => ThunkAction<PromiseLike<{ isError?: boolean }>, RootState, unknown, UnknownAction>;
};

/** How long a server that failed is left alone, in milliseconds. */
const PAUSE = 15_000;

const failed = new Map<object, Prefetch>();
let lastFailure = 0;

/** Asks anew. The request is never let go, so its answer stays, and follows its cache tags, for good. */
export async function prefetch<Argument>(endpoint: Endpoint<Argument>, argument: Argument) {
  const { isError } = await dispatch(endpoint.initiate(argument, { forceRefetch: true }));
  if (!isError) {
    failed.delete(endpoint);
    return;
  }
  failed.set(endpoint, () => prefetch(endpoint, argument));
  lastFailure = Date.now();
}

export const isTimeToRepeatPrefetches = () => failed.size > 0 && Date.now() - lastFailure >= PAUSE;

/** For the moment when what they lacked is there: a connection, or a user. */
export function repeatFailedPrefetches() {
  const requests = [...failed.values()];
  failed.clear();
  for (const request of requests) request();
}
