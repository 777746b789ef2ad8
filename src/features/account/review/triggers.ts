import { logEvent } from '@/analytics/log-event';
import { dispatch, getState } from '@/core/app-store';
import { delay } from '@/core/delay';
import {
  incrementAddToGardenReviewCount,
  markUserReviewTriggered,
  showHelpReviewSheet,
  showUserReviewSheet,
} from './slice';
import { requestReview } from './store-review';

// The remote configuration chooses one of four mechanisms: 0 asks for stars after every identification, 1 for help
// after a plant was saved, 2 for stars after some identifications, and 3 goes by the tables below.

type ReviewAction = 'native' | 'customStars' | 'helpSheet' | 'none';

/** In milliseconds, so that the result can be looked at first. */
const TIME_TO_LOOK = 2000;

const firstIdentifications: ReviewAction[] = ['none', 'native', 'customStars', 'none'];
/** After the first identifications, over and over. */
const laterIdentifications: ReviewAction[] = ['native', 'helpSheet', 'none'];
const savedPlants: Partial<Record<number, ReviewAction>> = { 2: 'native', 5: 'customStars' };

const getIdentificationReviewAction = (count: number) =>
  firstIdentifications[count] ??
  laterIdentifications[(count - firstIdentifications.length) % laterIdentifications.length]!;
const getAddToGardenReviewAction = (count: number) => savedPlants[count] ?? 'none';

const getMechanism = () => getState().remoteConfig.values.userReviewMechanism;
/** Who went to the store or wrote to us is never asked again. */
const hasEngaged = () => getState().review.hasEngagedCustomReview;
const logTriggered = (mechanism: number) => logEvent('user_review_mechanism_triggered', { mechanism });

/** To be called when an identification has opened its result. Tells whether the user was asked. */
export async function triggerUserReviewMechanismFlow(): Promise<boolean> {
  const mechanism = getMechanism();
  if (mechanism === 3) return triggerIdentificationReviewFlow();
  if (mechanism === 0) await delay(TIME_TO_LOOK);
  else if (mechanism !== 2 || !isDueAgain()) return false;
  if (hasEngaged() || (mechanism === 0 && !isResultThere())) return false;
  logTriggered(mechanism);
  dispatch(showUserReviewSheet());
  return true;
}

/** Nobody is asked over an empty page or a notice of failure: there will be another result. */
function isResultThere() {
  const { api, maintenance } = getState();
  const isMissing = Object.values(api.queries).some(
    // Lists that are read meanwhile are nothing to wait for.
    (query) => query?.endpointName?.endsWith('Detail') && query.data === undefined,
  );
  return !isMissing && !maintenance.isInMaintenance;
}

function isDueAgain() {
  const { review, remoteConfig } = getState();
  const { userReviewProcessCount: count, lastUserReviewShownAtCount: lastCount } = review;
  const { initialTriggerProcessCount, retryIntervalProcessCount } = remoteConfig.values.userReviewConfig;
  const isRested = lastCount === 0 || count >= lastCount + retryIntervalProcessCount;
  return isRested && count >= initialTriggerProcessCount;
}

export async function triggerIdentificationReviewFlow(): Promise<boolean> {
  if (hasEngaged()) return false;
  return executeReviewAction(getIdentificationReviewAction(getState().review.userReviewProcessCount));
}

/** To be called when a plant was saved to the garden. Tells whether the user was asked. */
export async function triggerAddToGardenReviewFlow(): Promise<boolean> {
  if (hasEngaged()) return false;
  const mechanism = getMechanism();
  if (mechanism === 1) return triggerSaveShareReviewFlow();
  if (mechanism !== 3) return false;
  dispatch(incrementAddToGardenReviewCount());
  return executeReviewAction(getAddToGardenReviewAction(getState().review.addToGardenReviewCount));
}

export function triggerSaveShareReviewFlow(): boolean {
  const wasAsked = getState().review.lastUserReviewShownAtCount > 0;
  if (hasEngaged() || getMechanism() !== 1 || wasAsked) return false;
  logTriggered(1);
  dispatch(markUserReviewTriggered());
  dispatch(showHelpReviewSheet());
  return true;
}

async function executeReviewAction(action: ReviewAction): Promise<boolean> {
  if (action === 'none') return false;
  logTriggered(3);
  if (action === 'customStars') dispatch(showUserReviewSheet());
  else if (action === 'helpSheet') dispatch(showHelpReviewSheet());
  else await requestNativeReview();
  return true;
}

/** The store's own reviewers must not meet its prompt. */
async function requestNativeReview() {
  if (!getState().analytics.reviewMode) await requestReview();
}
