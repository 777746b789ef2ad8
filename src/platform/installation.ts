import { keyValueStore } from './key-value-store';

const KEY = 'installation-id';

/** An id that lives as long as this installation. */
export async function getInstallationId(): Promise<string> {
  const known = keyValueStore.getString(KEY);
  if (known) return known;
  const id = Array.from({ length: 22 }, () => Math.floor(Math.random() * 36).toString(36)).join('');
  keyValueStore.set(KEY, id);
  return id;
}
