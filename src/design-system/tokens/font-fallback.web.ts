/** A browser would draw letters that the face lacks, and all of them until it has loaded, with serifs. */
export const fontFallback = ', system-ui, sans-serif';
