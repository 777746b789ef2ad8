import type { DataSnapshot } from './browser/firebase-database';

// Only the chat needs the database, so its library comes with the first call.
const load = () => import('./browser/firebase-database');
type Sdk = Awaited<ReturnType<typeof load>>;

const ordered = ({ database, orderByChild, query, ref }: Sdk, path: string, orderBy: string) =>
  query(ref(database, path), orderByChild(orderBy));

function childrenOf<T>(snapshot: DataSnapshot): T[] {
  const children: T[] = [];
  snapshot.forEach((child) => {
    children.push(child.val());
  });
  return children;
}

/** Starts listening once the library is there, unless the caller has lost interest by then. */
function listen(start: (sdk: Sdk) => () => void, onError?: (error: Error) => void): () => void {
  let isWanted = true;
  let stop = () => {};
  load()
    .then((sdk) => {
      if (isWanted) stop = start(sdk);
    })
    .catch(onError);
  return () => {
    isWanted = false;
    stop();
  };
}

/** Adds a child under a new key that sorts after every existing one. */
export async function pushValue(path: string, value: unknown): Promise<void> {
  const { database, push, ref } = await load();
  await push(ref(database, path), value);
}

export async function updateValue(path: string, fields: Record<string, unknown>): Promise<void> {
  const { database, ref, update } = await load();
  await update(ref(database, path), fields);
}

export async function removeValue(path: string): Promise<void> {
  const { database, ref, remove } = await load();
  await remove(ref(database, path));
}

export async function readChildren<T>(path: string, orderBy: string): Promise<T[]> {
  const sdk = await load();
  return childrenOf(await sdk.get(ordered(sdk, path, orderBy)));
}

/** Hands over the whole list now and after every change, until the function that it returns is called. */
export function watchChildren<T>(
  path: string,
  orderBy: string,
  onChildren: (children: T[]) => void,
  onError?: (error: Error) => void,
): () => void {
  return listen(
    (sdk) =>
      sdk.onValue(ordered(sdk, path, orderBy), (snapshot) => onChildren(childrenOf(snapshot)), onError),
    onError,
  );
}

/** Hands over every child, first those that exist, then each one that is added. */
export function watchAddedChildren<T>(
  path: string,
  orderBy: string,
  onAdded: (child: T) => void,
  onError?: (error: Error) => void,
): () => void {
  return listen(
    (sdk) => sdk.onChildAdded(ordered(sdk, path, orderBy), (snapshot) => onAdded(snapshot.val()), onError),
    onError,
  );
}
