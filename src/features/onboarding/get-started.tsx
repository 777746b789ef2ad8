import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button } from '@/components/button/button';
import { View } from '@/components/view/view';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { FOOTER_NON_VISIBLE_FLOW_VARIANT_FOR_GET_STARTED } from './constants';
import { GetStartedV1 } from './designs/get-started-v1';
import { useOnboardingNavigation } from './use-onboarding-navigation';
import { useActiveFlow } from './use-onboarding-steps';
import { useRequestTrackingTransparency } from './use-request-tracking-transparency';

export function GetStartedLayout() {
  const activeFlow = useActiveFlow();
  useRequestTrackingTransparency();
  useEffect(() => {
    logEvent('welcome_screen_seen', {}, 'appsflyer');
    logEvent('lnd_get_started', { getStartedVariant: activeFlow }, 'all');
  }, [activeFlow]);

  const hasOwnButton = FOOTER_NON_VISIBLE_FLOW_VARIANT_FOR_GET_STARTED.includes(activeFlow);
  return (
    <View flex={1}>
      <GetStartedV1 />
      {hasOwnButton && <GetStartedButton />}
    </View>
  );
}

/** For the flows in which the footer leaves the button to the screen. */
function GetStartedButton() {
  const { bottom } = useSafeAreaInsets();
  const { handleNavigation } = useOnboardingNavigation();
  return (
    <View px={normalizedSizes.size5} pb={bottom + normalizedSizes.size5}>
      <Button title={t('common:getStarted')} onPress={() => handleNavigation({ pressArea: 'button' })} />
    </View>
  );
}
