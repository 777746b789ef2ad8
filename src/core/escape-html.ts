const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** What people typed, to be read in a document just as they typed it. */
export const escapeHTML = (text: string) => text.replace(/[&<>"']/g, (character) => references[character]!);
