let openedAddress: string | null = null;

const GALLERY = '/gallery';
/** Start-up finds out anew whether these still have to stand in the way. */
const BARRIERS = ['/force-update', '/offline-blocker'];

/**
 * A browser may open any page. Start-up has to run first, so the router begins at "/" and the page that was
 * asked for opens once start-up is through. Called before the router reads the address.
 */
export function rememberOpenedAddress() {
  const { pathname, search } = window.location;
  if (pathname === '/' || isGalleryOpened()) return;
  if (!BARRIERS.includes(pathname)) openedAddress = pathname + search;
  window.history.replaceState(null, '', '/');
}

export function takeOpenedAddress(): string | null {
  const address = openedAddress;
  openedAddress = null;
  return address;
}

/** The gallery needs no start-up: nothing in it belongs to a user. */
export const isGalleryOpened = () => window.location.pathname === GALLERY;
