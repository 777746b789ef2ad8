import { prefetchOf } from '@/core/prefetch';
import { remindersAPI } from './endpoints';

export const prefetchReminders = prefetchOf(remindersAPI.endpoints.getReminders);
