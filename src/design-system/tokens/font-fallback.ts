/** What is written after the name of a face: a phone finds missing letters by itself. */
export const fontFallback = '';
