/*
 * Runs the hook on fake time against a server that first refuses and then answers, and counts the
 * requests. Each test begins with a fresh store and phone, and unmounts the hook at its end, since
 * the hook's timer would otherwise set itself anew without end.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { setIsAppInitialized } from '@/analytics/slice';
import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { prefetchTips } from '@/features/home/prefetch';
import { onesignal } from '@/features/reminders/push/push-notifications';
import { auth } from '@/platform/identity';
import { phone, resetPhone, tellPhoneChange } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { useCatchUp } from './use-catch-up';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  resetPhone();
  makeStore();
  AppState.currentState = 'active';
});

/**
 * The asynchronous variant lets promises settle between timers, so a request started by one timer
 * can end before the next is due.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

it('tries again by itself, in growing pauses, until somebody is signed in and everything is there', async () => {
  const refused = answerWith({});
  const { unmount } = renderHook(useCatchUp);
  prefetchTips();
  dispatch(setIsAppInitialized(true));
  await pass(1);
  expect(refused).toHaveLength(1);
  await pass(15);
  expect(auth.currentUser).not.toBeNull();
  expect(refused).toHaveLength(2);
  // The pause doubles up to 300 seconds, where twice 240 would be 480. The checks stand about a
  // second behind the tries: for 30 there is no request after 28 more seconds, and one after 30.
  for (const pause of [30, 60, 120, 240, 300, 300]) {
    const before = refused.length;
    await pass(pause - 2);
    expect(refused).toHaveLength(before);
    await pass(2);
    expect(refused).toHaveLength(before + 1);
  }

  const answered = answerWith({ '/tips?locale=en': { body: envelope([]) } });
  await pass(3600);
  expect(answered).toHaveLength(1);
  unmount();
});

it('tells the server of the push token as soon as there is one, and again until the server knows it', async () => {
  phone.permissions.push = { granted: false, canAskAgain: true };
  const refused = answerWith({});
  const { unmount } = renderHook(useCatchUp);
  dispatch(setIsAppInitialized(true));
  await onesignal();
  await pass(60);
  expect(refused).toHaveLength(0);
  phone.permissions.push = { granted: true, canAskAgain: true };
  tellPhoneChange();
  // No time passes here: only what is already due may run, so the token can't have waited for the
  // next timed try.
  await pass(0);
  expect(refused).toMatchObject([{ path: '/user/notification' }]);

  const answered = answerWith({ '/user/notification': { body: envelope({}) } });
  await pass(3600);
  expect(answered).toHaveLength(1);
  unmount();
});
