import { getPerformance, trace } from '@react-native-firebase/perf';

const quietly = (): undefined => undefined;

/** Measures until the function that it returns is called. A trace that fails costs nobody anything. */
export function startTrace(name: string): () => void {
  try {
    const running = trace(getPerformance(), name);
    const started = running.start().catch(quietly);
    return () => void started.then(() => running.stop()).catch(quietly);
  } catch {
    return quietly;
  }
}
