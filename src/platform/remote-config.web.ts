import { keep, readKept } from './browser/kept-text';
import { settings } from './settings';

export interface ConfigSettings {
  fetchTimeoutMillis?: number;
  minimumFetchIntervalMillis?: number;
}

const STORED_AS = 'verdlet.remote-config';

let fetchTimeoutMillis = 60_000;
let defaults: Record<string, string> = {};
// The values of an earlier run hold until new ones arrive.
let delivered: Record<string, string> = JSON.parse(readKept(STORED_AS) ?? '{}');

/** The minimum interval does not count here: the local services are asked at every start. */
export async function setConfigSettings(configSettings: ConfigSettings): Promise<void> {
  fetchTimeoutMillis = configSettings.fetchTimeoutMillis ?? fetchTimeoutMillis;
}

export async function setConfigDefaults(values: Record<string, string | number | boolean>): Promise<void> {
  defaults = Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));
}

/** Fetches the delivered values and puts them in force; tells whether there were new ones. */
export async function fetchAndActivate(): Promise<boolean> {
  const response = await fetch(settings.remoteConfigUrl, {
    cache: 'no-store',
    signal: AbortSignal.timeout(fetchTimeoutMillis),
  });
  if (!response.ok) throw new Error(`Remote configuration answered ${response.status}`);
  const { values } = await response.json();
  // Kept, such an answer would also spoil every later start.
  if (!values) throw new Error('Remote configuration answered without values');
  const before = JSON.stringify(delivered);
  delivered = values;
  const after = JSON.stringify(delivered);
  keep(STORED_AS, after);
  return after !== before;
}

/** Every value as text, delivered or default. */
export function getConfigValues(): Record<string, string> {
  return { ...defaults, ...delivered };
}
