/** The database is one JSON tree in which a node without a value does not exist. */
export type Node = string | number | boolean | null | { [key: string]: Node };

type Path = string[];

export function toPath(text: string): Path {
  return text.split('/').filter(Boolean);
}

export function read(node: Node, path: Path): Node {
  let found = node;
  for (const key of path) {
    if (!isBranch(found) || !Object.hasOwn(found, key)) return null;
    found = found[key] ?? null;
  }
  return found;
}

/** The tree with the value at the path; branches that are left empty go away. */
export function write(node: Node, [key, ...rest]: Path, value: Node): Node {
  if (key === undefined) return prune(value);
  const { [key]: _, ...siblings } = isBranch(node) ? node : {};
  const changed = write(read(node, [key]), rest, value);
  const branch = changed === null ? siblings : { ...siblings, [key]: changed };
  return Object.keys(branch).length > 0 ? branch : null;
}

function prune(value: Node): Node {
  if (!isBranch(value)) return value;
  const entries = Object.entries(value).map(([key, child]) => [key, prune(child)] as const);
  const kept = entries.filter(([, child]) => child !== null);
  return kept.length > 0 ? Object.fromEntries(kept) : null;
}

/** Puts the server's time, or a sum, in the place of the markers that clients write for them. */
export function resolveServerValues(value: Node, current: Node, now: number): Node {
  if (!isBranch(value)) return value;
  const marker = value['.sv'];
  if (marker === 'timestamp') return now;
  if (isBranch(marker ?? null)) {
    return Number((marker as { increment?: number }).increment) + (typeof current === 'number' ? current : 0);
  }
  if ('.value' in value) return value['.value'] ?? null;
  return Object.fromEntries(
    Object.entries(value).map(([key, child]) => [key, resolveServerValues(child, read(current, [key]), now)]),
  );
}

/** The part of a query that the wire names with one or two letters. */
export interface Query {
  /** What to order by: ".key", ".value" or the path of a child. */
  i?: string;
  /** The limit, counted from the left or the right end. */
  l?: number;
  vf?: 'l' | 'r';
  /** Start and end: value, key that breaks a tie, and whether the end itself belongs to the result. */
  sp?: Node;
  sn?: string;
  sin?: boolean;
  ep?: Node;
  en?: string;
  ein?: boolean;
}

export function select(node: Node, query: Query | undefined): Node {
  if (!query || !isBranch(node)) return node;
  const { i = '.priority', l, vf = 'l' } = query;
  const rankOf = ([key, child]: [string, Node]): Node => {
    if (i === '.key') return key;
    if (i === '.value') return child;
    return i === '.priority' ? null : read(child, toPath(i));
  };
  const compare = (value: Node, key: string, bound: Node, boundKey?: string) =>
    compareValues(value, bound) || (boundKey === undefined ? 0 : compareKeys(key, boundKey));
  let rows = Object.entries(node).sort(
    (a, b) => compareValues(rankOf(a), rankOf(b)) || compareKeys(a[0], b[0]),
  );
  if (query.sp !== undefined) {
    const { sp, sn, sin = true } = query;
    rows = rows.filter((row) => compare(rankOf(row), row[0], sp, sn) >= (sin ? 0 : 1));
  }
  if (query.ep !== undefined) {
    const { ep, en, ein = true } = query;
    rows = rows.filter((row) => compare(rankOf(row), row[0], ep, en) <= (ein ? 0 : -1));
  }
  if (l !== undefined) rows = vf === 'r' ? rows.slice(-l) : rows.slice(0, l);
  return rows.length > 0 ? Object.fromEntries(rows) : null;
}

const KINDS = ['null', 'false', 'true', 'number', 'string', 'object'];

/** The order that the database documents: nothing, false, true, numbers, texts, branches. */
function compareValues(a: Node, b: Node): number {
  const kind = (value: Node) =>
    KINDS.indexOf(value === null || typeof value === 'boolean' ? String(value) : typeof value);
  if (kind(a) !== kind(b)) return kind(a) < kind(b) ? -1 : 1;
  if (isBranch(a) || isBranch(b) || a === null || b === null || a === b) return 0;
  return a < b ? -1 : 1;
}

/** Whole numbers come first, in their own order; then texts. */
function compareKeys(a: string, b: string): number {
  // What clients send for "before" and "after all keys of this value".
  if (b === '[MIN_NAME]') return 1;
  if (b === '[MAX_NAME]') return -1;
  const [left, right] = [a, b].map((key) => (/^(0|-?[1-9]\d{0,9})$/.test(key) ? Number(key) : Number.NaN));
  if (!Number.isNaN(left) && !Number.isNaN(right)) return Math.sign(left! - right!);
  if (Number.isNaN(left) !== Number.isNaN(right)) return Number.isNaN(left) ? 1 : -1;
  if (a === b) return 0;
  return a < b ? -1 : 1;
}

function isBranch(node: Node): node is { [key: string]: Node } {
  return typeof node === 'object' && node !== null;
}
