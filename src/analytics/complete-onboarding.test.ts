/*
 * Runs the onboarding thunk against a real store and the recorder of the fake phone, to check
 * which reports go out and that they do so before the flag changes.
 */
import { recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { completeOnboardingWithAnalytics } from './complete-onboarding';
import { setReviewMode } from './slice';

it('reports the end of onboarding before it takes effect', async () => {
  resetPhone();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const store = makeStore();
  store.dispatch(setReviewMode(true));
  // The recorder is copied at the first store change that shows onboarding as complete, and later
  // calls of resolve do nothing. A report made after the dispatch would thus be missing from the
  // copy.
  const reportedBefore = new Promise((resolve) => {
    store.subscribe(() => store.getState().analytics.onboardingComplete && resolve([...recorded]));
  });

  expect(await store.dispatch(completeOnboardingWithAnalytics(true)).unwrap()).toBe(true);
  const params = { source: 'inReviewMode' };
  expect(await reportedBefore).toEqual([
    { sink: 'analytics', name: 'onboarding_completed', params },
    { sink: 'attribution', name: 'onboarding_completed', params },
    { sink: 'social', name: 'FBSDKAppEventNameCompletedTutorial' },
    { sink: 'analytics', name: 'mainpage_seen' },
    { sink: 'attribution', name: 'mainpage_seen' },
    { sink: 'social', name: 'mainpage_seen' },
  ]);
});
