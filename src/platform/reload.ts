import { reloadAppAsync } from 'expo';

/** Starts the application again from the beginning. */
export const reloadApp = (): Promise<void> => reloadAppAsync();
