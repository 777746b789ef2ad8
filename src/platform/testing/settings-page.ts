import { phone } from './phone';

export async function openSettings(): Promise<void> {
  phone.openedSettings += 1;
}
