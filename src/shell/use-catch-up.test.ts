import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { setIsAppInitialized } from '@/analytics/slice';
import { dispatch } from '@/core/app-store';
import { answerWith, envelope } from '@/core/testing/server';
import { prefetchTips } from '@/features/home/prefetch';
import { auth } from '@/platform/identity';
import { resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { useCatchUp } from './use-catch-up';

it('tries again by itself, in growing pauses, until somebody is signed in and everything is there', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  resetPhone();
  makeStore();
  AppState.currentState = 'active';
  const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  const refused = answerWith({});
  const { unmount } = renderHook(useCatchUp);
  prefetchTips();
  dispatch(setIsAppInitialized(true));
  await pass(1);
  expect(refused).toHaveLength(1);
  await pass(15);
  expect(auth.currentUser).not.toBeNull();
  expect(refused).toHaveLength(2);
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
