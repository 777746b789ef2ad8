import type { Permission } from './permission';

// Some browsers do not tell what their user decided, and some ask anew at each opening. What was allowed once holds
// until the page goes.
let wasGranted = false;

export async function readCameraAccess(): Promise<Permission> {
  const state = await readState();
  return {
    granted: state === 'granted' || (state === 'prompt' && wasGranted),
    canAskAgain: state !== 'denied',
  };
}

async function readState(): Promise<PermissionState> {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state;
  } catch {
    return 'prompt';
  }
}

/** A browser asks its user when the camera is opened, and at no other time. */
export async function askCameraAccess(): Promise<Permission> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    wasGranted = true;
  } catch {
    wasGranted = false;
  }
  return readCameraAccess();
}
