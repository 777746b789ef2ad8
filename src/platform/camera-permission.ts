import { useEffect, useSyncExternalStore } from 'react';
import { onAppStateChange } from './app-state';
import { askCameraAccess, readCameraAccess } from './camera-access';
import type { Permission } from './permission';

// One state for the whole application: a panel that asks for the camera and the view that waits for the
// answer are different components, and the permission hook of the camera library gives each its own copy.
let permission: Permission | null = null;
const listeners = new Set<() => void>();

function share(next: Permission): Permission {
  if (next.granted !== permission?.granted || next.canAskAgain !== permission.canAskAgain) {
    permission = next;
    for (const listener of listeners) listener();
  }
  return next;
}

export async function refreshCameraPermission(): Promise<void> {
  try {
    share(await readCameraAccess());
  } catch (error) {
    console.warn('The camera permission could not be read:', error);
  }
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The camera permission, null until it has been read; the same for everybody who looks at it. */
export function useCameraPermission(): Permission | null {
  useEffect(() => {
    refreshCameraPermission();
    // The user may come back from the system settings with another answer.
    return onAppStateChange((state) => {
      if (state === 'active') refreshCameraPermission();
    });
  }, []);
  return useSyncExternalStore(subscribe, () => permission);
}

export async function requestCameraPermission(): Promise<Permission> {
  return share(await askCameraAccess());
}
