/*
 * Sets analytics user properties and logs a failure instead of passing it on, so a rejected call
 * does not reach whoever awaits these functions.
 */
import { isWebPlatform } from '@/core/identity/user-slice';
import { setAnalyticsUserProperties } from '@/platform/analytics';

export async function setUserProperties(properties: Record<string, string | null>) {
  try {
    await setAnalyticsUserProperties(properties);
  } catch (error) {
    console.error('Error setting Analytics user properties:', error);
  }
}

export async function setUserProperty(name: string, value: string) {
  try {
    await setAnalyticsUserProperties({ [name]: value });
  } catch (error) {
    console.error('Error setting Analytics user property:', error);
  }
}

/**
 * Sent as the text 'true' or 'false', because setUserProperty takes only strings.
 */
export const setWebUserProperties = ({ platform }: { platform: string | null }) =>
  setUserProperty('isWebUser', String(isWebPlatform(platform)));
