/*
 * Answers on one local address for what the application talks to: its REST interface, sign-in,
 * files, database, remote configuration and website. A request is first admitted by where it comes
 * from, then matched to a service by the start of its path; a scripted answer, if one is set, goes
 * before the service's own. What no service claims goes to Metro if its port is given, or else to
 * the built site. Database traffic comes as WebSocket upgrades beside this path. The services
 * share one World, which is opened after the port has been won.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import { resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { WebSocketServer } from 'ws';
import { answerApi } from './api/api';
import { controlRoutes, takeScriptedAnswer } from './control';
import { serveDatabase } from './database/connection';
import { recordEvents, streamDevice } from './device';
import { fileRoutes } from './files';
import { type Call, Refusal, type Reply, readCall, send } from './http';
import { passSocketToMetro, passToMetro } from './metro';
import { pages } from './pages';
import { servePicture } from './pictures';
import type { ScriptedAnswer } from './settings';
import { currentPath, identityRoutes, tokenRoutes } from './sign-in/identity-toolkit';
import { serveSite } from './site';
import { createWorld, type World } from './world';

interface ServicesOptions {
  /** 0 takes any free port. */
  port: number;
  /** A folder, or "memory" to keep nothing. */
  stateDir: string;
  /** The built application … */
  siteDir?: string;
  /** … or where Metro serves it while somebody works on it. */
  metroPort?: number;
}

export interface Services {
  url: string;
  close(): Promise<void>;
}

interface Service {
  /** Part of the address before the path that the service itself knows. */
  base: string;
  /**
   * Under this name scripted answers can be set for the service. Without one it takes none, so
   * /control stays reachable whatever has been scripted.
   */
  name?: ScriptedAnswer['service'];
  answer: (call: Call, path: string, world: World) => Promise<Reply> | Reply;
}

const NOT_FOUND: Reply = { status: 404, body: { error: 'There is nothing at this address' } };

/**
 * The first match wins, and a base matches whole path segments: /v0/b belongs to /v0, /v01
 * doesn't.
 */
const SERVICES: Service[] = [
  { base: '/api', name: 'api', answer: answerApi },
  { base: '/collector', name: 'api', answer: () => ({ body: { success: true } }) },
  {
    base: '/identitytoolkit.googleapis.com',
    name: 'sign-in',
    answer: (call, path, { accounts }) => identityRoutes(call, path)?.(accounts) ?? NOT_FOUND,
  },
  {
    base: '/www.googleapis.com/identitytoolkit/v3/relyingparty',
    name: 'sign-in',
    answer: (call, path, { accounts }) => identityRoutes(call, currentPath(path))?.(accounts) ?? NOT_FOUND,
  },
  {
    base: '/securetoken.googleapis.com',
    name: 'sign-in',
    answer: (call, path, { accounts }) => tokenRoutes(call, path)?.(accounts) ?? NOT_FOUND,
  },
  {
    base: '/v0',
    name: 'files',
    // Gets the whole path and not the rest after the base, as /control below does too.
    answer: (call, _, world) => fileRoutes(call, call.path)?.(world) ?? NOT_FOUND,
  },
  {
    base: '/config',
    name: 'config',
    answer: (_call, _, { settings }) => ({ body: { values: settings.value.remoteConfig } }),
  },
  { base: '/control', answer: (call, _, world) => controlRoutes(call, call.path)?.(world) ?? NOT_FOUND },
  { base: '/device/log', answer: (call, _, world) => recordEvents(call, world) },
  { base: '/pictures', answer: (_call, path) => servePicture(path) },
  ...Object.entries(pages).map(([base, body]) => ({
    base,
    answer: () => ({ body, headers: { 'content-type': 'text/html; charset=utf-8' } }),
  })),
];

