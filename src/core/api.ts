import { type BaseQueryApi, createApi, retry } from '@reduxjs/toolkit/query/react';
import { getState } from './app-store';
import { type BaseQuery, request } from './base-query';
import { withCurrentLists } from './current-lists';
import { withAccountCheck } from './identity/account-queries';
import { withInterceptor } from './with-interceptor';
import { withRenewedToken } from './with-renewed-token';
import { withRetryOnReturn } from './with-retry-on-return';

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

/** Lists are read anew after a change. Should that fail, what was just saved is missing: it is worth a second attempt. */
const withSecondAttempt = (query: BaseQuery): BaseQuery =>
  retry(query, {
    retryCondition: (_error, _args, { attempt, baseQueryApi }) =>
      attempt === 1 && baseQueryApi.startReason === 'invalidation',
  });

/** All that a call passes on its way to the server, in this order. */
const onTheWay = [
  // An answer reaches only the account that it was asked for.
  withAccountCheck(isOfAccount),
  // A list from before a change is asked for anew.
  withCurrentLists,
  withSecondAttempt,
  // What broke off because the application was left is asked again.
  withRetryOnReturn,
  // A token that the server refuses is replaced once.
  withRenewedToken,
  // Every request is reported.
  withInterceptor,
];

/** The one client of the product's server. Each feature adds its own calls with `injectEndpoints`. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery: onTheWay.reduceRight((query, wrap) => wrap(query), request),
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
