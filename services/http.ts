import type { IncomingHttpHeaders, IncomingMessage, ServerResponse } from 'node:http';

/** One request, read whole. */
export interface Call {
  method: string;
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
  /** The address that the caller knows us by, such as http://localhost:8080. */
  origin: string;
}

export interface Reply {
  status?: number;
  headers?: Record<string, string>;
  /** Bytes and texts go out as they are, anything else as JSON. */
  body?: unknown;
}

/** Thrown anywhere below a request: ends it with this answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(typeof body === 'string' ? body : JSON.stringify(body));
  }
}

/** Three photos at the largest size that the file store takes, and the text around them. */
const LARGEST_BODY = 34 * 1024 * 1024;

export async function readCall(request: IncomingMessage): Promise<Call> {
  const origin = `http://${request.headers.host ?? 'localhost'}`;
  const address = parseAddress(request.url ?? '/', origin);
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Read on to the end all the same: a browser that is cut off while sending reports a lost connection
    // and tries again, and never sees the answer.
    if (size <= LARGEST_BODY) chunks.push(chunk);
    else chunks.length = 0;
  }
  if (size > LARGEST_BODY) throw new Refusal(413, { error: 'The request is too large' });
  return {
    method: request.method ?? 'GET',
    path: address.pathname,
    query: address.searchParams,
    headers: request.headers,
    body: Buffer.concat(chunks),
    origin,
  };
}

function parseAddress(path: string, origin: string): URL {
  try {
    // A path such as //evil.example would otherwise be read as another host.
    return new URL(origin + (path.startsWith('/') ? path : `/${path}`));
  } catch {
    throw new Refusal(400, { error: 'The address cannot be read' });
  }
}

export function send(response: ServerResponse, { status = 200, headers = {}, body }: Reply): void {
  if (response.destroyed) return;
  const isBare = Buffer.isBuffer(body) || typeof body === 'string' || body === undefined;
  response.statusCode = status;
  response.setHeader('content-type', `${isBare ? 'text/plain' : 'application/json'}; charset=utf-8`);
  for (const [name, value] of Object.entries(headers)) response.setHeader(name, value);
  response.end(isBare ? body : JSON.stringify(body));
}

/** The JSON body as a record; an empty one counts as an empty record. */
export function jsonRecord(call: Call): Record<string, unknown> {
  const value = call.body.length > 0 ? json(call) : {};
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new Refusal(400, { error: 'The body must be a JSON record' });
  }
  return value as Record<string, unknown>;
}

export function json(call: Call): unknown {
  try {
    return JSON.parse(call.body.toString('utf8'));
  } catch {
    throw new Refusal(400, { error: 'The body is not valid JSON' });
  }
}

/** A segment or query value that is not validly encoded is the caller's mistake, not a crash. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new Refusal(400, { error: 'The address is not validly encoded' });
  }
}

type Params = Record<string, string>;
type Answer<Context> = (call: Call, params: Params, context: Context) => Promise<Reply> | Reply;
/** Answers by method and path, such as "GET /plants/:id". */
export type RouteTable<Context> = Record<string, Answer<Context>>;

/** Makes a finder of answers from a table; the first entry that fits is taken. */
export function routes<Context>(table: RouteTable<Context>) {
  const entries = Object.entries(table).map(([name, answer]) => {
    const [method, path = ''] = name.split(' ');
    return { method, segments: path.split('/'), answer };
  });
  return (call: Call, path: string): ((context: Context) => Promise<Reply> | Reply) | undefined => {
    const segments = path.split('/');
    for (const { method, segments: pattern, answer } of entries) {
      const params = method === call.method ? match(pattern, segments) : undefined;
      if (params) return (context) => answer(call, params, context);
    }
  };
}

function match(pattern: string[], segments: string[]): Params | undefined {
  if (pattern.length !== segments.length) return;
  const params: Params = {};
  for (const [index, expected] of pattern.entries()) {
    const actual = segments[index] ?? '';
    if (expected.startsWith(':')) params[expected.slice(1)] = decode(actual);
    else if (expected !== actual) return;
  }
  return params;
}
