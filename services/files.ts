import { randomUUID } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { type Call, Refusal, type Reply, routes } from './http';
import { parseMultipart } from './multipart';
import type { Accounts } from './sign-in/accounts';
import { type Shelf, type StateFolder, writeWhole } from './state';

const LARGEST_FILE = 10 * 1024 * 1024;

interface StoredFile {
  path: string;
  type: string;
  size: number;
  createdAt: string;
  /** Whoever has the download address with this token may read the file. */
  token: string;
}

/** The file store: photos of notes and chats, each below a folder that carries its owner's id. */
export class Files {
  private readonly shelf: Shelf<Record<string, StoredFile>>;
  private readonly kept = new Map<string, Buffer>();
  readonly uploads = new Map<string, { path: string; type: string; body: Buffer }>();

  constructor(
    private readonly state: StateFolder,
    readonly now: () => number,
  ) {
    this.shelf = state.shelf('files', () => ({}));
  }

  list(): StoredFile[] {
    return Object.values(this.shelf.value);
  }

  find(path: string): StoredFile | undefined {
    return Object.hasOwn(this.shelf.value, path) ? this.shelf.value[path] : undefined;
  }

  put(path: string, type: string, body: Buffer): StoredFile {
    if (body.length > LARGEST_FILE) throw tooLarge();
    const createdAt = new Date(this.now()).toISOString();
    const replaced = this.find(path);
    const file = { path, type, size: body.length, createdAt, token: randomUUID() };
    if (this.state.folder) writeWhole(this.place(file), body);
    else this.kept.set(file.token, body);
    this.shelf.value[path] = file;
    this.shelf.save();
    if (replaced) this.drop(replaced);
    return file;
  }

  read(file: StoredFile): Buffer {
    return this.kept.get(file.token) ?? readFileSync(this.place(file));
  }

  remove(file: StoredFile): void {
    delete this.shelf.value[file.path];
    this.shelf.save();
    this.drop(file);
  }

  reset(): void {
    this.shelf.reset();
    this.kept.clear();
    this.uploads.clear();
    const { folder } = this.state;
    if (!folder) return;
    mkdirSync(join(folder, 'files'), { recursive: true });
    for (const name of readdirSync(join(folder, 'files')))
      rmSync(join(folder, 'files', name), { force: true });
  }

  private drop(file: StoredFile): void {
    if (!this.kept.delete(file.token)) rmSync(this.place(file), { force: true });
  }

  /** Named by the token: a path that a client makes up never becomes a path on this machine. */
  private place(file: StoredFile): string {
    return join(this.state.folder ?? '', 'files', file.token);
  }
}

interface Context {
  files: Files;
  accounts: Accounts;
}

/** The REST calls of the hosted file store, as its client SDKs make them. Any bucket name will do. */
export const fileRoutes = routes<Context>({
  'POST /v0/b/:bucket/o': startUpload,
  'POST /v0/b/:bucket/o/:path': startUpload,
  'POST /v0/uploads/:id': continueUpload,

  'GET /v0/b/:bucket/o/:path': (call, { bucket = '', path = '' }, { files, accounts }) => {
    const token = call.query.get('token');
    const file = files.find(path);
    if (!file || token !== file.token) requireOwner(call, accounts, path);
    if (!file) throw refuse(404, 'There is no such file');
    if (call.query.get('alt') !== 'media') return describe(file, bucket);
    return {
      body: files.read(file),
      headers: {
        'content-type': file.type,
        // What a user has uploaded must not run as a page of this address.
        'content-security-policy': 'sandbox',
        'x-content-type-options': 'nosniff',
      },
    };
  },

  'DELETE /v0/b/:bucket/o/:path': (call, { path = '' }, { files, accounts }) => {
    requireOwner(call, accounts, path);
    const file = files.find(path);
    if (!file) throw refuse(404, 'There is no such file');
    files.remove(file);
    return { status: 204 };
  },
});

