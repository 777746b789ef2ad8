let openedAddress: string | null = null;

const GALLERY = '/gallery';
/** Start-up leads home by itself, and finds out anew whether the others still have to stand in the way. */
const LEFT_TO_START_UP = /^\/(home$|force-update$|offline-blocker$|onboarding-)/;

/**
 * A browser may open any page. Start-up has to run first, so the router begins at "/" and the page that was
 * asked for opens once start-up is through. Called before the router reads the address.
 */
export function rememberOpenedAddress() {
  const { pathname, search } = window.location;
  if (pathname === '/' || isGalleryOpened()) return;
  if (!LEFT_TO_START_UP.test(pathname)) openedAddress = pathname + search;
  window.history.replaceState(null, '', '/');
}

export function takeOpenedAddress(): string | null {
  const address = openedAddress;
  openedAddress = null;
  return address;
}

/** The gallery needs no start-up: nothing in it belongs to a user. */
export const isGalleryOpened = () => window.location.pathname === GALLERY;
