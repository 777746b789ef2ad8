/** Analytics services refuse or silently drop texts that are too long. */
export const checkStringLengthLimit = (text: string, limit: number) => text.slice(0, limit);
