/** A phone has no keyboard focus to keep. */
export const useKeptFocus = (_isCovered: boolean) => {};
