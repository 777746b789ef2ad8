/*
 * Puts the active flow's design behind each onboarding route: the numbered steps and the
 * notification screen take their component from `useFlowDesigns`, while the intro has a fixed one.
 * The layouts add only what happens on entry, such as an analytics event.
 */
import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { OnboardingIntroV1 } from './designs/onboarding-intro-v1';
import { useFlowDesigns } from './flow-designs';
import { useActiveFlow } from './use-onboarding-steps';

export function OnboardingIntroLayout() {
  useEffect(() => logEvent('lnd_onboarding_intro', {}, 'all'), []);
  return <OnboardingIntroV1 />;
}

export function Step1Layout() {
  const activeFlow = useActiveFlow();
  const { Step1 } = useFlowDesigns();
  // Depends on `activeFlow`, so a flow that becomes v4 while the screen is open triggers the
  // request too.
  useEffect(() => {
    if (activeFlow === 'v4') requestNotificationPermission();
  }, [activeFlow]);
  return <Step1 />;
}

export function Step2Layout() {
  const { Step2 } = useFlowDesigns();
  return <Step2 />;
}

export function Step3Layout() {
  const { Step3 } = useFlowDesigns();
  return <Step3 />;
}

export function NotificationLayout() {
  const { Notification } = useFlowDesigns();
  useEffect(() => logEvent('lnd_onboarding_notification'), []);
  return <Notification />;
}
