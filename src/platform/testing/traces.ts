import { record } from './phone';

export function startTrace(name: string): () => void {
  return () => record('trace', name);
}
