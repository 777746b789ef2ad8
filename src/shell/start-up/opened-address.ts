/** A phone's links go through the redirect of incoming links; none names a screen. */
export const rememberOpenedAddress = () => {};
export const takeOpenedAddress = (): string | null => null;
export const isGalleryOpened = () => false;
