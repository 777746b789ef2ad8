/** Lets a button act as soon as it is touched. */
export const onTouch = (act: () => void) => ({ delayPressIn: 0, onPressIn: act });
