/** A browser's back button belongs to the router. */
export function onHardwareBack(_handler: () => boolean): () => void {
  return () => {};
}
