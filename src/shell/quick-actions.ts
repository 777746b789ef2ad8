import { type Href, router } from 'expo-router';
import { useEffect } from 'react';
import { logEvent } from '@/analytics/log-event';
import { closeSheets } from '@/components/sheet/close-sheets';
import { dispatch, getState } from '@/core/app-store';
import { t } from '@/core/translations';
import { setIsQuickIdentify } from '@/features/identification/slice';
import { onQuickAction, type QuickActionItem, setQuickActions } from '@/platform/quick-actions';
import { checkIfUpdateNeeded } from './force-update/check-if-update-needed';

/** Puts "Identify" on the home screen, beside the application's icon. */
export async function initializeQuickActions() {
  try {
    await setQuickActions([
      {
        id: 'identify',
        title: t('quickActions:identify'),
        icon: 'identify',
        params: { path: 'identification-camera' },
      },
    ]);
  } catch (error) {
    console.error('Error setting quick action items', error);
  }
}

/** Where a chosen action leads, and whether start-up puts the home tab beneath it. */
export type QuickActionRoute = { targetPath: Href & string; shouldRouteWithHomeLayout: boolean };

export function handleQuickActionNavigation({ id, params }: QuickActionItem): QuickActionRoute {
  if (id !== 'identify') {
    return { targetPath: `/${params?.path ?? ''}` as Href & string, shouldRouteWithHomeLayout: true };
  }
  logEvent('context_menu_identify', undefined, 'all');
  dispatch(setIsQuickIdentify(true));
  return { targetPath: '/identification-camera', shouldRouteWithHomeLayout: true };
}

/** Follows actions chosen while the application runs. The one that launched it is start-up's. */
export function useQuickActionsListener() {
  useEffect(
    () =>
      onQuickAction((action) => {
        if (!getState().analytics.onboardingComplete || checkIfUpdateNeeded()) return;
        closeSheets();
        router.navigate(handleQuickActionNavigation(action).targetPath);
      }),
    [],
  );
}
