import { composeAsync, isAvailableAsync } from 'expo-mail-composer';

export interface Mail {
  recipients: string[];
  subject: string;
  body?: string;
}

export const isMailAvailable = (): Promise<boolean> => isAvailableAsync();

export async function composeMail(mail: Mail): Promise<void> {
  await composeAsync(mail);
}
