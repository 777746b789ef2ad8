import { createMMKV } from 'react-native-mmkv';

const store = createMMKV();

/** The device's key-value store; a browser keeps it in localStorage, under `mmkv.default\<key>`. */
export const keyValueStore = {
  getString: (key: string): string | undefined => store.getString(key),
  set: (key: string, text: string): void => store.set(key, text),
  remove: (key: string): void => void store.remove(key),
  clearAll: (): void => store.clearAll(),
};
