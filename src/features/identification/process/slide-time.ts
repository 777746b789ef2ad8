/** After so many milliseconds a new screen has slid over the old one. */
export const SLIDE_TIME = 500;
