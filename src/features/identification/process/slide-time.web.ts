/** In a browser nothing slides, and a screen that was taken out later would get in the way of "Back". */
export const SLIDE_TIME = 0;