function startUpload(call: Call, params: Record<string, string>, context: Context): Reply {
  const { files, accounts } = context;
  const path = params.path ?? call.query.get('name') ?? '';
  requireOwner(call, accounts, path);
  const type = String(call.headers['content-type'] ?? '');
  if (call.headers['x-goog-upload-protocol'] === 'resumable') {
    const length = Number(call.headers['x-goog-upload-header-content-length'] ?? 0);
    if (length > LARGEST_FILE) throw tooLarge();
    const id = randomUUID();
    const declared = call.headers['x-goog-upload-header-content-type'];
    files.uploads.set(id, {
      path,
      type: String(declared ?? 'application/octet-stream'),
      body: Buffer.alloc(0),
    });
    const address = `${call.origin}/v0/uploads/${id}`;
    return { headers: { 'x-goog-upload-status': 'active', 'x-goog-upload-url': address } };
  }
  if (!type.startsWith('multipart/')) return describe(files.put(path, type, call.body), params.bucket ?? '');
  const [, content] = parseMultipart(call.body, type);
  if (!content) throw refuse(400, 'The upload holds no file');
  return describe(files.put(path, content.type, content.body), params.bucket ?? '');
}

/** The address itself, which only the owner was given, is the right to go on. */
function continueUpload(call: Call, { id = '' }: Record<string, string>, { files }: Context): Reply {
  const upload = files.uploads.get(id);
  if (!upload) throw refuse(404, 'There is no such upload');
  const command = String(call.headers['x-goog-upload-command'] ?? '');
  if (command.includes('upload')) {
    const offset = Number(call.headers['x-goog-upload-offset'] ?? 0);
    if (offset !== upload.body.length) throw refuse(400, `The upload goes on at ${upload.body.length}`);
    if (offset + call.body.length > LARGEST_FILE) throw tooLarge();
    upload.body = Buffer.concat([upload.body, call.body]);
  }
  const received = { 'x-goog-upload-size-received': String(upload.body.length) };
  if (command === 'cancel') files.uploads.delete(id);
  if (!command.includes('finalize')) return { headers: { 'x-goog-upload-status': 'active', ...received } };
  files.uploads.delete(id);
  const reply = describe(files.put(upload.path, upload.type, upload.body), 'verdlet');
  return { ...reply, headers: { 'x-goog-upload-status': 'final', ...received } };
}

function describe(file: StoredFile, bucket: string): Reply {
  return {
    body: {
      name: file.path,
      bucket,
      generation: String(Date.parse(file.createdAt)),
      metageneration: '1',
      contentType: file.type,
      size: String(file.size),
      timeCreated: file.createdAt,
      updated: file.createdAt,
      downloadTokens: file.token,
    },
  };
}

/** The address from which the picture at a stored path ("bucket/folder/file") can be loaded, or null. */
export function downloadAddress(files: Files, storedPath: string, origin: string): string | null {
  const [bucket = '', ...rest] = storedPath.split('/');
  const file = files.find(rest.join('/'));
  if (!file) return null;
  const place = `${encodeURIComponent(bucket)}/o/${encodeURIComponent(file.path)}`;
  return `${origin}/v0/b/${place}?alt=media&token=${file.token}`;
}

/** Paths read "chat-images/<uid>/…": the second segment names the owner. */
function requireOwner(call: Call, accounts: Accounts, path: string): void {
  const token = /^(?:Firebase|Bearer) (.+)$/.exec(call.headers.authorization ?? '')?.[1];
  const user = accounts.check(token);
  if (typeof user === 'string') throw refuse(401, `The caller's token is ${user}`);
  const [, uid = ''] = path.split('/');
  if (!accounts.owns(user, uid)) throw refuse(403, 'Permission denied');
}

function tooLarge(): Refusal {
  return refuse(413, `Files may hold at most ${LARGEST_FILE} bytes`);
}

function refuse(code: number, message: string): Refusal {
  return new Refusal(code, { error: { code, message } });
}
