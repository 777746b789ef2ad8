/** One or two letters match half the catalogue. */
export const isSearchable = (text: string) => text.length > 2;
