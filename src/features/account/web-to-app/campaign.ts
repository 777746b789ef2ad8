import {
  DeeplinkCampaign,
  DeeplinkOnboarding,
  setDeeplinkCampaignType,
  setDeeplinkOnboardingType,
  setUdlFoundedOnDeepLink,
} from '@/analytics/slice';
import { dispatch, getState } from '@/core/app-store';
import type { AttributionLink } from '@/platform/attribution';

export const W2aCampaignService = {
  /** True for a link that names a campaign in place of an account: nothing else is to be found in it. */
  handleW2aCampaignDetection(data: AttributionLink['data']): boolean {
    if (data?.deep_link_sub1 === DeeplinkOnboarding.WEED) {
      dispatch(setDeeplinkOnboardingType(DeeplinkOnboarding.WEED));
    }
    if (data?.deep_link_value !== DeeplinkCampaign.FACEBOOK_W2A) return false;

    const { udlFoundedOnDeepLink, appInitializerStartTime } = getState().analytics;
    if (udlFoundedOnDeepLink.status !== 'LOGGED') {
      const amount = appInitializerStartTime ? Date.now() - appInitializerStartTime : 0;
      dispatch(setUdlFoundedOnDeepLink({ status: 'FOUND', amount }));
    }
    dispatch(setDeeplinkCampaignType(DeeplinkCampaign.FACEBOOK_W2A));
    return true;
  },
};
