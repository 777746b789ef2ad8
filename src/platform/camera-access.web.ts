import type { Permission } from './permission';

export async function readCameraAccess(): Promise<Permission> {
  const { state } = await navigator.permissions.query({ name: 'camera' });
  return { granted: state === 'granted', canAskAgain: state === 'prompt' };
}

/** A browser asks its user when the camera is opened, and at no other time. */
export async function askCameraAccess(): Promise<Permission> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return { granted: true, canAskAgain: true };
  } catch {
    return readCameraAccess();
  }
}
