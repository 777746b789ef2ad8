import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { View } from '@/components';
import { GetStartedLoginModal } from './designs/get-started-login-modal';
import { useFlowDesigns } from './flow-designs';
import { useActiveFlow } from './use-onboarding-steps';
import { useRequestTrackingTransparency } from './use-request-tracking-transparency';

export function GetStartedLayout() {
  const activeFlow = useActiveFlow();
  const { GetStarted } = useFlowDesigns();
  useRequestTrackingTransparency();
  useEffect(() => {
    logEvent('welcome_screen_seen', {}, 'appsflyer');
    logEvent('lnd_get_started', { getStartedVariant: activeFlow }, 'all');
  }, [activeFlow]);

  return (
    <View flex={1}>
      <GetStarted />
      <GetStartedLoginModal />
    </View>
  );
}
