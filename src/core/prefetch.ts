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

const failed = new Map<object, Prefetch>();

/** Asks anew. The request is never let go, so its answer stays, and follows its cache tags, for good. */
export async function prefetch<Argument>(endpoint: Endpoint<Argument>, argument: Argument) {
  const { isError } = await dispatch(endpoint.initiate(argument, { forceRefetch: true }));
  if (isError) failed.set(endpoint, () => prefetch(endpoint, argument));
  else failed.delete(endpoint);
}

/** For the moment when what they lacked is there: a connection, or a user. */
export function repeatFailedPrefetches() {
  const requests = [...failed.values()];
  failed.clear();
  for (const request of requests) request();
}
