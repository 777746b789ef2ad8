export type DeveloperLogEntry = {
  id: number;
  at: number;
  kind: 'analytics' | 'network' | 'console';
  name: string;
  details?: unknown;
};

const CAPACITY = 300;

let nextId = 1;
let entries: readonly DeveloperLogEntry[] = [];
const listeners = new Set<() => void>();

/**
 * Remembers what happened most recently. It records whether or not the developer overlay is on screen, so that
 * a tester who opens it sees what led up to the fault.
 */
export function addToDeveloperLog(kind: DeveloperLogEntry['kind'], name: string, details?: unknown) {
  // A new list each time lets useSyncExternalStore see the change.
  entries = [...entries.slice(1 - CAPACITY), { id: nextId++, at: Date.now(), kind, name, details }];
  for (const listener of listeners) listener();
}

/** Oldest first. */
export const getDeveloperLog = () => entries;

export function subscribeToDeveloperLog(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export function clearDeveloperLog() {
  entries = [];
  for (const listener of listeners) listener();
}
