import { fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { settings } from '@/platform/settings';

export const baseQuery = fetchBaseQuery({ baseUrl: settings.apiUrl });
