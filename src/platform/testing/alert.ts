import type { AlertButton } from '../alert';
import { phone } from './phone';

export type { AlertButton };

export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]): void {
  phone.alerts.push({ title, message, buttons });
}
