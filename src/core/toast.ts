export type ToastOptions = {
  message: string;
  submitText?: string;
  onSubmit?: () => void;
  /** Called once the card has left, unless its action button closed it. */
  onHide?: () => void;
  /** The gap to the screen's edge, in pixels of this screen. */
  padding?: number;
  position?: 'bottom' | 'top';
  /** An error shows at the top and has no action. */
  variant?: 'info' | 'error';
  /** In milliseconds; 0 keeps the card until it is hidden. */
  timeout?: number;
  showCheckIcon?: boolean;
};

type ToastHandler = { show: (options: ToastOptions) => void; hide: () => void };

let handler: ToastHandler | null = null;

/** The one card on screen takes the calls while it is mounted. */
export function registerToast(newHandler: ToastHandler | null) {
  handler = newHandler;
}

/** For a card above the application's own: takes the calls until the returned function hands them back. */
export function takeOverToast(newHandler: ToastHandler) {
  const below = handler;
  handler = newHandler;
  return () => {
    handler = below;
  };
}

let latest: ToastOptions | null = null;
let isFailureTold = false;

/** Works from any code. Before the card is there nothing is shown, not later either. */
export function showToast(options: ToastOptions) {
  if (isFailureTold && options.variant === 'error') return;
  latest = options;
  handler?.show(options);
}

export const hideToast = () => handler?.hide();

/** Hides a toast that only tells something. One that still offers "Undo" stays. */
export function hideMessage() {
  if (latest && !latest.onSubmit && !latest.onHide) hideToast();
}

/** For a sheet that opens: a toast would lie over its buttons. */
export function makeWayForSheet() {
  if (latest?.variant !== 'error') hideMessage();
}

/** For a notice that tells of a failed call by itself: until the returned function is called, no toast does. */
export function tellOfFailure() {
  isFailureTold = true;
  if (latest?.variant === 'error') hideToast();
  return () => {
    isFailureTold = false;
  };
}
