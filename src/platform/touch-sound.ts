import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SoundModule extends TurboModule {
  playTouchSound(): void;
}

/** The short click with which Android answers a touch, if the user lets it. */
export const playTouchSound = (): void =>
  TurboModuleRegistry.get<SoundModule>('SoundManager')?.playTouchSound();
