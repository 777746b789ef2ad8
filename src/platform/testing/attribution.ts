import type { AttributionLink } from '../attribution';
import { onReset, phone, record } from './phone';

export type { AttributionLink };

const linkListeners = new Set<(link: AttributionLink) => void>();
const conversionListeners = new Set<(data: Record<string, unknown>) => void>();
onReset(() => {
  linkListeners.clear();
  conversionListeners.clear();
});

export async function initializeAttribution(): Promise<void> {
  record('attribution', 'initialize');
  const { attributionLink } = phone;
  if (attributionLink) for (const listener of linkListeners) listener(attributionLink);
}

export function startAttribution(): void {
  record('attribution', 'start');
  const { installConversion } = phone;
  if (installConversion) for (const listener of conversionListeners) listener(installConversion);
}

export async function setAttributionUserId(id: string): Promise<void> {
  record('attribution', 'set_user_id', { id });
}

export async function setAttributionData(data: Record<string, string>): Promise<void> {
  record('attribution', 'set_additional_data', data);
}

export const logAttributionEvent = (name: string, params?: Record<string, unknown>): void =>
  record('attribution', name, params);

export function onAttributionLink(listener: (link: AttributionLink) => void): () => void {
  linkListeners.add(listener);
  return () => linkListeners.delete(listener);
}

export function resolveLaunchLink(): void {}

export function onInstallConversion(listener: (data: Record<string, unknown>) => void): () => void {
  conversionListeners.add(listener);
  return () => conversionListeners.delete(listener);
}
