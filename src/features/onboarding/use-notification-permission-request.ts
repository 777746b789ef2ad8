import { useEffect, useRef } from 'react';
import { logEvent } from '@/analytics';
import {
  syncNotificationPermissionProperty,
  waitForOneSignalInitialization,
} from '@/features/reminders/push/push-notifications';
import { crashlytics } from '@/platform/crash-reports';
import { canRequestPushPermission, requestPushPermission } from '@/platform/push';

/** Asks for notifications from an onboarding screen, the first time that it is enabled. */
export function useOnboardingNotificationPermissionRequest({ enabled }: { enabled: boolean }) {
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!enabled || hasAsked.current) return;
    hasAsked.current = true;
    askForPermission().catch((error) =>
      crashlytics.recordError(error, 'useOnboardingNotificationPermissionRequest :: [CATCH]'),
    );
  }, [enabled]);
}

async function askForPermission() {
  if (!(await waitForOneSignalInitialization()) || !(await canRequestPushPermission())) return;
  logEvent('onboarding_step1_notification_permission_prompt_shown');
  const granted = await requestPushPermission(false);
  await syncNotificationPermissionProperty({ hasPermission: granted, source: 'prompt_result' });
  logEvent('onboarding_step1_notification_permission_prompt_result', { granted });
}
