/*
 * Makes the reports that end onboarding and only then sets the flag in the store, so that whatever
 * reacts to the flag finds them already made. The value passed in is stored and becomes the
 * result.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';
import type { RootState } from '@/core/app-store';
import { logEvent } from './log-event';
import { setOnboardingComplete } from './slice';

/** Ends onboarding from outside its own flow, with the same reports. */
export const completeOnboardingWithAnalytics = createAsyncThunk<boolean, boolean, { state: RootState }>(
  'analytics/completeOnboardingWithAnalytics',
  (isComplete, { getState, dispatch }) => {
    const source = getState().analytics.reviewMode ? 'inReviewMode' : 'webToApp';
    logEvent('onboarding_completed', { source }, 'all');
    logEvent('FBSDKAppEventNameCompletedTutorial', undefined, 'facebook');
    logEvent('mainpage_seen', undefined, 'all');
    // The target "all" does not reach the social network, hence the second call.
    logEvent('mainpage_seen', undefined, 'facebook');
    dispatch(setOnboardingComplete(isComplete));
    return isComplete;
  },
);
