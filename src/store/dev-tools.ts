import type { DevToolsEnhancerOptions } from '@reduxjs/toolkit';
import { emptyDeepLinkData, setUnifiedDeepLinkData } from '@/features/account/web-to-app/slice';
import type { RootState } from './root-reducer';

/** A browser's developer tools may watch the store, but not the password that a web link brings. */
export const devTools: DevToolsEnhancerOptions = {
  actionSanitizer: (action) =>
    setUnifiedDeepLinkData.match(action) ? { ...action, payload: emptyDeepLinkData } : action,
  stateSanitizer: (state) => {
    const { webToApp } = state as RootState;
    return { ...state, webToApp: { ...webToApp, unifiedDeepLinkData: emptyDeepLinkData } };
  },
};
