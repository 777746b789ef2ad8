import { record } from './browser/recorder';

/** Measures until the function that it returns is called. */
export function startTrace(name: string): () => void {
  const start = performance.now();
  return () => record('trace', name, { duration: Math.round(performance.now() - start) });
}
