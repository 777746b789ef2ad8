/*
 * Builds the configuration that holds until the service has delivered one. The same object is
 * given to the platform as its defaults and, through parseConfigTexts, becomes the store's first
 * state. As safeJsonParse turns each text back, '100' ends as a number, 'true' as a boolean, and
 * '1.0.0', being no JSON, stays text. The slice validates the result while its module loads, so a
 * required key that is missing here, or a value of the wrong kind, throws at import.
 */
import { settings } from '@/platform/settings';

/**
 * An inactive tool stays in the list with isActive false; nothing drops it here. tool(2,
 * 'lightMeter', 2, 'tool-light-meter') gives an active item whose icon is picturesUrl followed by
 * /tool-light-meter.webp, so a picture is named without folder or extension.
 */
const tool = (id: number, i18nTitleKey: string, order: number, picture: string, isActive = true) => ({
  id,
  isActive,
  i18nTitleKey,
  order,
  icon: `${settings.picturesUrl}/${picture}.webp`,
});

/** The built-in values, each as the text in which the service would deliver it. */
export const firebaseDefaultConfig = {
  appBuildNumber: '99999999999',
  appStoreAppUrl: settings.appStoreUrl,
  playStoreAppUrl: settings.playStoreUrl,
  privacyPolicyUrl: `${settings.websiteUrl}/privacy`,
  termsUrl: `${settings.websiteUrl}/terms`,
  contactAddress: settings.supportAddress,
  hardRateWall: 'false',
  apiType: '1',
  onDeviceModelEnabled: 'true',
  maxPremiumOfflineIdentificationCount: '100',
  signInOptions: JSON.stringify(['apple', 'google', 'mail']),
  plantTools: JSON.stringify({
    items: [
      tool(0, 'plantIdentifier', 0, 'tool-plant-identifier'),
      tool(1, 'diseaseIdentifier', 1, 'tool-disease-identifier'),
      tool(2, 'lightMeter', 2, 'tool-light-meter'),
      tool(3, 'waterMeter', 3, 'tool-water-meter'),
      tool(4, 'askBotanist', 4, 'tool-ask-botanist'),
      tool(4, 'askBotanist', 5, 'tool-ask-botanist'),
      tool(4, 'askBotanist', 6, 'tool-ask-botanist'),
      tool(4, 'askBotanist', 7, 'tool-ask-botanist'),
      tool(9, 'plantFinder', 9, 'tool-plant-finder', false),
    ],
  }),
  plantToolsVisibleItemCount: '6',
  onboardingTutorialActive: 'true',
  isLightMeterActive: 'true',
  maxTotalChatToken: '3000',
  forceUpdateMinVersion: '1.0.0',
  isClipboardUdlCheckActive: 'true',
  isAddToGardenSheetActive: 'true',
  gardenAnimationDuration: '2000',
  isExecutionTimerActive: 'true',
  isExecutionTimerFirstSessionOnly: 'true',
  isAIBotanistQuestionFormActive: 'false',
  onboardingAutoNavigateTimeout: '7000',
  bugBubbleManager: JSON.stringify({ allowedDebugUserIds: [], isActive: false }),
  userReviewMechanism: '0',
  userReviewConfig: JSON.stringify({ initialTriggerProcessCount: 1, retryIntervalProcessCount: 2 }),
  harvestConfig: JSON.stringify({ isActive: false, visibleItemCount: 3 }),
  userInterviewConfig: JSON.stringify({
    sessions: [1000],
    interviewLink: `${settings.websiteUrl}/interview`,
  }),
  pushNotificationAbFlag: 'true',
  onboardingFlow: JSON.stringify({
    activeFlow: 'v1',
    flows: {
      v1: {
        steps: [
          {
            screen: '/onboarding-get-started',
            autoNavigate: false,
            showPagination: false,
            fullScreenPress: false,
          },
        ],
      },
    },
  }),
};
