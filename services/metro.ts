import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect, type Socket } from 'node:net';
import { withPageFacts } from './device';
import type { World } from './world';

// By number, as Metro listens there alone.
const HOST = '127.0.0.1';

/** Hands a request on to Metro, and puts the device's answers into the pages that come back. */
export function passToMetro(
  port: number,
  request: IncomingMessage,
  response: ServerResponse,
  world: World,
): void {
  // Pages are changed on the way, so they must come as plain text.
  const headers = { ...request.headers, 'accept-encoding': 'identity' };
  const { method, url: path } = request;
  const onward = httpRequest({ host: HOST, port, method, path, headers }, async (answer) => {
    const { 'content-length': _length, 'transfer-encoding': _encoding, ...kept } = answer.headers;
    const isPage = answer.headers['content-type']?.startsWith('text/html');
    if (!isPage) {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
      return;
    }
    const chunks: Buffer[] = [];
    for await (const chunk of answer) chunks.push(chunk);
    response.writeHead(answer.statusCode ?? 502, kept);
    response.end(withPageFacts(Buffer.concat(chunks).toString('utf8'), world));
  });
  onward.on('error', () => {
    if (response.headersSent) return response.destroy();
    response.writeHead(503, { 'content-type': 'text/html; charset=utf-8' });
    response.end('<!doctype html><meta http-equiv="refresh" content="1">Metro is starting…');
  });
  request.pipe(onward);
}

/** Live reload talks to Metro over a socket: the opening request is repeated, then bytes flow both ways. */
export function passSocketToMetro(
  port: number,
  request: IncomingMessage,
  socket: Socket,
  head: Buffer,
): void {
  const onward = connect(port, HOST, () => {
    const headers = request.rawHeaders.reduce(
      (lines, text, index) => lines + (index % 2 === 0 ? `${text}: ` : `${text}\r\n`),
      '',
    );
    onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers}\r\n`);
    onward.write(head);
    onward.pipe(socket).pipe(onward);
  });
  onward.on('error', () => socket.destroy());
  socket.on('error', () => onward.destroy());
}
