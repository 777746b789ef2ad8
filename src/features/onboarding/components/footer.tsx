/*
 * Draws the pagination and a button below the onboarding screens, working out visibility, title
 * and system prompt from the pathname and the active flow. A press plays a haptic, starts the
 * prompt if the screen has one, and hands its result to handleNavigation. The helpers below the
 * component keep no state but compare the pathname with literal routes, so a renamed route has to
 * be changed in them too.
 */
import { usePathname } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button, View } from '@/components';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { requestReview } from '@/features/account/review/store-review';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { playHaptic } from '@/platform/haptics';
import {
  ALL_ONBOARDING_PATHNAMES,
  FOOTER_NON_VISIBLE_FLOW_VARIANT_FOR_GET_STARTED,
  FOOTER_NON_VISIBLE_ROUTES,
} from '../constants';
import { useOnboardingNavigation } from '../use-onboarding-navigation';
import { useActiveFlow } from '../use-onboarding-steps';
import { onTouch } from './on-touch';
import { Pagination } from './pagination';
import { useLoadTime } from './use-load-time';

/**
 * Widened to plain strings, because includes on the literal tuple would not accept an arbitrary
 * pathname.
 */
const onboardingPathnames: readonly string[] = ALL_ONBOARDING_PATHNAMES;

/** The one button of onboarding, for whichever screen is showing. Hidden, it still lets the flow move on by itself. */
export function Footer() {
  const { bottom } = useSafeAreaInsets();
  const pathname = usePathname();
  const activeFlow = useActiveFlow();
  const { handleNavigation, isLoading } = useOnboardingNavigation({ enableAutoNavigate: true });
  const isVisible = isFooterVisible(pathname, activeFlow);
  // The clock starts when the footer goes from hidden to visible, and the next layout reports the
  // time. Going from one visible screen to another starts no new measurement.
  const { measureLoadTime } = useLoadTime({ enabled: isVisible, eventName: 'onboarding_cta_loaded' });

  const moveOn = () => {
    playHaptic('medium');
    // openPrompt runs first, being an argument, so the system is asked before handleNavigation is
    // entered. On screens without a prompt it gives undefined.
    handleNavigation({ pressArea: 'button', source: 'footer' }, openPrompt(pathname, activeFlow));
  };

  // Has to stay below the hooks, which must run in the same order on hidden screens too.
  if (!isVisible) return null;
  return (
    <View
      px={normalizedSizes.size5}
      pt={normalizedSizes.size3}
      pb={bottom + normalizedSizes.size5}
      space={normalizedSizes.size4}
    >
      <Pagination />
      <Button
        title={t(titleKey(pathname))}
        loading={isLoading}
        activeOpacity={0.8}
        onLayout={measureLoadTime}
        {...onTouch(moveOn)}
      />
    </View>
  );
}

/** Two screens ask the system something before the flow goes on. */
function openPrompt(pathname: string, activeFlow: string) {
  if (pathname === '/onboarding-step-2' && activeFlow === 'v4') {
    logEvent('btn_onboarding_review_request', {}, 'all');
    return requestReview();
  }
  if (pathname === '/onboarding-notification' && activeFlow === 'v5') {
    logEvent('btn_onboarding_notification_allow', {}, 'all');
    return requestNotificationPermission();
  }
}

export function isFooterVisible(pathname: string, activeFlow: string) {
  // Account screens are in the first list as well: '/onboarding-login' passes the first test and
  // is turned away by the second.
  if (!onboardingPathnames.includes(pathname) || FOOTER_NON_VISIBLE_ROUTES.includes(pathname)) return false;
  if (pathname === '/onboarding-intro') return false;
  if (pathname === '/onboarding-notification') return activeFlow === 'v5';
  if (pathname !== '/onboarding-get-started') return true;
  // Gives false for v2 and v5, and true for a flow such as v4.
  return !FOOTER_NON_VISIBLE_FLOW_VARIANT_FOR_GET_STARTED.includes(activeFlow);
}

function titleKey(pathname: string) {
  if (pathname === '/onboarding-hard-rate') return 'onboarding:hardRateCta';
  return pathname === '/onboarding-get-started' ? 'common:getStarted' : 'common:continue';
}
