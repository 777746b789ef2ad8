import { setReviewMode } from '@/analytics/slice';
import { setMaintenanceMode } from '@/core/maintenance/slice';
import type { RemoteConfig } from '@/core/remote-config/schema';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { answerWith } from '@/core/testing/server';
import { plantDetailAPI } from '@/features/catalogue/plant/endpoints';
import { myGardenAPI } from '@/features/my-garden/endpoints';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import {
  hideHelpReviewSheet,
  hideUserReviewSheet,
  incrementUserReviewProcessCount,
  setHasEngagedCustomReview,
} from './slice';
import { triggerAddToGardenReviewFlow, triggerUserReviewMechanismFlow } from './triggers';

let store: ReturnType<typeof makeStore>;
const configure = (values: Partial<RemoteConfig>) =>
  store.dispatch(setRemoteConfig({ ...store.getState().remoteConfig.values, ...values }));

/** Lets it happen, tells what the user was shown, and closes it. */
async function see(trigger: () => Promise<boolean>) {
  const before = { prompts: phone.reviewRequests, events: recorded.length };
  const answer = trigger();
  await jest.advanceTimersByTimeAsync(2000);
  const { shouldShowUserReviewSheet, shouldShowHelpReviewSheet } = store.getState().review;
  store.dispatch(hideUserReviewSheet());
  store.dispatch(hideHelpReviewSheet());
  const shown = shouldShowUserReviewSheet
    ? 'stars'
    : shouldShowHelpReviewSheet
      ? 'help'
      : phone.reviewRequests > before.prompts
        ? 'prompt'
        : '-';
  expect(await answer).toBe(shown !== '-');
  expect(recorded).toHaveLength(before.events + (shown === '-' ? 0 : 1));
  return shown;
}

async function repeat(times: number, step: () => Promise<string>) {
  const shown: string[] = [];
  for (let time = 0; time < times; time++) shown.push(await step());
  return shown.join(' ');
}
const identify = () => {
  store.dispatch(incrementUserReviewProcessCount());
  return see(triggerUserReviewMechanismFlow);
};
const save = () => see(triggerAddToGardenReviewFlow);

beforeEach(() => {
  jest.useFakeTimers();
  resetPhone();
  store = makeStore();
});
afterEach(() => jest.useRealTimers());

it.each([
  { userReviewMechanism: 0, identifying: 'stars stars stars', saving: '- - -' },
  { userReviewMechanism: 1, identifying: '- - -', saving: 'help - -' },
  { userReviewMechanism: 2, identifying: 'stars - stars - stars', saving: '- - -' },
  {
    userReviewMechanism: 2,
    userReviewConfig: { initialTriggerProcessCount: 3, retryIntervalProcessCount: 2 },
    identifying: '- - stars - stars - stars',
    saving: '- - -',
  },
  {
    userReviewMechanism: 3,
    identifying: 'prompt stars - prompt help - prompt help -',
    saving: '- prompt - - stars -',
  },
  { userReviewMechanism: 4, identifying: '- - -', saving: '- - -' },
])('mechanism $userReviewMechanism asks: $identifying, and on saving: $saving', async (row) => {
  const { identifying, saving, ...values } = row;
  configure(values);
  expect(await repeat(identifying.split(' ').length, identify)).toBe(identifying);
  expect(await repeat(saving.split(' ').length, save)).toBe(saving);
});

it.each([0, 1, 2, 3])('mechanism %s asks nobody who has answered', async (userReviewMechanism) => {
  configure({ userReviewMechanism });
  store.dispatch(setHasEngagedCustomReview(true));
  expect(await repeat(2, identify)).toBe('- -');
  expect(await repeat(2, save)).toBe('- -');
});

it('asks nobody who answers while they look at their result', async () => {
  const answer = triggerUserReviewMechanismFlow();
  store.dispatch(setHasEngagedCustomReview(true));
  await jest.advanceTimersByTimeAsync(2000);
  expect(await answer).toBe(false);
});

it('asks nobody whose result has yet to come or has failed, whatever lists are being read', async () => {
  answerWith({ '/plants/42': 'never ends', '/my-garden/plant': 'never ends' });
  void store.dispatch(myGardenAPI.endpoints.getGardenPlants.initiate());
  expect(await identify()).toBe('stars');
  void store.dispatch(plantDetailAPI.endpoints.getPlantDetail.initiate('42'));
  expect(await identify()).toBe('-');
  store = makeStore();
  store.dispatch(setMaintenanceMode({ isInMaintenance: true }));
  expect(await identify()).toBe('-');
});

it("keeps the store's prompt from the store's own reviewers", async () => {
  configure({ userReviewMechanism: 3 });
  store.dispatch(setReviewMode(true));
  store.dispatch(incrementUserReviewProcessCount());
  expect(await triggerUserReviewMechanismFlow()).toBe(true);
  expect(phone.reviewRequests).toBe(0);
});
