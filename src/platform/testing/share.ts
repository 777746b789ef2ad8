import type { ShareOptions } from '../share';
import { phone } from './phone';

export type { ShareOptions };

export async function shareFile(address: string, _options: ShareOptions): Promise<void> {
  phone.shared.push(address);
}
