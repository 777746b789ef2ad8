import { createApi } from '@reduxjs/toolkit/query/react';
import { baseQuery } from './base-query';

/** The one client of the product's server. Each feature adds its own calls with `injectEndpoints`. */
export const api = createApi({
  reducerPath: 'api',
  baseQuery,
  tagTypes: [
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
    'PlantFinder',
    'Credits',
    'TrendingPlants',
  ],
  endpoints: () => ({}),
});
