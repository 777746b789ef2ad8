import { Linking } from 'react-native';

/** Opens the application's page in the system settings, where permissions can be changed. */
export async function openSettings(): Promise<void> {
  await Linking.openSettings().catch((error) => console.warn('The settings did not open:', error));
}
