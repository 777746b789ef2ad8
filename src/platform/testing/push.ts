import { onPhoneChange, phone, record, tellPhoneChange } from './phone';

let isInitialized = false;

export function initializePush(): boolean {
  isInitialized = true;
  record('push', 'initialize');
  return true;
}

export const setPushLanguage = (code: string): void => record('push', 'set_language', { code });
export const loginToPush = (userId: string): void => record('push', 'login', { userId });
export const addPushTag = (name: string, value: string): void => record('push', 'add_tag', { [name]: value });
export const getPushPermission = async (): Promise<boolean> =>
  isInitialized && phone.permissions.push.granted;
export const canRequestPushPermission = async (): Promise<boolean> => phone.permissions.push.canAskAgain;

export async function requestPushPermission(fallbackToSettings: boolean): Promise<boolean> {
  record('push', 'request_permission', { fallbackToSettings });
  phone.permissions.push = phone.answerToRequests;
  tellPhoneChange();
  return phone.answerToRequests.granted;
}

export function onPushPermissionChange(listener: (granted: boolean) => void): () => void {
  let last = phone.permissions.push.granted;
  return onPhoneChange(() => {
    const { granted } = phone.permissions.push;
    if (granted !== last) listener(granted);
    last = granted;
  });
}

export const onPushTokenChange = (listener: () => void): (() => void) => onPushPermissionChange(listener);

export const getPushToken = async (): Promise<string | null> =>
  phone.permissions.push.granted ? 'push-token' : null;
