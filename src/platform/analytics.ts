/*
 * Passes events, user data and the collection switch to Firebase Analytics through one shared
 * instance. A failed event ends in a warning, while the other calls hand their promise to the
 * caller, who has to deal with a rejection.
 */
import {
  getAnalytics,
  getAppInstanceId as getInstanceId,
  logEvent,
  setAnalyticsCollectionEnabled as setCollectionEnabled,
  setUserId,
  setUserProperties,
} from '@react-native-firebase/analytics';

export { getInstallationId } from './installation';

export type EventParams = Record<string, unknown>;

const analytics = getAnalytics();

export async function logAnalyticsEvent(name: string, params?: EventParams): Promise<void> {
  // The `await` matters: with it the catch takes a later rejection as well as an immediate throw,
  // so callers may leave the promise alone.
  try {
    // Throws at once at a name that it finds too long or reserved.
    await logEvent(analytics, name, params);
  } catch (error) {
    console.warn(`Event ${name} was not taken:`, error);
  }
}

export const setAnalyticsUserId = (id: string | null): Promise<void> => setUserId(analytics, id);

export const setAnalyticsUserProperties = (properties: Record<string, string | null>): Promise<void> =>
  setUserProperties(analytics, properties);

export const setAnalyticsCollectionEnabled = (enabled: boolean): Promise<void> =>
  setCollectionEnabled(analytics, enabled);

export const getAppInstanceId = (): Promise<string | null> => getInstanceId(analytics);
