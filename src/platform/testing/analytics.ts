import type { EventParams } from '../analytics';
import { phone, record } from './phone';

export type { EventParams };

export const logAnalyticsEvent = (name: string, params?: EventParams): void =>
  record('analytics', name, params);

export async function setAnalyticsUserId(id: string | null): Promise<void> {
  record('user-property', 'user_id', { value: id });
}

export async function setAnalyticsUserProperties(properties: Record<string, string | null>): Promise<void> {
  for (const [name, value] of Object.entries(properties)) record('user-property', name, { value });
}

export async function setAnalyticsCollectionEnabled(_enabled: boolean): Promise<void> {}
export const getAppInstanceId = async (): Promise<string | null> => phone.appInstanceId;
export const getInstallationId = async (): Promise<string> => phone.installationId;
