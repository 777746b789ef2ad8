// What the browser's storage refused, because it is full or forbidden, lasts as long as the page.
const refused = new Map<string, string>();

export function readKept(name: string): string | null {
  try {
    return refused.get(name) ?? localStorage.getItem(name);
  } catch {
    return null;
  }
}

export function keep(name: string, text: string): void {
  try {
    localStorage.setItem(name, text);
    refused.delete(name);
  } catch {
    refused.set(name, text);
  }
}
