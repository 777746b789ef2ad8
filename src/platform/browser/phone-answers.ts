import type { SDKClassificationResult, SDKDescription } from '../classifier-types';
import { settings } from '../settings';

type Decision = 'granted' | 'denied' | 'undetermined';

/** An account that the scripted sign-in hands over; with `error` the sign-in fails, with null the user cancels. */
export type SocialAccount = { sub?: string; email?: string; name?: string; error?: string } | null;

/**
 * What a phone would answer. A person or a test sets it through the local services; whatever is left out
 * has the default of the module that asks.
 */
interface PhoneAnswers {
  connection?: { type: string; isConnected: boolean; isInternetReachable: boolean } | null;
  trackingPermission?: Decision;
  installConversion?: Record<string, unknown> | null;
  pushPermission?: Decision;
  location?: { latitude: number; longitude: number; city?: string; region?: string } | null;
  temperatureUnit?: 'celsius' | 'fahrenheit' | null;
  storeReview?: boolean;
  classifier?: {
    isReady?: boolean;
    classification: SDKClassificationResult;
    description?: SDKDescription | null;
    referenceImages?: string[];
  } | null;
  attributionLink?: { status?: 'FOUND' | 'NOT_FOUND' | 'ERROR'; data?: Record<string, string> } | null;
  launchAction?: string | null;
  /** Of a camera frame; null: what the camera sees. */
  luminosity?: number | null;
  /** Null: a browser without a device calendar. `deletedEvents` are gone from it without the application's doing. */
  calendar?: { permission?: Decision; delayMs?: number; deletedEvents?: string[] } | null;
  socialSignIn?: { google?: SocialAccount; facebook?: SocialAccount; apple?: SocialAccount };
}

declare global {
  /** Set by the page that the local services hand out, before the application's first line. */
  var __VERDLET__: { device?: PhoneAnswers } | undefined;
}

let answers: PhoneAnswers = globalThis.__VERDLET__?.device ?? {};
const listeners = new Set<(answers: PhoneAnswers) => void>();

export const getPhoneAnswers = (): PhoneAnswers => answers;

export function onPhoneAnswersChange(listener: (answers: PhoneAnswers) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

let changes: EventSource | undefined;

function followChanges(): void {
  changes?.close();
  // A browser gives all tabs six connections to one server: with a stream for each, the seventh would stay blank.
  if (document.hidden) return;
  changes = new EventSource(`${settings.servicesUrl}/device/events`);
  changes.onmessage = ({ data }) => {
    const next: PhoneAnswers = JSON.parse(data).device ?? {};
    // The first message repeats what the page already has.
    if (JSON.stringify(next) === JSON.stringify(answers)) return;
    answers = next;
    for (const listener of listeners) listener(answers);
  };
}

// Changes may wait until the first screen has been drawn.
if (typeof EventSource !== 'undefined') {
  setTimeout(followChanges, 500);
  document.addEventListener('visibilitychange', followChanges);
}
