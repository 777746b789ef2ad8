import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import { getState } from './app-store';
import { baseQuery } from './base-query';
import { perAccount } from './identity/account-readings';

/** What the server answers to one account and not to another. */
export const accountTags = [
  'Reminders',
  'ReminderSummary',
  'GetMyGardenReminderSummary',
  'SnapHistory',
  'AllGardenPlants',
  'PlantDetail',
  'GetGardenGroups',
  'GetGroupPlants',
  'PlantNotes',
  'Inbox',
  'Credits',
] as const;

/** The one client of the product's server. Each feature adds its own calls with `injectEndpoints`. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: perAccount(baseQuery, isOfAccount),
  tagTypes: [...accountTags, 'PlantFinder', 'TrendingPlants'],
  // By default what was just saved shows only once nothing else is under way, and a slow answer may take minutes.
  invalidationBehavior: 'immediately',
  endpoints: () => ({}),
});

type Tag = string | { type: string };
type Tags = Tag[] | ((answer: undefined, error: undefined, argument: unknown) => Tag[]);

/** Whether a request reads what one account's answer holds and another's doesn't. */
function isOfAccount({ endpoint, queryCacheKey = '' }: BaseQueryApi): boolean {
  const argument = getState().api.queries[queryCacheKey]?.originalArgs;
  let tags: Tag[] = [];
  const readTags = ({ providesTags = [] }: { providesTags?: Tags }) => {
    tags = typeof providesTags === 'function' ? providesTags(undefined, undefined, argument) : providesTags;
  };
  // Nowhere else does the library show the definition of an endpoint.
  api.enhanceEndpoints({ endpoints: { [endpoint]: readTags } as object });
  return tags.some((tag) =>
    accountTags.some((ofAccount) => ofAccount === (typeof tag === 'string' ? tag : tag.type)),
  );
}
