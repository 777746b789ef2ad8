/** The tests stay silent. */
export const playTouchSound = (): void => {};
