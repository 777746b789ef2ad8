import type { IncomingHttpHeaders } from 'node:http';
import sharp from 'sharp';
import type { Call } from './http';
import { parseMultipart } from './multipart';

interface LoggedRequest {
  kind: 'request';
  at: number;
  method: string;
  path: string;
  headers: IncomingHttpHeaders;
  body: unknown;
}

interface LoggedEvent {
  kind: 'event';
  at: number;
  sink: string;
  name: string;
  params: unknown;
}

const MOST_ENTRIES = 20_000;
const SECRET_HEADERS = ['x-token', 'authorization', 'cookie'];

/** What the application asked and reported; kept in memory only. */
export class Log {
  private entries: (LoggedRequest | LoggedEvent)[] = [];
  private seen = new Set<string>();

  async request(call: Call, path: string): Promise<void> {
    const at = Date.now();
    const { method, headers } = call;
    this.add({
      kind: 'request',
      at,
      method,
      path,
      headers: maskSecrets(headers),
      body: await readable(call),
    });
  }

  /** An event that arrives a second time, after a delivery that the page could not be sure of, is dropped. */
  event(event: Record<string, unknown>): void {
    if (typeof event.id === 'string') {
      if (this.seen.has(event.id)) return;
      this.seen.add(event.id);
    }
    const at = typeof event.at === 'number' ? event.at : Date.now();
    const { sink, name, params = {} } = event;
    this.add({ kind: 'event', at, sink: String(sink), name: String(name), params });
  }

  /** Events may arrive long after they happened, so the order is that of their times. */
  list(): (LoggedRequest | LoggedEvent)[] {
    return this.entries.toSorted((a, b) => a.at - b.at);
  }

  clear(): void {
    this.entries = [];
    this.seen.clear();
  }

  private add(entry: LoggedRequest | LoggedEvent): void {
    this.entries.push(entry);
    if (this.entries.length > MOST_ENTRIES) this.entries.splice(0, MOST_ENTRIES / 10);
  }
}

function maskSecrets(headers: IncomingHttpHeaders): IncomingHttpHeaders {
  const masked = { ...headers };
  for (const name of SECRET_HEADERS) {
    const value = masked[name];
    if (typeof value === 'string') masked[name] = value.length > 6 ? `***${value.slice(-6)}` : '***';
  }
  return masked;
}

async function readable({ headers, body }: Call): Promise<unknown> {
  const type = headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) {
    const parts = parseMultipart(body, type).map(async ({ name, filename, type, body }) => {
      const size = { name, filename, type, size: body.length };
      if (!type.startsWith('image/')) return size;
      const picture = await sharp(body)
        .metadata()
        .catch(() => undefined);
      return { ...size, width: picture?.width, height: picture?.height };
    });
    return { parts: await Promise.all(parts) };
  }
  const text = body.toString('utf8');
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return text;
  }
}
