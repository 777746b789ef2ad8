import type { DataSnapshot } from './browser/firebase-database';
import type { Entry } from './database-types';

export type { Entry };

// Only the chat needs the database, so its library comes with the first call.
const load = () => import('./browser/firebase-database');

function entriesOf(snapshot: DataSnapshot): Entry[] {
  const entries: Entry[] = [];
  snapshot.forEach((child) => {
    entries.push({ key: child.key, value: child.val() });
  });
  return entries;
}

/** A key for a new child, which sorts after every existing one. */
export async function newKey(path: string): Promise<string> {
  const { database, push, ref } = await load();
  return push(ref(database, path)).key ?? '';
}

/**
 * Writes several places below `path` as one change; null removes what is there. Whoever watches sees it at once. The
 * promise waits for the server, for as long as there is no connection.
 */
export async function writeValues(path: string, changes: Record<string, unknown>): Promise<void> {
  const { database, ref, update } = await load();
  await update(ref(database, path), changes);
}

export async function hasValue(path: string): Promise<boolean> {
  const { database, get, ref } = await load();
  return (await get(ref(database, path))).exists();
}

/** The children in the order of their keys: all of them, or the first few. */
export async function readChildren(path: string, limit?: number): Promise<Entry[]> {
  const { database, get, limitToFirst, orderByKey, query, ref } = await load();
  const node = ref(database, path);
  return entriesOf(await get(limit ? query(node, orderByKey(), limitToFirst(limit)) : node));
}

/** Hands over all children now and after every change, until the function that it returns is called. */
export function watchChildren(path: string, onChildren: (children: Entry[]) => void): () => void {
  let isWanted = true;
  let stop = () => {};
  load()
    .then(({ database, onValue, ref }) => {
      if (!isWanted) return;
      stop = onValue(
        ref(database, path),
        (snapshot) => onChildren(entriesOf(snapshot)),
        // The node stopped being the user's own, who will be gone by now.
        () => {},
      );
    })
    .catch((error) => console.error('The database could not be loaded', error));
  return () => {
    isWanted = false;
    stop();
  };
}
