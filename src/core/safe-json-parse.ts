/** The value that a text stands for, or the text itself when it is no JSON. */
export function safeJsonParse(value: unknown): unknown {
  if (typeof value === 'number' || typeof value === 'boolean') return value;
  try {
    return JSON.parse(String(value)) ?? value;
  } catch {
    return value;
  }
}
