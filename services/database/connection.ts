import { randomBytes } from 'node:crypto';
import type { WebSocket } from 'ws';
import type { Accounts } from '../sign-in/accounts';
import type { Database } from './database';
import { type Node, type Query, resolveServerValues, select, toPath } from './tree';

interface Request {
  r: number;
  a: string;
  b: { p?: string; d?: Node; q?: Query; t?: number; h?: string; cred?: string };
}

interface Listener {
  path: string;
  query?: Query;
  tag?: number;
  /** What was sent last, as JSON. */
  sent?: string;
}

type Outcome = { s: string; d?: unknown };

const DENIED: Outcome = { s: 'permission_denied', d: 'Permission denied' };
const OK: Outcome = { s: 'ok', d: {} };

/**
 * One client of the realtime database, speaking the messages of its SDK. Every user sees the nodes under their
 * own id and nothing else; the token is looked at again on each request, since it runs out while a page is open.
 */
export function serveDatabase(socket: WebSocket, host: string, database: Database, accounts: Accounts): void {
  let token: string | undefined;
  let listeners: Listener[] = [];

  const sendData = (d: unknown) => socket.send(JSON.stringify({ t: 'd', d }));

  /** The client then connects again with a new token, goes on listening and repeats whatever has no answer yet. */
  const askForNewToken = () => sendData({ a: 'ac', b: { s: 'expired_token', d: 'The token has expired' } });

  const isAllowed = (path: string) => {
    const [uid] = toPath(path);
    const user = accounts.check(token);
    return typeof user === 'object' && uid === user.uid;
  };

  const push = (listener: Listener) => {
    const { path, query, tag } = listener;
    const data = select(database.read(path), query);
    const text = JSON.stringify(data);
    if (text === listener.sent) return;
    listener.sent = text;
    sendData({ a: 'd', b: { p: path, d: data, ...(tag !== undefined && { t: tag }) } });
  };

  const pushAll = () => {
    if (accounts.check(token) === 'expired') return askForNewToken();
    const refused = listeners.filter(({ path }) => !isAllowed(path));
    listeners = listeners.filter((listener) => !refused.includes(listener));
    for (const { path, query } of refused) sendData({ a: 'c', b: { p: path, q: query } });
    listeners.forEach(push);
  };

  const write = (changes: Record<string, Node>) => {
    const now = accounts.now();
    const resolved = Object.entries(changes).map(([path, value]) => [
      path,
      resolveServerValues(value, database.read(path), now),
    ]);
    database.write(Object.fromEntries(resolved));
  };

  const under = (path: string, value: Node | undefined) =>
    Object.fromEntries(Object.entries(value ?? {}).map(([key, child]) => [`${path}/${key}`, child]));

  /** Nothing, when the client has to ask again. */
  const answer = ({ a, b }: Request): Outcome | undefined => {
    const path = b.p ?? '';
    switch (a) {
      case 'auth': {
        const user = accounts.check(b.cred);
        if (user === 'expired') return { s: 'expired_token', d: 'The token has expired' };
        if (typeof user === 'string') return { s: 'invalid_token', d: 'The token is not valid' };
        token = b.cred;
        pushAll();
        return { s: 'ok', d: { auth: { uid: user.uid } } };
      }
      case 'unauth':
        token = undefined;
        pushAll();
        return OK;
      case 's':
        return OK;
    }
    if (accounts.check(token) === 'expired') {
      askForNewToken();
      return;
    }
    if (!isAllowed(path)) return DENIED;
    switch (a) {
      case 'q': {
        const listener = { path, query: b.q, tag: b.t };
        listeners.push(listener);
        push(listener);
        return OK;
      }
      case 'n':
        listeners = listeners.filter((known) => known.path !== path || known.tag !== b.t);
        return OK;
      case 'g':
        return { s: 'ok', d: select(database.read(path), b.q) };
      case 'p':
        // The hash of what a transaction has read. Nothing here needs one; unchecked, it could lose a change.
        if (b.h !== undefined) return { s: 'unavailable', d: 'There are no transactions here' };
        write({ [path]: b.d ?? null });
        return OK;
      case 'm':
        write(under(path, b.d));
        return OK;
      default:
        return { s: 'error', d: `Unknown action "${a}"` };
    }
  };

  const receive = (text: string) => {
    let message: { t?: string; d?: Request };
    try {
      message = JSON.parse(text);
    } catch {
      return socket.close(1007, 'Not valid JSON');
    }
    const request = message?.d;
    if (message?.t !== 'd' || typeof request?.r !== 'number') return;
    let outcome: Outcome | undefined;
    try {
      outcome = answer({ ...request, b: request.b ?? {} });
    } catch (error) {
      console.error('The database could not do this:', error);
      outcome = { s: 'internal_error', d: (error as Error).message };
    }
    if (outcome) sendData({ r: request.r, b: outcome });
  };

  const stopWatching = database.watch(pushAll);
  socket.on('message', joinFrames(receive));
  socket.on('error', () => socket.terminate());
  socket.on('close', stopWatching);
  const greeting = { ts: accounts.now(), v: '5', h: host, s: randomBytes(12).toString('hex') };
  socket.send(JSON.stringify({ t: 'c', d: { t: 'h', d: greeting } }));
}

/** Long messages come as their number of frames, then the frames; a lone "0" only keeps the line open. */
function joinFrames(onMessage: (text: string) => void): (frame: Buffer) => void {
  let expected = 0;
  let frames: string[] = [];
  return (frame) => {
    const text = frame.toString('utf8');
    if (expected === 0 && /^\d{1,6}$/.test(text)) {
      expected = Number(text);
      return;
    }
    frames.push(text);
    if (frames.length < expected) return;
    const message = frames.join('');
    expected = 0;
    frames = [];
    onMessage(message);
  };
}
