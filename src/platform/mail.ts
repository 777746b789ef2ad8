import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { isiOS } from './os';

export interface Mail {
  recipients: string[];
  subject: string;
  body?: string;
}

/** Since version 13 Android opens no mail program the composer's way (expo#19502): callers open a "mailto:" address. */
export const isMailAvailable = async (): Promise<boolean> => isiOS && isAvailableAsync();

export async function composeMail(mail: Mail): Promise<void> {
  await composeAsync(mail);
}
