import { createApi } from '@reduxjs/toolkit/query/react';
import { baseQuery } from './base-query';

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
  baseQuery,
  tagTypes: [...accountTags, 'PlantFinder', 'TrendingPlants'],
  endpoints: () => ({}),
});
