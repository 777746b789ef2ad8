let handlers: (() => boolean)[] = [];

function pressKey({ key, target, isComposing }: KeyboardEvent) {
  // Escape also gives up half-written Japanese, and in a system alert it presses the cancel button.
  if (key !== 'Escape' || isComposing || (target instanceof Element && target.closest('dialog'))) return;
  handlers.some((handler) => handler());
}

/** A browser's back button belongs to the router, but Escape closes what lies over a page, the latest first. */
export function onHardwareBack(handler: () => boolean): () => void {
  handlers = [handler, ...handlers];
  // On its way down: text fields let no key bubble up.
  window.addEventListener('keydown', pressKey, true);
  return () => {
    handlers = handlers.filter((other) => other !== handler);
  };
}
