import { keep, readKept } from './kept-text';

/** A random id that this browser keeps, also when the application's own store is erased. */
export function keptId(name: string): string {
  const key = `verdlet.${name}`;
  const known = readKept(key);
  if (known) return known;
  const id = crypto.randomUUID().replaceAll('-', '');
  keep(key, id);
  return id;
}
