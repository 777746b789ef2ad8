import * as Application from 'expo-application';
import { isAndroid } from './os';

export const application = {
  name: Application.applicationName ?? 'Verdlet',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};

/** The id that Android gives this application on this device; null elsewhere. */
export function getAndroidId(): string | null {
  return isAndroid ? Application.getAndroidId() : null;
}
