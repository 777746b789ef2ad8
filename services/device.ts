import type { ServerResponse } from 'node:http';
import { type Call, json, Refusal, type Reply } from './http';
import type { World } from './world';

/** What a page is told of the device that it plays. */
function pageFacts({ settings }: World): string {
  return JSON.stringify({ device: settings.value.device });
}

/** Written into the page, so that the answers are there before the application's first line. */
export function withPageFacts(html: string, world: World): string {
  // "<" would let a text end the script.
  const facts = pageFacts(world).replaceAll('<', '\\u003c');
  return html.replace(/<head[^>]*>/i, (head) => `${head}<script>window.__VERDLET__=${facts}</script>`);
}

/** Server-sent events: the whole record at once, and again after every change. */
export function streamDevice(response: ServerResponse, world: World): void {
  response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
  const tell = () => response.write(`data: ${pageFacts(world)}\n\n`);
  tell();
  world.deviceListeners.add(tell);
  response.on('close', () => world.deviceListeners.delete(tell));
}

/** What the browser twins of the device SDKs were told. */
export function recordEvents(call: Call, { log }: World): Reply {
  const events = json(call);
  if (!Array.isArray(events)) throw new Refusal(400, { error: 'The body must be a JSON list of events' });
  for (const event of events) {
    if (typeof event === 'object' && event !== null) log.event(event);
  }
  return { status: 204 };
}
