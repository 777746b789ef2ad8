import { createTransform } from 'redux-persist';
import type { AnalyticsState } from '@/analytics/slice';
import type { ReviewState } from '@/features/account/review/slice';
import { emptyDeepLinkData, type WebToAppState } from '@/features/account/web-to-app/slice';
import { emptyQuizResult, type WeeklyQuizState } from '@/features/home/weekly-quiz/slice';
import type { IdentificationState } from '@/features/identification/slice';
import type { MyGardenState } from '@/features/my-garden/slice';
import { dropDamagedRecords } from './damaged-records';
import { combinedReducer, type RootState } from './root-reducer';

/** Leaves the named fields out of storage, and gives them these values at the next start. */
function transient<Slice extends object>(name: keyof RootState, fields: Partial<Slice>, onLoading = {}) {
  return createTransform<Slice, Partial<Slice>>(
    (slice) =>
      Object.fromEntries(Object.entries(slice).filter(([field]) => !(field in fields))) as Partial<Slice>,
    (stored) => ({ ...stored, ...fields, ...onLoading }) as Slice,
    { whitelist: [name] },
  );
}

type RemoteConfigState = RootState['remoteConfig'];

const firstState = combinedReducer(undefined, { type: 'restore' });

/**
 * Fields that came after a slice was stored begin with their first values; screens rely on them. So do fields that
 * hold something else than a list where a list belongs, and damaged records are left out of the lists: a screen would
 * fail at every start.
 */
const completed = createTransform<object, object>(null, (stored, name) => {
  const first: Record<string, unknown> = { ...firstState[name as keyof RootState] };
  const isUsable = ([field, value]: [string, unknown]) =>
    !Array.isArray(first[field]) || Array.isArray(value);
  const slice = { ...first, ...Object.fromEntries(Object.entries(stored).filter(isUsable)) };
  dropDamagedRecords(name as keyof RootState, slice);
  return slice;
});

/** Settings that came later begin with their built-in values: the next set that is fetched may be refused. */
const completedValues = createTransform<RemoteConfigState, Partial<RemoteConfigState>>(
  null,
  ({ values }) => ({ values: { ...firstState.remoteConfig.values, ...values } }),
  { whitelist: ['remoteConfig'] },
);

export const transforms = [
  completed,
  completedValues,
  transient<IdentificationState>(
    'identification',
    {
      capturedImages: [],
      identificationResult: [],
      identificationSource: null,
      sdkReferenceImages: [],
      sdkPlantDetail: null,
    },
    { isQuickIdentify: false, identificationType: 'plant' },
  ),
  transient<AnalyticsState>(
    'analytics',
    {
      deeplinkCampaignType: null,
      appInitializerStartTime: 0,
      isAppInitialized: false,
      deeplinkOnboardingType: null,
      shouldShowOnboardingLoginModal: false,
      currentPathname: null,
    },
    // Stored while it was on, the overlay would cover the application for ever.
    { isFullscreenLoadingVisible: false },
  ),
  transient<MyGardenState>('myGarden', { currentGroup: null, deletedPlantIds: [], removedGroupIds: [] }),
  transient<WeeklyQuizState>('weeklyQuiz', { quizResult: emptyQuizResult }),
  // Credentials of a web link live in memory only; leftovers would also keep the clipboard from being looked at.
  transient<WebToAppState>('webToApp', { unifiedDeepLinkData: emptyDeepLinkData }),
  createTransform<ReviewState, Partial<ReviewState>>(
    ({
      userReviewProcessCount,
      lastUserReviewShownAtCount,
      addToGardenReviewCount,
      hasEngagedCustomReview,
    }) => ({
      userReviewProcessCount,
      lastUserReviewShownAtCount,
      addToGardenReviewCount,
      hasEngagedCustomReview,
    }),
    restoreReview,
    { whitelist: ['review'] },
  ),
  // Loading begins with the last. A slice that holds no record begins anew: failing here, it would take all with it.
  createTransform<object, object>(null, (stored) => (typeof stored === 'object' && stored) || {}),
];

/** A sheet that was open when the application ended does not come back. */
export function restoreReview(stored: Partial<ReviewState>): ReviewState {
  return {
    userReviewProcessCount: stored.userReviewProcessCount ?? 0,
    lastUserReviewShownAtCount: stored.lastUserReviewShownAtCount ?? 0,
    addToGardenReviewCount: stored.addToGardenReviewCount ?? 0,
    hasEngagedCustomReview: stored.hasEngagedCustomReview ?? false,
    shouldShowUserReviewSheet: false,
    shouldShowHelpReviewSheet: false,
  };
}
