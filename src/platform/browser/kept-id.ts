/** A random id that this browser keeps, also when the application's own store is erased. */
export function keptId(name: string): string {
  const key = `verdlet.${name}`;
  const known = localStorage.getItem(key);
  if (known) return known;
  const id = crypto.randomUUID().replaceAll('-', '');
  localStorage.setItem(key, id);
  return id;
}
