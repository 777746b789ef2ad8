import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { View } from '@/components/view/view';
import { GetStartedLoginModal } from './designs/get-started-login-modal';
import { GetStartedV1 } from './designs/get-started-v1';
import { GetStartedV2 } from './designs/get-started-v2';
import { GetStartedV3 } from './designs/get-started-v3';
import { GetStartedV4 } from './designs/get-started-v4';
import { GetStartedV5 } from './designs/get-started-v5';
import { useActiveFlow } from './use-onboarding-steps';
import { useRequestTrackingTransparency } from './use-request-tracking-transparency';

const designs = {
  v1: GetStartedV1,
  v2: GetStartedV2,
  v3: GetStartedV3,
  v4: GetStartedV4,
  v5: GetStartedV5,
};

export function GetStartedLayout() {
  const activeFlow = useActiveFlow();
  useRequestTrackingTransparency();
  useEffect(() => {
    logEvent('welcome_screen_seen', {}, 'appsflyer');
    logEvent('lnd_get_started', { getStartedVariant: activeFlow }, 'all');
  }, [activeFlow]);

  const Design = designs[activeFlow];
  return (
    <View flex={1}>
      <Design />
      <GetStartedLoginModal />
    </View>
  );
}
