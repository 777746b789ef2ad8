import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { isiOS } from './os';

export interface Mail {
  recipients: string[];
  subject: string;
  body?: string;
}

/** Android 13 lets no mail program be opened the way the composer does it: callers open a "mailto:" address instead. */
export const isMailAvailable = async (): Promise<boolean> => isiOS && isAvailableAsync();

export async function composeMail(mail: Mail): Promise<void> {
  await composeAsync(mail);
}
