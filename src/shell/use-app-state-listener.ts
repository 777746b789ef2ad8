/*
 * Logs an event when the application leaves the foreground and another when it comes back from the
 * background, both with the path on screen. The refs outlive the effect, which subscribes anew at
 * each path, so a change of screens neither restarts the measured time nor loses the last state.
 */
import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import { getState } from '@/core/app-store';
import { getAppState, onAppStateChange } from '@/platform/app-state';

export const getPathSource = (pathname: string) =>
  pathname === '/' ? 'splash' : pathname.replace(/^\//, '');

/** Tells where new users leave the application, and after how long. It has no interest in those who stayed. */
export function useAppStateListener() {
  const pathname = usePathname();
  const lastState = useRef(getAppState());
  const foregroundSince = useRef(Date.now());

  useEffect(() => {
    if (getState().analytics.onboardingComplete) return;
    const source = getPathSource(pathname);

    return onAppStateChange((state) => {
      const last = lastState.current;
      lastState.current = state;
      if (last === 'background' && state === 'active') {
        foregroundSince.current = Date.now();
        logEvent('custom_app_foreground', { source });
      } else if (last === 'active' && state !== 'active') {
        const foreground_duration = Date.now() - foregroundSince.current;
        logEvent('custom_app_background', { source, foreground_duration });
      }
    });
  }, [pathname]);
}
