/*
 * Renders the first onboarding step in the design its flow calls for, and stands in for screens
 * that have nothing to show by moving the flow on as soon as they mount.
 */
import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { Step1V2 } from './designs/step1-v2';
import { Step1V1 } from './designs/steps-v1';
import { useOnboardingNavigation } from './use-onboarding-navigation';
import { useActiveFlow } from './use-onboarding-steps';

export function Step1Layout() {
  const activeFlow = useActiveFlow();
  useEffect(() => {
    if (activeFlow === 'v4') requestNotificationPermission();
  }, [activeFlow]);
  // Every flow other than v2 falls back to the V1 design.
  return activeFlow === 'v2' ? <Step1V2 /> : <Step1V1 />;
}

/** These screens have no design yet, and no button of their own: the flow goes on past them. */
function usePassThrough() {
  const { handleNavigation } = useOnboardingNavigation();
  useEffect(() => {
    handleNavigation({ isAutoNavigate: true });
  }, []);
}

export function OnboardingIntroLayout() {
  useEffect(() => logEvent('lnd_onboarding_intro', {}, 'all'), []);
  // Stays below the logging effect: effects run in the order they are declared, so the event is
  // logged before the flow moves on.
  usePassThrough();
  return null;
}

export function Step4Layout() {
  usePassThrough();
  return null;
}

export function NotificationLayout() {
  useEffect(() => logEvent('lnd_onboarding_notification'), []);
  usePassThrough();
  return null;
}
