/*
 * Adds two queries to the shared API and copies what they bring into the plant finder slice. The
 * tags query checks its answer against the schema, sorts it and stores it. The search asks
 * checkCredit first, then sends the request, then parses the answer. When it ends, its
 * onQueryStarted either stores the plants or resets the stored results, so the slice follows the
 * latest search that ended.
 */
import { api } from '@/core/api';
import { Credit } from '@/core/identity/credit';
import { customQueryError } from '@/core/query-errors';
import { lng } from '@/core/translations';
import { validatedBy } from '@/core/validated-by';
import { checkCredit } from '../check-credit';
import { PlantFinderErrorCodes } from './constants';
import {
  type GetPlantFinderResponse,
  GetPlantFinderResponseScheme,
  type GetTagsResponse,
  GetTagsResponseScheme,
} from './schemas';
import { type FilterMap, resetPlantFinderResults, setPlantFinderResults, setTags } from './slice';

const refusals = {
  unknown: customQueryError('No credit data has been found', PlantFinderErrorCodes.NO_CREDIT_DATA),
  missing: customQueryError(
    'No plant finder credit data has been found',
    PlantFinderErrorCodes.NO_PLANT_FINDER_CREDIT_DATA,
  ),
  usedUp: customQueryError(
    'Not enough plant finder balance',
    PlantFinderErrorCodes.NOT_ENOUGH_PLANT_FINDER_CREDIT,
  ),
};

/** What has no date keeps its place beside its neighbours. */
const oldestFirst = <Item extends { createdAt?: string }>(items: Item[] = []) =>
  [...items].sort((one, other) =>
    one.createdAt && other.createdAt ? Date.parse(one.createdAt) - Date.parse(other.createdAt) : 0,
  );

/**
 * A filter holds one value or a list, and flat() treats both alike. With the locale en, { light:
 * 'sun', size: ['small', 'large'] } gives /finder?locale=en&light=sun&size=small&size=large. A key
 * without a value adds nothing.
 */
function finderAddress(filters: FilterMap) {
  const parameters = new URLSearchParams({ locale: lng });
  for (const [key, chosen] of Object.entries(filters)) {
    for (const value of [chosen ?? []].flat()) parameters.append(key, value);
  }
  return `/finder?${parameters}`;
}

export const plantFinderAPI = api.injectEndpoints({
  endpoints: (build) => ({
    getTags: build.query<GetTagsResponse, void>({
      query: () => ({ url: `/tags?locale=${lng}`, responseHandler: validatedBy(GetTagsResponseScheme) }),
      transformResponse: (answer: GetTagsResponse) => ({
        ...answer,
        data: oldestFirst(answer.data).map((tag) => ({ ...tag, tagValues: oldestFirst(tag.tagValues) })),
      }),
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        try {
          const { data: tags } = await queryFulfilled;
          // After a failure nothing is dispatched, so the slice keeps the tags it had.
          if (tags.success) dispatch(setTags(tags.data));
        } catch (error) {
          console.error('Error on fetching tags', error);
        }
      },
    }),

    getPlantFinder: build.query<GetPlantFinderResponse, FilterMap>({
      // This is a queryFn and not a plain query because the credit check has to come before the
      // request: a refusal ends the search with nothing sent to the finder.
      async queryFn(filters, _api, _options, request) {
        const refusal = await checkCredit(Credit.PLANT_FINDER, refusals);
        if (refusal) return { error: refusal };
        try {
          const answer = await request(finderAddress(filters));
          // The request hands its error back without throwing, so the server's own error is passed
          // on here and does not turn into the parse error below.
          if (answer.error) return { error: answer.error, meta: answer.meta };
          if (!answer.data) {
            return {
              error: customQueryError(
                'No plant finder result data has been found',
                PlantFinderErrorCodes.NO_CREDIT_DATA,
              ),
            };
          }
          // parse throws when the answer fits neither schema, and the catch makes a query error of
          // it.
          return { data: GetPlantFinderResponseScheme.parse(answer.data) };
        } catch (error) {
          return { error: customQueryError('Failed to parse plant finder response', error) };
        }
      },
      providesTags: ['PlantFinder'],
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        // queryFulfilled rejects when the search fails. Turning that into undefined sends a failed
        // search down the same branch as a refused one, so the old plants are cleared in both
        // cases.
        const answer = await queryFulfilled.then(
          ({ data }) => data,
          () => undefined,
        );
        // A failure answer carries a string as its data, so the array check also narrows the type
        // for the dispatch.
        if (answer?.success && Array.isArray(answer.data)) {
          dispatch(setPlantFinderResults(answer.data));
          // Queries that provide Credits are fetched again, and only after a search that
          // succeeded.
          dispatch(api.util.invalidateTags(['Credits']));
        } else {
          // An earlier search's plants would pass for what these filters find.
          dispatch(resetPlantFinderResults());
        }
      },
    }),
  }),
});

export const { useGetPlantFinderQuery, useLazyGetPlantFinderQuery } = plantFinderAPI;
