export type Haptic = 'light' | 'medium' | 'heavy' | 'success' | 'warning' | 'error' | 'selection';

/** Browsers can only buzz, which is no feedback for a press. */
export async function playHaptic(_kind: Haptic): Promise<void> {}
