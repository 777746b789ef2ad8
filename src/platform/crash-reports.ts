import { getCrashlytics, recordError, setAttributes, setUserId } from '@react-native-firebase/crashlytics';

const reports = getCrashlytics();

export const crashlytics = {
  /** Reports a failure that the application survived; the name tells where it happened. */
  recordError(error: unknown, name?: string): void {
    recordError(reports, error instanceof Error ? error : new Error(String(error)), name);
  },
  async setUserId(id: string): Promise<void> {
    await setUserId(reports, id);
  },
  async setAttributes(attributes: Record<string, string>): Promise<void> {
    await setAttributes(reports, attributes);
  },
};
