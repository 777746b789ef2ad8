import { createContext, type PropsWithChildren, use } from 'react';
import { refreshAccount } from '@/core/identity/account-change';
import { bringFormerAccounts } from '@/core/identity/former-accounts';
import { sendNotificationToken } from '@/core/identity/notification-token';
import type { Prefetch } from '@/core/prefetch';
import { useNewDay } from '@/core/use-new-day';
import { useReturn } from '@/core/use-return';
import { prefetchCredits } from '@/features/account/prefetch';
import {
  prefetchCategories,
  prefetchFeaturedPlants,
  prefetchHarvestPlants,
  prefetchLocalWeather,
  prefetchSuggestions,
  prefetchTips,
  prefetchTrendingPlants,
  prefetchWeeklyQuiz,
} from '@/features/home/prefetch';
import { prefetchDiagnoses } from '@/features/identification/prefetch';
import { prefetchGardenGroups, prefetchGardenPlants } from '@/features/my-garden/prefetch';
import { prefetchReminders } from '@/features/reminders/prefetch';
import { prefetchTags } from '@/features/tools/plant-finder/prefetch';

/** Requests whose answers the first screens should find already there, in the order in which they leave. */
const prefetches: Prefetch[] = [
  bringFormerAccounts,
  prefetchFeaturedPlants,
  prefetchTrendingPlants,
  prefetchCategories,
  prefetchSuggestions,
  prefetchDiagnoses,
  prefetchHarvestPlants,
  prefetchGardenGroups,
  prefetchGardenPlants,
  prefetchReminders,
  prefetchTips,
  prefetchWeeklyQuiz,
  prefetchLocalWeather,
  sendNotificationToken,
  prefetchTags,
  prefetchCredits,
];

function prefetchAll(isStart: boolean) {
  for (const prefetch of prefetches) prefetch(isStart);
}
const handlePrefetchQueries = () => prefetchAll(true);

const PrefetchContext = createContext<{ handlePrefetchQueries: () => void } | null>(null);

export function PrefetchProvider({ children }: PropsWithChildren) {
  // First, so that a new day joins what is asked for already.
  useReturn(refreshAccount);
  useNewDay(() => prefetchAll(false));
  return <PrefetchContext value={{ handlePrefetchQueries }}>{children}</PrefetchContext>;
}

export function usePrefetch() {
  const prefetch = use(PrefetchContext);
  if (!prefetch) throw new Error('usePrefetch must be used within a PrefetchProvider');
  return prefetch;
}
