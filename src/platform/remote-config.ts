import {
  fetchAndActivate as fetchFromProject,
  getAll,
  getRemoteConfig,
  setDefaults,
  setConfigSettings as setSettings,
} from '@react-native-firebase/remote-config';
import { inTime } from './in-time';
import { settings } from './settings';

export interface ConfigSettings {
  fetchTimeoutMillis?: number;
  minimumFetchIntervalMillis?: number;
}

const remoteConfig = getRemoteConfig();

let longestFetch = 60_000;

/**
 * The timeout is kept here: Android's library goes by a new one from its next start on (firebase-android-sdk#6610), and
 * counts it for each step of a fetch anew (#7715).
 */
export async function setConfigSettings({ fetchTimeoutMillis, ...others }: ConfigSettings): Promise<void> {
  longestFetch = fetchTimeoutMillis ?? longestFetch;
  await setSettings(remoteConfig, others);
}

export async function setConfigDefaults(defaults: Record<string, string | number | boolean>): Promise<void> {
  await setDefaults(remoteConfig, defaults);
}

/** Fetches the delivered values and puts them in force; tells whether there were new ones. */
export async function fetchAndActivate(): Promise<boolean> {
  return settings.usesHostedProject && inTime(fetchFromProject(remoteConfig), longestFetch);
}

/** Every value as text, delivered or default. */
export function getConfigValues(): Record<string, string> {
  const values = Object.entries(getAll(remoteConfig));
  return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
}
