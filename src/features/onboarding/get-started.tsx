import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { GetStartedV1 } from './designs/get-started-v1';
import { useOnboardingFlow } from './use-onboarding-flow';
import { useRequestTrackingTransparency } from './use-request-tracking-transparency';

export function GetStartedLayout() {
  const { activeFlow } = useOnboardingFlow();
  useRequestTrackingTransparency();
  useEffect(() => {
    logEvent('welcome_screen_seen', {}, 'appsflyer');
    logEvent('lnd_get_started', { getStartedVariant: activeFlow }, 'all');
  }, [activeFlow]);

  return <GetStartedV1 />;
}
