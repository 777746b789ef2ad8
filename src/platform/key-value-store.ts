import { createMMKV } from 'react-native-mmkv';

const store = createMMKV();

/** The device's key-value store; a browser keeps it in localStorage, under `mmkv.default\<key>`. */
export const keyValueStore = {
  getString: (key: string): string | undefined => store.getString(key),
  /** With no room left, the device keeps what it had: nobody should fail for that. */
  set(key: string, text: string): void {
    try {
      store.set(key, text);
    } catch (error) {
      console.log(`"${key}" could not be stored:`, error);
    }
  },
  remove: (key: string): void => void store.remove(key),
  clearAll: (): void => store.clearAll(),
};
