/** The file store goes on trying for ten minutes, and what is being written would wait with it. */
export const LONGEST_UPLOAD = 90_000;