/** Starts everything that the application talks to, at one address. */
export async function startServices(options: ServicesOptions): Promise<Services> {
  const { port, stateDir, metroPort } = options;
  const siteDir = resolve(options.siteDir ?? 'dist');
  const server = createServer();
  // Browsers also look for "localhost" at ::1, and would show whatever answers there.
  if (port && (await isAnswered('::1', port))) {
    throw Object.assign(new Error(`Port ${port} is taken`), { code: 'EADDRINUSE' });
  }
  // A port that is taken is reported by the error event, not by listen itself, so both outcomes
  // must settle the promise.
  await new Promise<void>((ready, fail) => {
    server.once('error', fail);
    // By number: where "localhost" means ::1, a phone's forwarded port would find nobody.
    server.listen(port, '127.0.0.1', ready);
  });
  // Only now: whoever has the port already may be writing to the same folder.
  const world = openWorld(stateDir, server);
  // Has no port of its own; the upgrade handler below hands it the sockets.
  const sockets = new WebSocketServer({ noServer: true });

  const handle = async (request: IncomingMessage, response: ServerResponse) => {
    const path = (request.url ?? '/').split('?')[0]!;
    if (!admit(request, response)) return;
    if (path === '/device/events') return streamDevice(response, world);
    const service = SERVICES.find(({ base }) => path === base || path.startsWith(`${base}/`));
    if (!service && metroPort) return passToMetro(metroPort, request, response, world);
    // Read after the branch for Metro, which is given the request with its body still unread.
    const call = await readCall(request);
    if (!service) return send(response, await serveSite(call, siteDir, world));
    const inner = path.slice(service.base.length) || '/';
    // Logged before the answer is chosen, so requests with a scripted answer are in the log too.
    // For /api/tips?locale=de it gets /tips?locale=de.
    if (service.name === 'api') await world.log.request(call, inner + (request.url ?? '').slice(path.length));
    const scripted = service.name && takeScriptedAnswer(world, service.name, call, inner);
    // Whoever closes the services doesn't wait for it.
    if (scripted?.delayMs) await wait(scripted.delayMs, undefined, { ref: false });
    // Status 0 plays a broken connection: the client gets no answer at all.
    if (scripted?.status === 0) return response.destroy();
    send(response, scripted ?? (await service.answer(call, inner, world)));
  };

  server.on('request', (request, response) => {
    handle(request, response).catch((error) => {
      if (error instanceof Refusal) return send(response, { status: error.status, body: error.body });
      // The client left before its request was complete, so there is nobody to answer.
      if (request.destroyed && !request.complete) return;
      console.error(`${request.method} ${request.url} failed:`, error);
      // Once the headers are out the status can't change; cutting the connection is what still
      // tells the client.
      if (response.headersSent) return response.destroy();
      send(response, { status: 500, body: { error: (error as Error).message } });
    });
  });

  server.on('upgrade', (request, socket: Socket, head) => {
    if (!isFromHere(request.headers.origin)) return socket.destroy();
    if (request.url?.startsWith('/.ws')) {
      sockets.handleUpgrade(request, socket, head, (client) =>
        serveDatabase(client, request.headers.host ?? '', world.database, world.accounts),
      );
    } else if (metroPort) passSocketToMetro(metroPort, request, socket, head);
    else socket.destroy();
  });

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((closed) => {
        // WebSockets have left the HTTP server's care, so closeAllConnections wouldn't end them.
        // That call comes after close, which has stopped new connections by then, and ends the
        // open ones that would hold back the callback.
        for (const client of sockets.clients) client.terminate();
        server.close(() => closed());
        server.closeAllConnections();
      }),
  };
}

async function isAnswered(host: string, port: number): Promise<boolean> {
  const socket = connect(port, host);
  try {
    // This rejects when the socket reports an error first, so a refused connection ends in the
    // catch.
    await once(socket, 'connect');
    return true;
  } catch {
    return false;
  } finally {
    socket.destroy();
  }
}

function openWorld(stateDir: string, server: Server): World {
  try {
    return createWorld(stateDir === 'memory' ? null : resolve(stateDir));
  } catch (error) {
    // The server is already listening; left open, it would hold the port after a failed start.
    server.close();
    throw error;
  }
}

/** Pages of other sites must not reach the services through the browser of whoever runs them. */
function admit(request: IncomingMessage, response: ServerResponse): boolean {
  const { host, origin, 'sec-fetch-mode': mode } = request.headers;
  // A site can also point its own name at this machine, and would then need no other origin.
  const isOurName = isFromHere(host && `http://${host}`);
  // Pictures may be shown by any page, such as a sandboxed frame of the application; it cannot read them.
  const isOnlyShown = request.method === 'GET' && mode === 'no-cors';
  if (!isOurName || !(isFromHere(origin) || isOnlyShown)) {
    send(response, { status: 403, body: 'Only pages from this machine are answered' });
    return false;
  }
  if (origin && !isOnlyShown) {
    response.setHeader('access-control-allow-origin', origin);
    response.setHeader('access-control-expose-headers', '*');
  }
  // Preflights end here and don't reach a service. The headers asked for are named back, since *
  // doesn't cover Authorization.
  if (request.method !== 'OPTIONS') return true;
  response.setHeader('access-control-allow-methods', 'GET, HEAD, POST, PUT, PATCH, DELETE');
  response.setHeader(
    'access-control-allow-headers',
    request.headers['access-control-request-headers'] ?? '*',
  );
  send(response, { status: 204 });
  return false;
}

function isFromHere(origin: string | undefined): boolean {
  // A missing origin counts as from here, as with clients that aren't browsers. The pattern covers
  // the whole value: localhost:8081 with its scheme passes, localhost.example doesn't, nor does
  // the "null" that a sandboxed frame sends.
  return !origin || /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);
}
