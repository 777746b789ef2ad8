/*
 * Turns analytics calls into entries for the recorder and answers requests for ids with ones kept
 * in the browser. The promises resolve once an entry is handed over, not once it is delivered.
 */
import { keptId } from './browser/kept-id';
import { record } from './browser/recorder';

export type EventParams = Record<string, unknown>;

export function logAnalyticsEvent(name: string, params?: EventParams): void {
  record('analytics', name, params);
}

export async function setAnalyticsUserId(id: string | null): Promise<void> {
  record('user-property', 'user_id', { value: id });
}

export async function setAnalyticsUserProperties(properties: Record<string, string | null>): Promise<void> {
  // Two properties make two entries; a null value is recorded like any other.
  for (const [name, value] of Object.entries(properties)) record('user-property', name, { value });
}

export async function setAnalyticsCollectionEnabled(_enabled: boolean): Promise<void> {}

export async function getAppInstanceId(): Promise<string | null> {
  return keptId('app-instance-id');
}

export async function getInstallationId(): Promise<string> {
  return keptId('installation-id');
}
