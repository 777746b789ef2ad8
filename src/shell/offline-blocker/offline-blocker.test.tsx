import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { showFailure } from '@/core/show-failure';
import { registerToast } from '@/core/toast';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { OfflineBlocker } from './offline-blocker';

const tryAgain = () => screen.getByRole('button', { name: 'Try Again' });

const routes = { 'offline-blocker': OfflineBlocker, '(tabs)/home': () => null, faq: () => null };

beforeEach(() => {
  resetPhone();
  makeStore();
  jest.useFakeTimers();
});

it('looks for a connection at each press, and opens home once there is one', async () => {
  const { getPathname } = renderRouter(routes, { initialUrl: '/offline-blocker' });

  for (const isConnected of [false, true]) {
    phone.connection = { ...phone.connection, isConnected };
    fireEvent.press(tryAgain());
    expect(tryAgain()).toBeBusy();
    expect(tryAgain()).toBeDisabled();
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(getPathname()).toBe(isConnected ? '/home' : '/offline-blocker');
    if (!isConnected) expect(tryAgain()).toBeEnabled();
  }
  expect(recorded.map(({ name }) => name)).toEqual([
    'no_connection_seen',
    'btn_no_connection_try_again',
    'btn_no_connection_try_again',
  ]);
});

it('leaves only itself: who went back while it looked for a connection stays where they are', async () => {
  const { getPathname } = renderRouter(routes, { initialUrl: '/home' });
  act(() => router.push('/faq'));
  act(() => router.push('/offline-blocker'));
  fireEvent.press(tryAgain());
  act(() => router.back());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(getPathname()).toBe('/faq');
});

it('speaks for other notices of failures only while it is on top', () => {
  const show = jest.fn();
  registerToast({ show, hide() {} });
  renderRouter({ ...routes, _layout: () => <Stack /> }, { initialUrl: '/offline-blocker' });
  showFailure();
  expect(show).not.toHaveBeenCalled();
  act(() => router.push('/faq'));
  showFailure();
  expect(show).toHaveBeenCalledTimes(1);
  act(() => router.back());
  showFailure();
  expect(show).toHaveBeenCalledTimes(1);
});
