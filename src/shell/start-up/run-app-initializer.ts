import {
  appsflyer,
  clarity,
  FunnelEventStep,
  facebook,
  incrementRunCount,
  logEvent,
  logInitializerFunnelEvent,
  setAppInitializerStartTime,
  setClarityUserId,
  setReviewMode,
  startAppsFlyerSdk,
  withLoggingExecutionTime,
} from '@/analytics';
import { dispatch, getState } from '@/core/app-store';
import { firebase } from '@/core/firebase';
import { initializeUserId } from '@/core/identity/user-id';
import { getUserIdForProviders } from '@/core/user-id-for-providers';
import { handlePreloadImages } from '@/features/identification/photos/preload-images';
import { onesignal } from '@/features/reminders/push/push-notifications';
import { application } from '@/platform/application';
import { identityReady } from '@/platform/identity';
import { startTrace } from '@/platform/traces';
import { getTrackingPermission } from '@/platform/tracking-permission';
import { initializeQuickActions } from '../quick-actions';

/** Brings everything up in a fixed order. The first awaited step that fails ends it. */
export async function runAppInitializer(handlePrefetchQueries: () => void) {
  const stopTrace = startTrace('app_initializer');
  const startTime = Date.now();
  dispatch(setAppInitializerStartTime(startTime));
  dispatch(incrementRunCount());

  await withLoggingExecutionTime(initializeUserId, 'initializeUserId')();
  await identityReady();
  const { onboardingComplete } = getState().analytics;
  const userId = getUserIdForProviders();

  await withLoggingExecutionTime(() => Promise.all([firebase(), appsflyer()]), 'providerInitializations')();
  logInitializerFunnelEvent(FunnelEventStep.PROVIDER_INITIALIZATIONS_COMPLETED);
  logInitializerFunnelEvent(FunnelEventStep.ONESIGNAL_STARTED);
  startPushNotifications();

  await withLoggingExecutionTime(startAppsFlyerSdk, 'startAppsFlyerSdk')();
  logInitializerFunnelEvent(FunnelEventStep.APPSFLYER_START_SDK);
  await withLoggingExecutionTime(handleFacebook, 'handleFacebook')(onboardingComplete);
  logInitializerFunnelEvent(FunnelEventStep.FACEBOOK_INITIALIZED);
  handleReviewMode();
  logInitializerFunnelEvent(FunnelEventStep.REVIEW_MODE_CHECK_COMPLETED);

  await initializeQuickActions();
  handlePreloadImages();
  logInitializerFunnelEvent(FunnelEventStep.IMAGES_PRELOADED);
  handlePrefetchQueries();
  logInitializerFunnelEvent(FunnelEventStep.PREFETCH_QUERIES_COMPLETED);

  if (userId) setClarityUserId(userId);
  logEvent('splash_done', { amount: Date.now() - startTime });
  stopTrace();
}

/** Records the session from the first moment on; a recorder that fails must not keep the application away. */
export function startSessionRecording() {
  try {
    clarity();
  } catch (error) {
    console.log('Error initializing Clarity:', error);
  }
}

async function startPushNotifications() {
  if (!(await onesignal())) return;
  logInitializerFunnelEvent(FunnelEventStep.ONESIGNAL_COMPLETED);
  logInitializerFunnelEvent(FunnelEventStep.PUSH_NOTIFICATION_PROPERTIES_SET);
}

/** During onboarding the flow itself starts the social network's part, after its tracking prompt. */
async function handleFacebook(onboardingComplete: boolean) {
  if (!onboardingComplete) return;
  const { granted } = await getTrackingPermission();
  await facebook(granted);
}

/** A build newer than the one released is in the hands of the store's reviewers. */
function handleReviewMode() {
  const { appBuildNumber } = getState().remoteConfig.values;
  dispatch(setReviewMode(Number(application.buildNumber) > appBuildNumber));
}
