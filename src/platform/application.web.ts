import Constants from 'expo-constants';
import { keptId } from './browser/kept-id';

// The configuration that a browser gets has no part for Android.
const { name, version, extra } = Constants.expoConfig ?? {};

export const application = {
  name: name ?? 'Verdlet',
  version: version ?? '',
  buildNumber: String(extra?.buildNumber ?? ''),
};

/** Stands for the id that Android gives an application on a device. */
export function getAndroidId(): string | null {
  return keptId('android-id');
}
