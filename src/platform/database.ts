import {
  connectDatabaseEmulator,
  type FirebaseDatabaseTypes,
  get,
  getDatabase,
  onChildAdded,
  onValue,
  orderByChild,
  push,
  query,
  ref,
  remove,
  update,
} from '@react-native-firebase/database';
import { settings } from './settings';

const database = getDatabase();

if (!settings.usesHostedProject) {
  const { hostname, port } = new URL(settings.databaseUrl);
  connectDatabaseEmulator(database, hostname, Number(port || 80));
}

const ordered = (path: string, orderBy: string) => query(ref(database, path), orderByChild(orderBy));

function childrenOf<T>(snapshot: FirebaseDatabaseTypes.DataSnapshot): T[] {
  const children: T[] = [];
  // Only `forEach` keeps the order of the query. It would stop at a child for which it is told "true".
  snapshot.forEach((child) => void children.push(child.val()));
  return children;
}

/** Adds a child under a new key that sorts after every existing one. */
export async function pushValue(path: string, value: unknown): Promise<void> {
  await push(ref(database, path), value);
}

export async function updateValue(path: string, fields: Record<string, unknown>): Promise<void> {
  await update(ref(database, path), fields);
}

export async function removeValue(path: string): Promise<void> {
  await remove(ref(database, path));
}

export async function readChildren<T>(path: string, orderBy: string): Promise<T[]> {
  return childrenOf(await get(ordered(path, orderBy)));
}

/** Hands over the whole list now and after every change, until the function that it returns is called. */
export function watchChildren<T>(
  path: string,
  orderBy: string,
  onChildren: (children: T[]) => void,
  onError?: (error: Error) => void,
): () => void {
  return onValue(ordered(path, orderBy), (snapshot) => onChildren(childrenOf(snapshot)), onError);
}

/** Hands over every child, first those that exist, then each one that is added. */
export function watchAddedChildren<T>(
  path: string,
  orderBy: string,
  onAdded: (child: T) => void,
  onError?: (error: Error) => void,
): () => void {
  return onChildAdded(ordered(path, orderBy), (snapshot) => onAdded(snapshot.val()), onError);
}
