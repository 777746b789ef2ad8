import type { AlertButton } from '../alert';
import type { AttributionLink } from '../attribution';
import type { Classifier } from '../classifier-types';
import type { Connection } from '../connectivity';
import type { ImageFile } from '../image-work';
import type { Locale } from '../locale';
import type { Address } from '../location-types';
import type { Permission } from '../permission';
import type { PickedImage } from '../photo-library';
import type { QuickActionItem } from '../quick-actions';

type Sink =
  'analytics' | 'attribution' | 'social' | 'crash' | 'trace' | 'push' | 'recording' | 'user-property';

interface RecordedEvent {
  sink: Sink;
  name: string;
  params?: Record<string, unknown>;
}

/** What the device SDKs were told, oldest first. */
export const recorded: RecordedEvent[] = [];

export function record(sink: Sink, name: string, params?: Record<string, unknown>): void {
  recorded.push({ sink, name, params });
}

const GRANTED: Permission = { granted: true, canAskAgain: true };

const usualAnswers = () => ({
  connection: {
    type: 'wifi',
    isConnected: true,
    isInternetReachable: true,
    isConnectionExpensive: false,
  } as Connection,
  locale: { languageCode: 'en', regionCode: 'GB', temperatureUnit: 'celsius' } as Locale,
  androidId: 'android-id' as string | null,
  appInstanceId: 'app-instance-id' as string | null,
  installationId: 'installation-id',

  /** What a request is answered; until then a permission is what `permissions` says. */
  answerToRequests: GRANTED,
  permissions: {
    camera: GRANTED,
    location: { ...GRANTED, isDecided: true },
    calendar: GRANTED,
    tracking: GRANTED,
    push: GRANTED,
  },

  position: { latitude: 38.72231, longitude: -9.13942 },
  address: { city: 'Lisbon', region: 'Lisboa', country: 'Portugal' } as Address,

  /** What the user picks or takes; null: cancels. */
  pickedImages: null as PickedImage[] | null,
  photo: { uri: 'file:///photo.jpg', width: 3000, height: 4000 } as ImageFile,
  luminosity: null as number | null,
  classifier: null as Classifier | null,

  googleIdToken: 'google-token' as string | null,
  appleIdentityToken: 'apple-token' as string | null,
  appleName: null as { givenName: string | null; familyName: string | null } | null,
  socialAccessToken: 'social-token' as string | null,
  attributionLink: null as AttributionLink | null,
  installConversion: null as Record<string, unknown> | null,

  remoteConfig: {} as Record<string, string>,
  clipboard: '',
  /** What the user has set, in milliseconds. */
  timeToPress: 0,
  storeReview: true,
  mailComposer: true,
  launchAction: null as QuickActionItem | null,

  /** What the user was shown and what was opened, newest last. */
  alerts: [] as { title: string; message?: string; buttons: AlertButton[] }[],
  announced: [] as string[],
  openedLinks: [] as string[],
  openedSettings: 0,
  reviewRequests: 0,
  mails: [] as { recipients: string[]; subject: string; body?: string }[],
  printed: [] as string[],
  shared: [] as string[],
  quickActions: [] as QuickActionItem[],
});

/** What the phone answers. Assign to it; call `tellPhoneChange` for whoever listens to a change. */
export const phone = usualAnswers();

const listeners = new Set<() => void>();

export function onPhoneChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function tellPhoneChange(): void {
  for (const listener of listeners) listener();
}

const resets: (() => void)[] = [];

/** Lets a double with a state of its own forget it too. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** A phone as it comes out of the box. */
export function resetPhone(): void {
  recorded.length = 0;
  Object.assign(phone, usualAnswers());
  for (const reset of resets) reset();
}
