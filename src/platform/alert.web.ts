import { openDialog } from './browser/dialog';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

/** React Native's alert does nothing in a browser, so this is a dialog of our own. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void {
  openDialog(title, message, buttons);
}
