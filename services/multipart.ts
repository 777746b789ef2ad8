export interface Part {
  name?: string;
  filename?: string;
  type: string;
  body: Buffer;
}

/** Reads both kinds that clients send: forms with photos, and a file with its description before it. */
export function parseMultipart(body: Buffer, contentType: string): Part[] {
  const boundary = /boundary=(?:"([^"]+)"|([^;]+))/i.exec(contentType);
  if (!boundary) return [];
  const delimiter = Buffer.from(`--${(boundary[1] ?? boundary[2] ?? '').trim()}`);
  const parts: Part[] = [];
  let start = body.indexOf(delimiter);
  while (start >= 0) {
    const end = body.indexOf(delimiter, start + delimiter.length);
    if (end < 0) break;
    const part = body.subarray(start + delimiter.length + 2, end - 2);
    const gap = part.indexOf('\r\n\r\n');
    if (gap >= 0) parts.push(describe(part.subarray(0, gap).toString('utf8'), part.subarray(gap + 4)));
    start = end;
  }
  return parts;
}

function describe(head: string, body: Buffer): Part {
  return {
    name: /[;\s]name="([^"]*)"/i.exec(head)?.[1],
    filename: /filename="([^"]*)"/i.exec(head)?.[1],
    type: /content-type:\s*([^\r\n]+)/i.exec(head)?.[1]?.trim() ?? 'text/plain',
    body,
  };
}
