import type { Entry } from '../database-types';
import { onReset } from './phone';

export type { Entry };

/** Every value with its path from the root. Branches exist by what lies below them. */
const values = new Map<string, unknown>();
const watchers = new Set<() => void>();
let lastKey = 0;

onReset(() => {
  values.clear();
  watchers.clear();
});

const isWithin = (path: string, node: string) => path === node || path.startsWith(`${node}/`);

/** What the node holds, put together again from its leaves. */
function read(node: string): unknown {
  if (values.has(node)) return values.get(node);
  const keys = new Set(
    [...values.keys()]
      .filter((path) => isWithin(path, node))
      .map((path) => path.slice(node.length + 1).split('/')[0]!),
  );
  if (keys.size === 0) return null;
  return Object.fromEntries([...keys].sort().map((key) => [key, read(`${node}/${key}`)]));
}

function write(path: string, value: unknown): void {
  if (value === undefined) throw new Error(`undefined at ${path}`);
  for (const known of [...values.keys()]) if (isWithin(known, path)) values.delete(known);
  if (value === null) return;
  const isBranch = typeof value === 'object' && !Array.isArray(value);
  if (!isBranch) values.set(path, value);
  else for (const [key, child] of Object.entries(value)) write(`${path}/${key}`, child);
}

export async function newKey(_path: string): Promise<string> {
  lastKey += 1;
  return `key-${String(lastKey).padStart(6, '0')}`;
}

export async function writeValues(path: string, changes: Record<string, unknown>): Promise<void> {
  for (const [place, value] of Object.entries(changes)) write(`${path}/${place}`, value);
  for (const tell of watchers) tell();
}

export const hasValue = async (path: string): Promise<boolean> => read(path) !== null;

export async function readChildren(path: string, limit?: number): Promise<Entry[]> {
  return Object.entries(read(path) ?? {})
    .map(([key, value]) => ({ key, value }))
    .slice(0, limit);
}

export function watchChildren(path: string, onChildren: (children: Entry[]) => void): () => void {
  const tell = async () => onChildren(await readChildren(path));
  watchers.add(tell);
  tell();
  return () => watchers.delete(tell);
}
