import { addToDeveloperLog } from '@/core/developer-log';

const CONSOLE_METHODS = ['log', 'info', 'warn', 'error'] as const;

/** Copies requests and console lines into the developer log until the returned function is called. */
export function recordTraffic({ network, console: withConsole }: { network: boolean; console: boolean }) {
  const stops = [network && recordRequests(), withConsole && recordConsole()];
  return () => {
    for (const stop of stops) if (stop) stop();
  };
}

function recordRequests() {
  const originalFetch = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const request = input instanceof Request ? input : null;
    const name = `${init?.method ?? request?.method ?? 'GET'} ${request?.url ?? String(input)}`;
    const start = Date.now();
    try {
      const response = await originalFetch(input, init);
      addToDeveloperLog('network', name, { status: response.status, ms: Date.now() - start });
      return response;
    } catch (error) {
      addToDeveloperLog('network', name, { error: String(error), ms: Date.now() - start });
      throw error;
    }
  };
  return () => {
    globalThis.fetch = originalFetch;
  };
}

function recordConsole() {
  const originals = CONSOLE_METHODS.map((method) => [method, console[method]] as const);
  for (const [method, original] of originals) {
    console[method] = (...values: unknown[]) => {
      original(...values);
      // A line written while the panel draws must not make it draw again at once.
      setTimeout(() => addToDeveloperLog('console', values.map(toText).join(' '), { level: method }));
    };
  }
  return () => {
    for (const [method, original] of originals) console[method] = original;
  };
}

function toText(value: unknown) {
  if (typeof value !== 'object' || value instanceof Error) return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    // `JSON.stringify` refuses what refers back to itself.
    return '{…}';
  }
}
