import {
  fetchAndActivate as fetchFromProject,
  getAll,
  getRemoteConfig,
  setDefaults,
  setConfigSettings as setSettings,
} from '@react-native-firebase/remote-config';
import { settings } from './settings';

export interface ConfigSettings {
  fetchTimeoutMillis?: number;
  minimumFetchIntervalMillis?: number;
}

const remoteConfig = getRemoteConfig();

export async function setConfigSettings({ fetchTimeoutMillis, ...others }: ConfigSettings): Promise<void> {
  // The library has another name for the timeout, and would silently keep its own for this one.
  const timeout = fetchTimeoutMillis && { fetchTimeMillis: fetchTimeoutMillis };
  await setSettings(remoteConfig, { ...others, ...timeout });
}

export async function setConfigDefaults(defaults: Record<string, string | number | boolean>): Promise<void> {
  await setDefaults(remoteConfig, defaults);
}

/** Fetches the delivered values and puts them in force; tells whether there were new ones. */
export async function fetchAndActivate(): Promise<boolean> {
  return settings.usesHostedProject && fetchFromProject(remoteConfig);
}

/** Every value as text, delivered or default. */
export function getConfigValues(): Record<string, string> {
  const values = Object.entries(getAll(remoteConfig));
  return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
}
