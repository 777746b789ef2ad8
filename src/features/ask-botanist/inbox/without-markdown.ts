/** What an answer says, for a line that has no room for headings and lists. */
export const withoutMarkdown = (text: string) =>
  text
    .replace(/!?\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/^\s*(#{1,6}|[-*+]|>)\s+/gm, '')
    .replace(/(\*{1,3}|__|`)(.+?)\1/g, '$2')
    .replace(/\s+/g, ' ')
    .trim();
