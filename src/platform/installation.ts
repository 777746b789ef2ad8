import { getInstallationTimeAsync } from 'expo-application';
import { keyValueStore } from './key-value-store';

const ID_KEY = 'installation-id';
const TIME_KEY = 'installation-time';

/** An id that lives as long as this installation. */
export async function getInstallationId(): Promise<string> {
  const time = String((await getInstallationTimeAsync()).getTime());
  const known = keyValueStore.getString(ID_KEY);
  // A phone's backup brings the id of another installation along.
  if (known && (keyValueStore.getString(TIME_KEY) ?? time) === time) {
    keyValueStore.set(TIME_KEY, time);
    return known;
  }
  const id = Array.from({ length: 22 }, () => Math.floor(Math.random() * 36).toString(36)).join('');
  keyValueStore.set(ID_KEY, id);
  keyValueStore.set(TIME_KEY, time);
  return id;
}
