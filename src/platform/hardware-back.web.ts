let handlers: (() => boolean)[] = [];

function pressKey({ key, target }: KeyboardEvent) {
  // A system alert has a cancel button of its own for it.
  if (key !== 'Escape' || (target instanceof Element && target.closest('dialog'))) return;
  handlers.some((handler) => handler());
}

/** A browser's back button belongs to the router, but Escape closes what lies over a page, the latest first. */
export function onHardwareBack(handler: () => boolean): () => void {
  handlers = [handler, ...handlers];
  window.addEventListener('keydown', pressKey);
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}
