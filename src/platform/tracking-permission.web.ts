import { getPhoneAnswers } from './browser/phone-answers';
import type { Permission } from './permission';

// Android has no such permission and always says yes; a scripted phone may ask.
let hasAgreed = false;

export async function getTrackingPermission(): Promise<Permission> {
  const { trackingPermission = 'granted' } = getPhoneAnswers();
  const isOpen = trackingPermission === 'undetermined';
  return { granted: trackingPermission === 'granted' || (isOpen && hasAgreed), canAskAgain: isOpen };
}

export function requestTrackingPermission(): Promise<Permission> {
  hasAgreed = true;
  return getTrackingPermission();
}
