import { incrementRunCount } from '@/analytics/slice';
import * as analytics from '@/platform/analytics';
import * as identity from '@/platform/identity';
import {
  auth,
  createUserWithEmailAndPassword,
  signInWithEmailAndPassword,
  signOut,
} from '@/platform/identity';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { dispatch, getState } from './app-store';
import { firebase } from './firebase';
import { initializeUserId } from './identity/user-id';
import { setPlatform } from './identity/user-slice';
import { refreshRemoteConfig } from './remote-config/fetch';
import { answerWith } from './testing/server';

const eventNames = () => recorded.filter(({ sink }) => sink === 'analytics').map(({ name }) => name);
const funnelSteps = () =>
  eventNames().flatMap((name) => name.match(/^custom_first_open_funnel_step_(\d+)$/)?.[1] ?? []);

async function run() {
  recorded.length = 0;
  dispatch(incrementRunCount());
  await firebase();
}

beforeEach(() => {
  resetPhone();
  makeStore();
  answerWith({});
});

it('reports the first run step by step, and signs a new user in', async () => {
  phone.remoteConfig = { maxTotalChatToken: '500' };
  await run();
  expect(funnelSteps()).toEqual(Array.from({ length: 11 }, (_, index) => String(10001 + index)));
  expect(eventNames()).toEqual(expect.arrayContaining(['custom_first_open', 'custom_session_start']));
  expect(recorded.find(({ name }) => name === 'splash_initializer')?.params).toMatchObject({
    source: 'remoteConfig',
    info: 'success',
  });

  const { analytics, remoteConfig, user, auth: token } = getState();
  expect(analytics).toMatchObject({ customFirstOpen: false, cfoHistory: { cfo_user_id: 'installation-id' } });
  expect(remoteConfig.values.maxTotalChatToken).toBe(500);
  expect(user.isUserAnonymous).toBe(true);
  expect(token).toEqual({ token: 'token of user-1', userId: 'user-1' });
});

it('keeps quiet on the second run, and keeps the user', async () => {
  await run();
  const history = getState().analytics.cfoHistory;
  await run();
  expect(funnelSteps()).toEqual([]);
  expect(eventNames()).not.toContain('splash_initializer');
  expect(recorded.find(({ name }) => name === 'cfo_already_sent')?.params).toEqual(history);
  expect(auth.currentUser?.uid).toBe('user-1');
});

it('signs a new user in on a phone without Google services, which has no id for analytics', async () => {
  jest.spyOn(analytics, 'getAppInstanceId').mockRejectedValueOnce(new Error('Timed out'));
  await run();
  expect(getState().analytics.cfoHistory).toMatchObject({ cfo_user_pseudo_id: '' });
  expect(auth.currentUser).not.toBeNull();
});

it('leaves the property of web users alone', async () => {
  dispatch(setPlatform('stripe'));
  await run();
  expect(recorded.map(({ name }) => name)).not.toContain('isWebUser');
  expect(funnelSteps()).toContain('10005');
});

describe('remote configuration', () => {
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

  it('is applied whole or not at all', async () => {
    phone.remoteConfig = { maxTotalChatToken: '500', forceUpdateMinVersion: '3' };
    await run();
    expect(getState().remoteConfig.values).toMatchObject({
      maxTotalChatToken: 3000,
      forceUpdateMinVersion: '1.0.0',
    });
    expect(auth.currentUser).not.toBeNull();
  });

  it('falls back to the defaults offline, where a refresh fails', async () => {
    phone.connection = { ...phone.connection, isConnected: false };
    await run();
    expect(getState().remoteConfig.values.maxTotalChatToken).toBe(3000);
    expect(funnelSteps()).toHaveLength(11);
    await expect(refreshRemoteConfig()).rejects.toThrow();
  });

  it('is fetched on request', async () => {
    await run();
    phone.remoteConfig = { userReviewConfig: '{}' };
    await refreshRemoteConfig();
    expect(getState().remoteConfig.values.userReviewConfig).toEqual({
      initialTriggerProcessCount: 1,
      retryIntervalProcessCount: 2,
    });
  });
});

it('forgets the token with the user', async () => {
  await run();
  await signOut(auth);
  await Promise.resolve();
  expect(getState().auth).toEqual({ token: null, userId: null });
  await expect(signInWithEmailAndPassword(auth, 'a@b.c', 'x')).rejects.toThrow();
});

it('keeps a token that came while an older question for one was failing', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await run();
  let giveUp = () => {};
  const inDeadSpot = new Promise<string>((_, reject) => {
    giveUp = () => reject(new Error('No answer within 60 s'));
  });
  jest.spyOn(identity, 'getIdToken').mockReturnValueOnce(inDeadSpot);
  const { user } = await createUserWithEmailAndPassword(auth, 'daisy@example.com', 'garden-gnome');
  await signInWithEmailAndPassword(auth, 'daisy@example.com', 'garden-gnome');
  giveUp();
  await inDeadSpot.catch(() => {});
  expect(getState().auth).toEqual({ token: `token of ${user.uid}`, userId: user.uid });
});

it.each([
  { androidId: 'a', appInstanceId: 'b', userId: 'a' },
  { androidId: null, appInstanceId: 'b', userId: 'b' },
  { androidId: null, appInstanceId: null, userId: 'installation-id' },
])('knows the installation as $userId', async ({ userId, ...answers }) => {
  Object.assign(phone, answers);
  await initializeUserId();
  expect(getState().user.userId).toBe(userId);
});
