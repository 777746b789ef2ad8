import { Linking } from 'react-native';

export const canOpenLink = (address: string): Promise<boolean> => Linking.canOpenURL(address);

/** Opens an address with the application that the system chooses for it. */
export async function openLink(address: string): Promise<void> {
  await Linking.openURL(address);
}
