/** Pages stay silent. */
export const playTouchSound = (): void => {};
