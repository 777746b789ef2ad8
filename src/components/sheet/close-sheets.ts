const closers = new Set<() => void>();

/** For a page that opens from outside the application: the open sheets would lie over it. */
export function closeSheets() {
  for (const close of closers) close();
}

export function onCloseSheets(close: () => void): () => void {
  closers.add(close);
  return () => void closers.delete(close);
}
