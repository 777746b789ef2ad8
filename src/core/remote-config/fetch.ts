/*
 * Brings the remote configuration from the service into the store. Separate steps set the limits
 * and defaults, fetch, and then parse and validate the texts, each followed by a funnel event; a
 * refresh does the fetching and applying in one call without events. Values reach the store only
 * as a whole set that passed the schema.
 */
import { withLoggingExecutionTime } from '@/analytics/execution-time';
import { logInitializerFunnelEvent } from '@/analytics/funnel';
import { FunnelEventStep } from '@/analytics/funnel-steps';
import { dispatch } from '@/core/app-store';
import {
  fetchAndActivate,
  getConfigValues,
  setConfigDefaults,
  setConfigSettings,
} from '@/platform/remote-config';
import { firebaseDefaultConfig } from './defaults';
import { parseConfigTexts } from './parse-config-texts';
import { RemoteConfigSchema } from './schema';
import { setRemoteConfig } from './slice';

const HALF_A_DAY = 12 * 60 * 60 * 1000;

export async function prepareRemoteConfig() {
  await withLoggingExecutionTime(
    setConfigSettings,
    'setConfigSettings',
  )({ fetchTimeoutMillis: 10_000, minimumFetchIntervalMillis: HALF_A_DAY });
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_SETTINGS_SET);

  await withLoggingExecutionTime(setConfigDefaults, 'setDefaults')(firebaseDefaultConfig);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_DEFAULTS_SET);
}

/**
 * A failed fetch is logged and goes no further, so the caller carries on with the values already
 * active. The funnel event follows in either case.
 */
export async function fetchRemoteConfig() {
  try {
    await withLoggingExecutionTime(fetchAndActivate, 'fetchAndActivate')();
  } catch (error) {
    console.error('Error fetching and activating remote config:', error);
  }
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_REMOTE_CONFIG_FETCHED_AND_ACTIVATED);
}

export const countKeys = (values: object) => ({ info: String(Object.keys(values).length) });

export function parseAndSetRemoteConfig(texts: Record<string, string>) {
  const values = parseConfigTexts(texts);
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_RESTRUCTURED_CONFIG_VALUES, countKeys(values));
  const info = applyRemoteConfig(values) ? 'success' : 'fail';
  logInitializerFunnelEvent(FunnelEventStep.FIREBASE_VALIDATED_CONFIG_VALUES, { info });
}

/**
 * When validation fails the store keeps its earlier set, and the false given back becomes 'fail'
 * in the funnel event.
 */
function applyRemoteConfig(values: Record<string, unknown>) {
  const { success, data, error } = RemoteConfigSchema.safeParse(values);
  if (success) dispatch(setRemoteConfig(data));
  else console.error('Error parsing remote config values:', error.issues);
  return success;
}

/** Fetches the configuration now, however fresh the one in force is. */
export async function refreshRemoteConfig() {
  // Within half a day of the last fetch Firebase would answer from its cache; an interval of one
  // millisecond makes it ask the service. A failure from here on rejects to the caller.
  await setConfigSettings({ minimumFetchIntervalMillis: 1 });
  await fetchAndActivate();
  applyRemoteConfig(parseConfigTexts(getConfigValues()));
}
