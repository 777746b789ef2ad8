import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { dispatch, type RootState } from './app-store';

/** One request of start-up. Nobody waits for it, and what it fails at is its own affair. */
export type Prefetch = () => unknown;

type Endpoint<Argument> = {
  initiate: (
    argument: Argument,
    options: { forceRefetch: true },
  ) => ThunkAction<unknown, RootState, unknown, UnknownAction>;
};

/** Asks anew. The request is never let go, so its answer stays, and follows its cache tags, for good. */
export const prefetch = <Argument>(endpoint: Endpoint<Argument>, argument: Argument) =>
  dispatch(endpoint.initiate(argument, { forceRefetch: true }));
