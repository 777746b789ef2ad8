import { record } from './phone';

export const crashlytics = {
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
