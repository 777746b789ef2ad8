import type { AttributionLink } from '@/platform/attribution';

/**
 * Signs users in who made their account on the web. No link is read yet: every answer is that of a
 * phone on which none arrived.
 */
export const W2aManager = {
  executeUdlFlow(_link: AttributionLink): void {},
  async executeClipboardFlow(): Promise<void> {},
  async executeSplashAutoLogin(): Promise<{ didAttemptLogin: boolean }> {
    return { didAttemptLogin: false };
  },
  getIsUdlFlowFailed: (): boolean => false,
  setIsLateAutoLoginAvailable(_isAvailable: boolean): void {},
};
