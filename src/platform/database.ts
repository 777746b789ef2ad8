import {
  connectDatabaseEmulator,
  type FirebaseDatabaseTypes,
  get,
  getDatabase,
  limitToFirst,
  onValue,
  orderByKey,
  push,
  query,
  ref,
  update,
} from '@react-native-firebase/database';
import type { Entry } from './database-types';
import { settings } from './settings';

export type { Entry };

const database = getDatabase();

if (!settings.usesHostedProject) {
  const { hostname, port } = new URL(settings.databaseUrl);
  connectDatabaseEmulator(database, hostname, Number(port || 80));
}

function entriesOf(snapshot: FirebaseDatabaseTypes.DataSnapshot): Entry[] {
  const entries: Entry[] = [];
  // Only `forEach` keeps the order of the keys. It would stop at a child for which it is told "true".
  snapshot.forEach((child) => void entries.push({ key: child.key ?? '', value: child.val() }));
  return entries;
}

/** A key for a new child, which sorts after every existing one. */
export async function newKey(path: string): Promise<string> {
  return push(ref(database, path)).key ?? '';
}

/**
 * Writes several places below `path` as one change; null removes what is there. Whoever watches sees it at once. The
 * promise waits for the server, for as long as there is no connection.
 */
export async function writeValues(path: string, changes: Record<string, unknown>): Promise<void> {
  await update(ref(database, path), changes);
}

export async function hasValue(path: string): Promise<boolean> {
  return (await get(ref(database, path))).exists();
}

/** The children in the order of their keys: all of them, or the first few. */
export async function readChildren(path: string, limit?: number): Promise<Entry[]> {
  const node = ref(database, path);
  return entriesOf(await get(limit ? query(node, orderByKey(), limitToFirst(limit)) : node));
}

/** Hands over all children now and after every change, until the function that it returns is called. */
export function watchChildren(path: string, onChildren: (children: Entry[]) => void): () => void {
  return onValue(
    ref(database, path),
    (snapshot) => onChildren(entriesOf(snapshot)),
    // The node stopped being the user's own, who will be gone by now.
    () => {},
  );
}
