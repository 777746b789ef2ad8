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

type Engine = {
  enablePromiseRejectionTracker?: (options: {
    allRejections: boolean;
    onUnhandled: (id: number, reason: unknown) => void;
  }) => void;
};

// The service watches React Native's promises, but phones use those of Hermes, their engine (`polyfillPromise`). While
// somebody develops, React Native itself watches them, and shows what it finds.
if (!__DEV__) {
  const { HermesInternal } = globalThis as { HermesInternal?: Engine | null };
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => crashlytics.recordError(reason, 'unhandledRejection'),
  });
}
