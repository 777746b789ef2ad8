/*
 * Plays the attribution service in a browser: links and installation data come from the phone
 * answers, and calls go to the recorder. Links are delivered on initialization and when they
 * change later, installation data on start. Nothing is repeated for a listener that comes
 * afterwards, so subscribe before those calls.
 */
import { getPhoneAnswers, onPhoneAnswersChange } from './browser/phone-answers';
import { record } from './browser/recorder';

/** What the service found out about the link that led to the application. */
export interface AttributionLink {
  status: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  data?: Record<string, string>;
}

const linkListeners = new Set<(link: AttributionLink) => void>();
const conversionListeners = new Set<(data: Record<string, unknown>) => void>();

function deliverLink(): void {
  const { attributionLink } = getPhoneAnswers();
  if (!attributionLink) return;
  // The spread comes last, so an answer with the status 'ERROR' arrives as 'ERROR', and one
  // without a status as 'FOUND'.
  for (const listener of linkListeners) listener({ status: 'FOUND', ...attributionLink });
}

export async function initializeAttribution(): Promise<void> {
  record('attribution', 'initialize');
  deliverLink();
  // Kept as text because a change brings newly parsed objects, which would never be equal. Without
  // the comparison, a change of the location alone would deliver the old link again.
  let lastLink = JSON.stringify(getPhoneAnswers().attributionLink);
  onPhoneAnswersChange(({ attributionLink }) => {
    const link = JSON.stringify(attributionLink);
    if (link !== lastLink) deliverLink();
    // Removing a link is remembered too, so the same link set again afterwards is delivered again.
    lastLink = link;
  });
}

export function startAttribution(): void {
  record('attribution', 'start');
  const { installConversion } = getPhoneAnswers();
  if (!installConversion) return;
  for (const listener of conversionListeners) listener(installConversion);
}

export async function setAttributionUserId(id: string): Promise<void> {
  record('attribution', 'set_user_id', { id });
}

export async function setAttributionData(data: Record<string, string>): Promise<void> {
  record('attribution', 'set_additional_data', data);
}

export function logAttributionEvent(name: string, params?: Record<string, unknown>): void {
  record('attribution', name, params);
}

export function onAttributionLink(listener: (link: AttributionLink) => void): () => void {
  linkListeners.add(listener);
  return () => linkListeners.delete(listener);
}

/** The link has been delivered by `initializeAttribution` already. */
export function resolveLaunchLink(): void {}

export function onInstallConversion(listener: (data: Record<string, unknown>) => void): () => void {
  conversionListeners.add(listener);
  return () => conversionListeners.delete(listener);
}
