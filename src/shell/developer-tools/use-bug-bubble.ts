import { useEffect, useState } from 'react';
import { getState, subscribe } from '@/core/app-store';

/** What the developer overlay records. */
export const bugBubbleConfig = { network: true, console: true, analytics: true, websocket: false };

/** Whether this device may see the developer overlay: remote configuration lists the users who do. */
export function useBugBubble() {
  const [showBugBubble, setShowBugBubble] = useState(isAllowed);
  // Also called before the first screen shows, so that the restored state counts from the first frame on.
  const initializeBugBubble = () => setShowBugBubble(isAllowed());

  useEffect(() => {
    setShowBugBubble(isAllowed());
    // The root layout stands above the store's provider, so it listens to the store itself.
    return subscribe(() => setShowBugBubble(isAllowed()));
  }, []);

  return { showBugBubble, initializeBugBubble, bugBubbleConfig };
}

function isAllowed() {
  const { remoteConfig, user } = getState();
  const manager = remoteConfig?.values.bugBubbleManager;
  return !!manager?.isActive && manager.allowedDebugUserIds.includes(user.userId ?? '');
}
