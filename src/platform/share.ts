import { shareAsync } from 'expo-sharing';

export interface ShareOptions {
  mimeType: string;
  /** What iOS calls this type of file. */
  UTI?: string;
  dialogTitle?: string;
}

/** Hands a file to the system's share sheet and waits until it closes. */
export function shareFile(address: string, options: ShareOptions): Promise<void> {
  return shareAsync(address, options);
}
