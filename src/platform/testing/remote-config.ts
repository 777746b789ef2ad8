import type { ConfigSettings } from '../remote-config';
import { onReset, phone } from './phone';

export type { ConfigSettings };

let values: Record<string, string> = {};
onReset(() => {
  values = {};
});

export async function setConfigSettings(_settings: ConfigSettings): Promise<void> {}

export async function setConfigDefaults(defaults: Record<string, string | number | boolean>): Promise<void> {
  const texts = Object.entries(defaults).map(([key, value]) => [key, String(value)]);
  values = { ...Object.fromEntries(texts), ...values };
}

export async function fetchAndActivate(): Promise<boolean> {
  if (!phone.connection.isConnected) throw new Error('The configuration cannot be fetched offline');
  values = { ...values, ...phone.remoteConfig };
  return true;
}

export const getConfigValues = (): Record<string, string> => values;
