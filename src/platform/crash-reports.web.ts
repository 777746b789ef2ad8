import { record } from './browser/recorder';

export const crashlytics = {
  /** Reports a failure that the application survived; the name tells where it happened. */
  recordError(error: unknown, name?: string): void {
    const { name: type, message } = error instanceof Error ? error : new Error(String(error));
    record('crash', name ?? type, { message });
  },
  async setUserId(id: string): Promise<void> {
    record('crash', 'set_user_id', { id });
  },
  async setAttributes(attributes: Record<string, string>): Promise<void> {
    record('crash', 'set_attributes', attributes);
  },
};
