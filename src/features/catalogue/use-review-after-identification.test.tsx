/*
 * Checks how often the review flow starts when a plant page is opened. Each case fills a fresh
 * store with an identification result and a review mechanism, renders a small router with the hook
 * in a group's layout, goes to the page and counts the calls of the mocked trigger.
 */
import { router, Stack } from 'expo-router';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { setRemoteConfig } from '@/core/remote-config/slice';
import { triggerUserReviewMechanismFlow } from '@/features/account/review/triggers';
import { setIdentificationResult } from '@/features/identification/slice';
import { makeStore } from '@/store/make-store';
import { useReviewAfterIdentification } from './use-review-after-identification';

// Jest lifts this above the imports, so the hook gets the mocked trigger too.
jest.mock('@/features/account/review/triggers');

function DetailLayout() {
  useReviewAfterIdentification();
  return <Stack />;
}

it.each([
  { referrer: 'identification', userReviewMechanism: 0, times: 1 },
  { referrer: 'identification', userReviewMechanism: 1, times: 0 },
  { referrer: 'search', userReviewMechanism: 0, times: 0 },
])(
  'asks $times times after "$referrer" with mechanism $userReviewMechanism',
  ({ referrer, userReviewMechanism, times }) => {
    // One mock serves all cases, so each has to start counting from zero.
    jest.mocked(triggerUserReviewMechanismFlow).mockClear();
    const store = makeStore();
    store.dispatch(
      setIdentificationResult([{ id: 1, name: 'Fern', botanicalName: 'Polypodium', thumbnail: { url: '' } }]),
    );
    // Spreading the present values changes the mechanism and leaves the rest of the configuration
    // as it was.
    store.dispatch(setRemoteConfig({ ...store.getState().remoteConfig.values, userReviewMechanism }));
    renderRouter({
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      index: () => <Text>Processing</Text>,
      '(detail)/_layout': DetailLayout,
      '(detail)/plant-detail': () => <Text>Fern</Text>,
    });
    // A group in parentheses is no part of the address, so /plant-detail opens inside
    // DetailLayout. act lets the effects run before the calls are counted.
    act(() => router.replace({ pathname: '/plant-detail', params: { id: 1, referrer } }));
    // Without this check, the cases that expect no call would pass even if the page had not
    // opened.
    expect(screen.getByText('Fern')).toBeOnTheScreen();
    expect(triggerUserReviewMechanismFlow).toHaveBeenCalledTimes(times);
  },
);
