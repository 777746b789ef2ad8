/*
 * Answers GET and HEAD requests from the folder of the built application. A path is decoded,
 * normalized and joined to the folder, and leads to a file only if the result lies inside it.
 * Other paths get the application's page, filled in by withPageFacts for each request, or a
 * waiting page while there is none. Files go through withRange, which chooses the caching and cuts
 * out a requested part.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { withPageFacts } from './device';
import { type Call, decode, type Reply } from './http';
import type { World } from './world';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/**
 * The browser reloads this by itself every two seconds, until index.html exists and the
 * application appears.
 */
const STILL_BUILDING = `<!doctype html><meta http-equiv="refresh" content="2"><title>Verdlet</title>
<body style="font:16px system-ui;display:grid;place-items:center;height:90vh;color:#3c6e47">Building Verdlet…`;

/** The built application: its files as they are, and its one page for every other path. */
export async function serveSite(call: Call, folder: string, world: World): Promise<Reply> {
  if (call.method !== 'GET' && call.method !== 'HEAD')
    return { status: 405, body: 'Only GET is answered here' };
  const path = normalize(decode(call.path));
  const file = join(folder, path);
  // The separator matters: without it a neighbouring folder such as "dist-old" would count as
  // being inside "dist".
  const isInside = file.startsWith(folder + sep);
  const isFile =
    isInside &&
    (await stat(file).then(
      (found) => found.isFile(),
      () => false,
    ));
  // index.html asked for by name is left to the code below, since it must pass through
  // withPageFacts as well.
  if (isFile && path !== `${sep}index.html`) return withRange(call, await readFile(file), file);
  // A missing script must not be answered with a page.
  if (path.startsWith(`${sep}_expo${sep}`) || path.startsWith(`${sep}assets${sep}`)) return { status: 404 };
  const page = await readFile(join(folder, 'index.html'), 'utf8').catch(() => undefined);
  const headers = { 'content-type': TYPES['.html']!, 'cache-control': 'no-store' };
  if (page === undefined) return { status: 503, headers, body: STILL_BUILDING };
  return { headers, body: withPageFacts(page, world) };
}

/** Players ask for a part of a video when they jump back to its beginning. */
function withRange(call: Call, content: Buffer, file: string): Reply {
  // These files may be cached for a year without asking again, so changed content needs a new
  // name. Others are revalidated.
  const isNamedByContent = ['/_expo/', '/assets/', '/fonts/'].some((folder) => call.path.startsWith(folder));
  const headers = {
    'content-type': TYPES[extname(file).toLowerCase()] ?? 'application/octet-stream',
    'cache-control': isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
    'accept-ranges': 'bytes',
  };
  // Other forms, such as "bytes=-500" or several ranges, do not match and get the whole file.
  const range = /^bytes=(\d+)-(\d*)$/.exec(call.headers.range ?? '');
  if (!range) return { headers, body: content };
  const start = Number(range[1]);
  // Both ends are inclusive. For 1000 bytes, "bytes=0-" gives min(1000, 999) = 999, and
  // "bytes=200-299" gives 299, a part of 100 bytes.
  const end = Math.min(Number(range[2] || content.length), content.length - 1);
  // Reached when the start lies past the last byte, as 1000 does in a file of 1000 bytes, and for
  // any range of an empty file, where end is -1.
  if (start > end) return { status: 416, headers: { 'content-range': `bytes */${content.length}` } };
  const place = { 'content-range': `bytes ${start}-${end}/${content.length}` };
  return { status: 206, headers: { ...headers, ...place }, body: content.subarray(start, end + 1) };
}
