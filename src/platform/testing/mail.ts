import type { Mail } from '../mail';
import { phone } from './phone';

export type { Mail };

export const isMailAvailable = async (): Promise<boolean> => phone.mailComposer;

export async function composeMail(mail: Mail): Promise<void> {
  phone.mails.push(mail);
}
