import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { setIsAppInitialized } from '@/analytics/slice';
import { makeStore } from '@/store/make-store';
import { useReturn } from './use-return';

it('tells of a return after more than a minute, once start-up is through', () => {
  jest.useFakeTimers();
  const store = makeStore();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const onReturn = jest.fn();
  renderHook(() => useReturn(onReturn));
  const turn = (state: AppStateStatus) => act(() => listen.mock.calls[0]![1](state));
  const countReturnsAfter = (seconds: number) => {
    turn('inactive');
    jest.advanceTimersByTime(seconds * 1000);
    turn('background');
    turn('active');
    return onReturn.mock.calls.length;
  };

  expect(countReturnsAfter(90)).toBe(0);
  store.dispatch(setIsAppInitialized(true));
  turn('active');
  expect([countReturnsAfter(50), countReturnsAfter(50), countReturnsAfter(90)]).toEqual([0, 0, 1]);
});
