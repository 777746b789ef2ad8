import { settings } from '../settings';
import { keep, readKept } from './kept-text';

export type Sink =
  | 'analytics'
  | 'attribution'
  | 'social'
  | 'crash'
  | 'trace'
  | 'push'
  | 'recording'
  | 'user-property'
  | 'calendar';

interface RecordedEvent {
  /** The services take an event once, however often it arrives. */
  id: string;
  at: number;
  sink: Sink;
  name: string;
  params?: Record<string, unknown>;
}

const STORED_AS = 'verdlet.recorded-events';
const ADDRESS = `${settings.servicesUrl}/device/log`;
const MOST_EVENTS = 1000;

// What is not delivered yet, oldest first. What cannot be delivered now is stored, so that it outlives the page.
let waiting: RecordedEvent[] = JSON.parse(readKept(STORED_AS) ?? '[]');
let isSending = false;
let timer: ReturnType<typeof setTimeout> | undefined;

const store = () => keep(STORED_AS, JSON.stringify(waiting));

function sendSoon(delay: number): void {
  if (timer !== undefined) return;
  timer = setTimeout(() => {
    timer = undefined;
    send();
  }, delay);
}

async function send(): Promise<void> {
  if (isSending || waiting.length === 0) return;
  if (!navigator.onLine) return store();
  isSending = true;
  const events = waiting;
  try {
    const response = await fetch(ADDRESS, { method: 'POST', body: JSON.stringify(events) });
    if (!response.ok) throw new Error(`The services answered ${response.status}`);
    const delivered = new Set(events.map(({ id }) => id));
    waiting = waiting.filter(({ id }) => !delivered.has(id));
    store();
    if (waiting.length > 0) sendSoon(0);
  } catch {
    store();
    sendSoon(5000);
  } finally {
    isSending = false;
  }
}

/** Reports to the local services what a device SDK would have been told: in order, later when offline. */
export function record(sink: Sink, name: string, params?: Record<string, unknown>): void {
  waiting = [...waiting, { id: crypto.randomUUID(), at: Date.now(), sink, name, params }].slice(-MOST_EVENTS);
  sendSoon(200);
}

addEventListener('online', () => sendSoon(0));
addEventListener('pagehide', () => {
  if (waiting.length === 0) return;
  store();
  navigator.sendBeacon(ADDRESS, JSON.stringify(waiting));
});
if (waiting.length > 0) sendSoon(1000);
