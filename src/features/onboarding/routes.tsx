import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { NotificationV1 } from './designs/notification-v1';
import { NotificationV2 } from './designs/notification-v2';
import { OnboardingIntroV1 } from './designs/onboarding-intro-v1';
import { Step1V2 } from './designs/step1-v2';
import { Step1V1, Step2V1, Step3V1 } from './designs/steps-v1';
import { Step1V3, Step2V2, Step3V3 } from './designs/video-steps';
import { useActiveFlow } from './use-onboarding-steps';

export function OnboardingIntroLayout() {
  useEffect(() => logEvent('lnd_onboarding_intro', {}, 'all'), []);
  return <OnboardingIntroV1 />;
}

export function Step1Layout() {
  const activeFlow = useActiveFlow();
  useEffect(() => {
    if (activeFlow === 'v4') requestNotificationPermission();
  }, [activeFlow]);
  if (activeFlow === 'v2') return <Step1V2 />;
  return activeFlow === 'v4' ? <Step1V3 /> : <Step1V1 />;
}

export const Step2Layout = () => (useActiveFlow() === 'v4' ? <Step2V2 /> : <Step2V1 />);

export const Step3Layout = () => (useActiveFlow() === 'v4' ? <Step3V3 /> : <Step3V1 />);

export function NotificationLayout() {
  useEffect(() => logEvent('lnd_onboarding_notification'), []);
  return useActiveFlow() === 'v5' ? <NotificationV2 /> : <NotificationV1 />;
}
