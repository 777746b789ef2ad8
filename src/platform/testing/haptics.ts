import type { Haptic } from '../haptics';

export type { Haptic };

export async function playHaptic(_kind: Haptic): Promise<void> {}
