import { DeeplinkCampaign, selectDeeplinkCampaignType } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';

/** People whom the campaign sends from the web sign in during onboarding, and go on to the home tab. */
export const useIsFacebookCampaign = () =>
  useAppSelector(selectDeeplinkCampaignType) === DeeplinkCampaign.FACEBOOK_W2A;
