import {
  connectDatabaseEmulator,
  type FirebaseDatabaseTypes,
  get,
  getDatabase,
  goOffline,
  goOnline,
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

let isConnected: boolean | undefined;
onValue(ref(database, '.info/connected'), (snapshot) => {
  // Until the first connection is there, it counts as on its way, not as lost.
  if (isConnected !== undefined || snapshot.val()) isConnected = snapshot.val() === true;
});

/** After so many milliseconds without an answer, the connection is taken for dead. */
const LONGEST_SILENCE = 10_000;
/** How long a new connection may take, in milliseconds, before the next try: a slow line needs many round trips. */
const SHORTEST_TRY = 30_000;

let isTrying = false;

/**
 * Phones' library doesn't notice that a connection has died, and once it does, it waits for up to half a minute between
 * its tries (`PersistentConnectionImpl`). Over the new connection it asks again for all that is watched, and sends what
 * hasn't been confirmed.
 */
function connectAnew() {
  if (isTrying) return;
  isTrying = true;
  setTimeout(() => {
    isTrying = false;
  }, SHORTEST_TRY);
  void goOffline(database);
  void goOnline(database);
}

/** To be called with each question, and what it returns with the answer. */
function expectAnswer(): () => void {
  if (isConnected === false) connectAnew();
  const timer = setTimeout(connectAnew, LONGEST_SILENCE);
  return () => clearTimeout(timer);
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
  await update(ref(database, path), changes).finally(expectAnswer());
}

export async function hasValue(path: string): Promise<boolean> {
  return (await get(ref(database, path)).finally(expectAnswer())).exists();
}

/** The children in the order of their keys: all of them, or the first few. */
export async function readChildren(path: string, limit?: number): Promise<Entry[]> {
  const node = ref(database, path);
  const wanted = limit ? query(node, orderByKey(), limitToFirst(limit)) : node;
  return entriesOf(await get(wanted).finally(expectAnswer()));
}

/** Hands over all children now and after every change, until the function that it returns is called. */
export function watchChildren(path: string, onChildren: (children: Entry[]) => void): () => void {
  const noteAnswer = expectAnswer();
  return onValue(
    ref(database, path),
    (snapshot) => {
      noteAnswer();
      onChildren(entriesOf(snapshot));
    },
    // The node stopped being the user's own, who will be gone by now.
    noteAnswer,
  );
}
