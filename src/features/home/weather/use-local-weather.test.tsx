/*
 * Checks when the location prompt appears, which event is logged and whether weather is requested,
 * for combinations of onboarding, an earlier decision and the user's answer. Each row sets up
 * phone and store, runs the hook, renders it again and counts.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setOnboardingComplete } from '@/analytics';
import { answerWith } from '@/core/testing/server';
import * as location from '@/platform/location';
import { phone, recorded, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import { useLocalWeather } from './use-local-weather';

/**
 * Without a mock implementation the spy only counts; the real function still runs.
 */
const prompt = jest.spyOn(location, 'requestLocationPermission');

// Before onboarding is complete nothing happens, even for a user who would agree. After it, only
// an undecided permission leads to a prompt, and only a granted one to a request.
it.each([
  { onboarded: false, isDecided: false, granted: true, prompts: 0, event: undefined, requests: 0 },
  { onboarded: true, isDecided: false, granted: true, prompts: 1, event: 'location_allowed', requests: 1 },
  {
    onboarded: true,
    isDecided: false,
    granted: false,
    prompts: 1,
    event: 'location_not_allowed',
    requests: 0,
  },
  { onboarded: true, isDecided: true, granted: true, prompts: 0, event: 'location_allowed', requests: 1 },
  {
    onboarded: true,
    isDecided: true,
    granted: false,
    prompts: 0,
    event: 'location_not_allowed',
    requests: 0,
  },
])('$onboarded, $isDecided, $granted: $prompts prompts, $event', async (row) => {
  resetPhone();
  // The spy outlives the rows, so its count must start from zero each time.
  prompt.mockClear();
  // An undecided permission is never granted yet; the row's answer then comes through
  // `answerToRequests`.
  phone.permissions.location = {
    granted: row.isDecided && row.granted,
    canAskAgain: true,
    isDecided: row.isDecided,
  };
  phone.answerToRequests = { granted: row.granted, canAskAgain: false };
  // No path gets an answer: requests are counted, whatever they bring.
  const requests = answerWith({});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = makeStore();
  store.dispatch(setOnboardingComplete(row.onboarded));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

  const { rerender } = renderHook(useLocalWeather, { wrapper });
  // Real timers here: 20 ms give the chain of permission, position and request time to finish.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  // A further render must not prompt, log or fetch a second time.
  rerender(undefined);
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));

  const events = recorded.map(({ name }) => name).filter((name) => name.startsWith('location_'));
  expect(events).toEqual(row.event ? [row.event] : []);
  expect(prompt).toHaveBeenCalledTimes(row.prompts);
  expect(requests.filter(({ path }) => path.startsWith('/weather'))).toHaveLength(row.requests);
});
