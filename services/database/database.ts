import type { Shelf, StateFolder } from '../state';
import { type Node, read, toPath, write } from './tree';

/** The realtime database: one tree, and those who want to hear of its changes. */
export class Database {
  private readonly shelf: Shelf<{ tree: Node }>;
  private readonly watchers = new Set<() => void>();

  constructor(state: StateFolder) {
    this.shelf = state.shelf('database', () => ({ tree: null }));
  }

  get tree(): Node {
    return this.shelf.value.tree;
  }

  read(path: string): Node {
    return read(this.tree, toPath(path));
  }

  /** Writes several places as one change. */
  write(changes: Record<string, Node>): void {
    for (const [path, value] of Object.entries(changes)) {
      this.shelf.value.tree = write(this.tree, toPath(path), value);
    }
    this.shelf.save();
    for (const tell of this.watchers) tell();
  }

  reset(): void {
    this.write({ '': null });
  }

  watch(onChange: () => void): () => void {
    this.watchers.add(onChange);
    return () => this.watchers.delete(onChange);
  }
}
