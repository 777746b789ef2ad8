import Constants from 'expo-constants';
import { keptId } from './browser/kept-id';

const { name, version, android } = Constants.expoConfig ?? {};

export const application = {
  name: name ?? 'Verdlet',
  version: version ?? '',
  buildNumber: String(android?.versionCode ?? ''),
};

/** Stands for the id that Android gives an application on a device. */
export function getAndroidId(): string | null {
  return keptId('android-id');
}
