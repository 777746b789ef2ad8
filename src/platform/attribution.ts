import appsFlyer from 'react-native-appsflyer';
import { noteNotConfigured } from './not-configured';
import { settings } from './settings';

/** What the service found out about the link that led to the application. */
export interface AttributionLink {
  status: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  data?: Record<string, string>;
}

const isConfigured = settings.attributionKey !== '';

/** Prepares the service; it measures nothing before `startAttribution`. */
export async function initializeAttribution(): Promise<void> {
  if (!isConfigured) {
    noteNotConfigured('Attribution', 'EXPO_PUBLIC_ATTRIBUTION_KEY');
    return;
  }
  await appsFlyer.initSdk({
    devKey: settings.attributionKey,
    appId: '',
    isDebug: false,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: 30,
    manualStart: true,
  });
}

export function startAttribution(): void {
  if (isConfigured) appsFlyer.startSdk();
}

export async function setAttributionUserId(id: string): Promise<void> {
  if (isConfigured) await new Promise((resolve) => appsFlyer.setCustomerUserId(id, resolve));
}

export async function setAttributionData(data: Record<string, string>): Promise<void> {
  if (isConfigured) await new Promise((resolve) => appsFlyer.setAdditionalData(data, resolve));
}

export function logAttributionEvent(name: string, params: Record<string, unknown> = {}): void {
  if (!isConfigured) return;
  appsFlyer.logEvent(name, params).catch((error) => console.warn(`Event ${name} was not taken:`, error));
}

export function onAttributionLink(listener: (link: AttributionLink) => void): () => void {
  return appsFlyer.onDeepLink(({ deepLinkStatus, data }) => listener({ status: deepLinkStatus, data }));
}

/** Looks at the link that opened the application now, ahead of the manual start. */
export function resolveLaunchLink(): void {
  if (isConfigured) appsFlyer.performOnDeepLinking?.();
}

export function onInstallConversion(listener: (data: Record<string, unknown>) => void): () => void {
  return appsFlyer.onInstallConversionData(({ status, data }) => {
    // A failure arrives here, too, and may be followed by the answer.
    if (status === 'success') listener(data);
  });
}
