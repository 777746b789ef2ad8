import { keyValueStore } from '@/platform/key-value-store';

/** The device's key-value store as the persistence layer wants it. */
export const storage = {
  async setItem(key: string, text: string) {
    keyValueStore.set(key, text);
    return true;
  },
  getItem: async (key: string) => keyValueStore.getString(key) ?? null,
  removeItem: async (key: string) => keyValueStore.remove(key),
};

/** Also erases what isn't part of the stored state. */
export function clearAllKeyValueStorage() {
  try {
    keyValueStore.clearAll();
  } catch (error) {
    console.error('Error clearing the key-value store', error);
  }
}
