import { showAlert } from './alert';
import type { Permission } from './permission';

// Some browsers do not tell what their user decided, and some ask anew at each opening. What was allowed once holds
// until the page goes.
let wasGranted = false;
// One may be plugged in later, so whoever has no camera can always ask for it again.
let isMissing = false;

export async function readCameraAccess(): Promise<Permission> {
  const state = await readState();
  return {
    granted: !isMissing && (state === 'granted' || (state === 'prompt' && wasGranted)),
    canAskAgain: isMissing || state !== 'denied',
  };
}

async function readState(): Promise<PermissionState> {
  try {
    return (await navigator.permissions.query({ name: 'camera' })).state;
  } catch {
    return 'prompt';
  }
}

/** Opens a camera, or says that there is none: otherwise the page would only stay black. */
export async function openCamera(video: MediaStreamConstraints['video']): Promise<MediaStream> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video });
    isMissing = false;
    return stream;
  } catch (error) {
    isMissing = (error as DOMException).name === 'NotFoundError';
    if (isMissing) showAlert('No Camera', 'This computer has none. Choose a photo instead.');
    throw error;
  }
}

export function closeCamera(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}

/** A browser asks its user when the camera is opened, and at no other time. */
export async function askCameraAccess(): Promise<Permission> {
  try {
    closeCamera(await openCamera(true));
    wasGranted = true;
  } catch {
    wasGranted = false;
  }
  return readCameraAccess();
}
