import { keptId } from './browser/kept-id';
import { getPhoneAnswers, onPhoneAnswersChange } from './browser/phone-answers';
import { record } from './browser/recorder';

// The scripted phone says "undetermined" until somebody asks, and then the user agrees.
let hasAgreed = false;
const listeners = new Set<(granted: boolean) => void>();

function isGranted(): boolean {
  const { pushPermission = 'undetermined' } = getPhoneAnswers();
  return pushPermission === 'granted' || (pushPermission === 'undetermined' && hasAgreed);
}

let wasGranted = isGranted();

function tellChange(): void {
  const granted = isGranted();
  if (granted === wasGranted) return;
  wasGranted = granted;
  for (const listener of listeners) listener(granted);
}

onPhoneAnswersChange(tellChange);

export function initializePush(): boolean {
  record('push', 'initialize');
  return true;
}

export const setPushLanguage = (code: string): void => record('push', 'set_language', { code });
export const loginToPush = (userId: string): void => record('push', 'login', { userId });
export const addPushTag = (name: string, value: string): void => record('push', 'add_tag', { [name]: value });

export async function getPushPermission(): Promise<boolean> {
  return isGranted();
}

export async function canRequestPushPermission(): Promise<boolean> {
  return !isGranted() && getPhoneAnswers().pushPermission !== 'denied';
}

export async function requestPushPermission(fallbackToSettings: boolean): Promise<boolean> {
  record('push', 'request_permission', { fallbackToSettings });
  hasAgreed = true;
  tellChange();
  return isGranted();
}

export function onPushPermissionChange(listener: (granted: boolean) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const onPushTokenChange = (listener: () => void): (() => void) => onPushPermissionChange(listener);

export async function getPushToken(): Promise<string | null> {
  return isGranted() ? keptId('push-token') : null;
}
