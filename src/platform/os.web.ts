// The browser build counts as Android everywhere, so that what is tested there is what ships.
export const isAndroid: boolean = true;
export const isiOS: boolean = false;
