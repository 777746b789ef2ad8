import type { UnknownAction } from '@reduxjs/toolkit';

type Started<Data> = {
  dispatch: (action: UnknownAction) => unknown;
  queryFulfilled: Promise<{ data: { data: Data } }>;
};

/** The slice, not the cache, keeps what an answer brings. After a failure it holds what it held before. */
export const keptInSlice = <Data, Argument = unknown>(
  store: (data: Data, argument: Argument) => UnknownAction | Promise<UnknownAction>,
  what: string,
) => ({
  keepUnusedDataFor: 0,
  async onQueryStarted(argument: Argument, { dispatch, queryFulfilled }: Started<Data>) {
    try {
      dispatch(await store((await queryFulfilled).data.data, argument));
    } catch (error) {
      console.error(`Error on fetching ${what}`, error);
    }
  },
});
