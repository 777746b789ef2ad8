import { onReset } from './phone';

type Children = Map<string, Record<string, unknown>>;

const nodes = new Map<string, Children>();
const watchers = new Set<(path: string, added?: unknown) => void>();
let lastKey = 0;

onReset(() => {
  nodes.clear();
  watchers.clear();
});

/** The node that holds a child, and the child's key there. */
function locate(path: string): [string, string] {
  const cut = path.lastIndexOf('/');
  return [path.slice(0, cut), path.slice(cut + 1)];
}

function childrenOf(path: string): Children {
  const children = nodes.get(path) ?? new Map();
  nodes.set(path, children);
  return children;
}

function tell(path: string, added?: unknown): void {
  for (const watcher of watchers) watcher(path, added);
}

export async function pushValue(path: string, value: unknown): Promise<void> {
  lastKey += 1;
  childrenOf(path).set(`key-${lastKey}`, value as Record<string, unknown>);
  tell(path, value);
}

export async function updateValue(path: string, fields: Record<string, unknown>): Promise<void> {
  const [parent, key] = locate(path);
  const before = childrenOf(parent).get(key);
  const after = { ...before, ...fields };
  childrenOf(parent).set(key, after);
  tell(parent, before ? undefined : after);
}

export async function removeValue(path: string): Promise<void> {
  const [parent, key] = locate(path);
  nodes.delete(path);
  childrenOf(parent).delete(key);
  tell(path);
  tell(parent);
}

export async function readChildren<T>(path: string, orderBy: string): Promise<T[]> {
  const children = [...childrenOf(path).values()];
  const rank = (child: Record<string, unknown>) => child[orderBy] as string | number;
  return children.sort((a, b) => (rank(a) < rank(b) ? -1 : rank(a) > rank(b) ? 1 : 0)) as T[];
}

export function watchChildren<T>(
  path: string,
  orderBy: string,
  onChildren: (children: T[]) => void,
  _onError?: (error: Error) => void,
): () => void {
  const watcher = async (changed: string) => {
    if (changed === path) onChildren(await readChildren<T>(path, orderBy));
  };
  watchers.add(watcher);
  watcher(path);
  return () => watchers.delete(watcher);
}

export function watchAddedChildren<T>(
  path: string,
  orderBy: string,
  onAdded: (child: T) => void,
  _onError?: (error: Error) => void,
): () => void {
  const watcher = (changed: string, added?: unknown) => {
    if (changed === path && added !== undefined) onAdded(added as T);
  };
  readChildren<T>(path, orderBy).then((children) => {
    for (const child of children) onAdded(child);
    watchers.add(watcher);
  });
  return () => watchers.delete(watcher);
}
