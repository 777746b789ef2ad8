import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { setIsAppInitialized } from '@/analytics/slice';
import { phone, resetPhone, tellPhoneChange } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { useNewDay } from './use-new-day';

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('tells of a new day once, when somebody looks and there is a connection', () => {
  jest.useFakeTimers({ now: new Date('2025-03-29T22:00') });
  resetPhone();
  makeStore().dispatch(setIsAppInitialized(true));
  const listen = jest.spyOn(AppState, 'addEventListener');
  const onNewDay = jest.fn();
  renderHook(() => useNewDay(onNewDay));

  const turn = (state: AppStateStatus) => {
    AppState.currentState = state;
    act(() => listen.mock.calls[0]![1](state));
  };
  const connect = (isConnected: boolean) => {
    phone.connection = { ...phone.connection, isConnected };
    act(tellPhoneChange);
  };
  const calls = (...steps: (() => void)[]) =>
    steps.map((step) => {
      step();
      return onNewDay.mock.calls.length;
    });

  expect(
    calls(
      () => turn('background'),
      () => turn('active'),
    ),
  ).toEqual([0, 0]);
  turn('background');
  jest.setSystemTime(new Date('2025-03-30T07:00'));
  expect(
    calls(
      () => connect(false),
      () => connect(true), // in somebody's pocket
      () => connect(false),
      () => turn('active'),
      () => connect(true),
      () => turn('active'),
    ),
  ).toEqual([0, 0, 0, 0, 1, 1]);
});
