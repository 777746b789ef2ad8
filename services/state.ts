import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** One part of the state, in a file of its own. Change `value`, then `save()` before you answer. */
export class Shelf<T> {
  value: T;

  constructor(
    private readonly file: string | null,
    private readonly initial: () => T,
  ) {
    this.value = (file ? readState<T>(file) : undefined) ?? initial();
  }

  save(): void {
    if (this.file) writeWhole(this.file, JSON.stringify(this.value));
  }

  reset(): void {
    this.value = this.initial();
    this.save();
  }
}

/** The folder that keeps everything across restarts, or just memory when `folder` is null. */
export class StateFolder {
  constructor(readonly folder: string | null) {
    if (!folder) return;
    try {
      makeFolder(join(folder, 'files'));
      const probe = join(folder, '.probe');
      writeFileSync(probe, '');
      rmSync(probe);
    } catch (error) {
      throw new Error(
        `The state folder ${folder} cannot be written to (${(error as Error).message}).\n` +
          'Name another one with STATE_DIR, or keep nothing with STATE_DIR=memory.',
      );
    }
  }

  shelf<T>(name: string, initial: () => T): Shelf<T> {
    return new Shelf(this.folder && join(this.folder, `${name}.json`), initial);
  }
}

/** Step by step: in Node 20, `recursive` never ends where folders cannot be made, as in /proc. */
function makeFolder(path: string): void {
  if (existsSync(path)) return;
  makeFolder(dirname(path));
  mkdirSync(path);
}

/** A kill in the middle of writing leaves the old file, never half a new one. */
export function writeWhole(file: string, content: string | Buffer): void {
  const draft = `${file}.${process.pid}.tmp`;
  writeFileSync(draft, content, { mode: 0o600 });
  renameSync(draft, file);
}

function readState<T>(file: string): T | undefined {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    // Begun without it, the first change would overwrite what is only out of reach.
    throw error;
  }
  try {
    return JSON.parse(text) as T;
  } catch {
    const kept = `${file}.unreadable`;
    renameSync(file, kept);
    console.warn(`${file} is not valid JSON. Starting without it; it is kept as ${kept}.`);
    return undefined;
  }
}
