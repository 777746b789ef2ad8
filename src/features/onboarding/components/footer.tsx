import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { t } from '@/core/translations';
import { Button } from '@/design-system/controls/button';
import { View } from '@/design-system/primitives/view';
import { normalizedSizes } from '@/design-system/tokens';
import { requestReview } from '@/features/account/review/store-review';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { playHaptic } from '@/platform/haptics';
import { isOnboardingStepRoute } from '../flow';
import { useOnboardingFlow } from '../use-onboarding-flow';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { Pagination } from './pagination';
import { useLoadTime } from './use-load-time';

/** The one button of onboarding, for whichever screen is showing. Hidden, it still lets the flow move on by itself. */
export function Footer() {
  const { bottom } = useSafeAreaInsets();
  const { pathname, activeFlow } = useOnboardingFlow();
  const { handleNavigation, isLoading } = useOnboardingNavigation({ enableAutoNavigate: true });
  const isVisible = isFooterVisible(pathname, activeFlow);
  const { measureLoadTime } = useLoadTime({ enabled: isVisible, eventName: 'onboarding_cta_loaded' });

  const moveOn = async () => {
    playHaptic('medium');
    if (pathname === '/onboarding-step-2' && activeFlow === 'v4') {
      logEvent('btn_onboarding_review_request', {}, 'all');
      await requestReview();
    } else if (pathname === '/onboarding-notification' && activeFlow === 'v5') {
      logEvent('btn_onboarding_notification_allow', {}, 'all');
      await requestNotificationPermission();
    }
    await handleNavigation({ pressArea: 'button', source: 'footer' });
  };

  if (!isVisible) return null;
  return (
    <View px={normalizedSizes.size5} pb={bottom + normalizedSizes.size5} space={normalizedSizes.size4}>
      <Pagination />
      <Button
        title={t(titleKey(pathname))}
        loading={isLoading}
        activeOpacity={0.8}
        delayPressIn={0}
        onPressIn={moveOn}
        onLayout={measureLoadTime}
      />
    </View>
  );
}

export function isFooterVisible(pathname: string, activeFlow: string) {
  if (pathname === '/onboarding-notification') return activeFlow === 'v5';
  // These two designs bring their own buttons.
  if (pathname === '/onboarding-get-started') return activeFlow !== 'v2' && activeFlow !== 'v5';
  return pathname === '/onboarding-hard-rate' || isOnboardingStepRoute(pathname);
}

function titleKey(pathname: string) {
  if (pathname === '/onboarding-hard-rate') return 'onboarding:hardRateCta';
  return pathname === '/onboarding-get-started' ? 'common:getStarted' : 'common:continue';
}
