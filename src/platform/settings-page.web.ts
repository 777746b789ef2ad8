import { showAlert } from './alert';

/** A page can't open its browser's settings, but can say where they are. */
export async function openSettings(): Promise<void> {
  showAlert('Permissions', "To change them, press the symbol to the left of this page's address.");
}
