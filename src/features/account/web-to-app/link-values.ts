/** What follows a value's name. Where the next name stands instead, the value is missing. */
export const VALUE = '(?!(?:uid|hm|hp|src)(?:/|$))([^/]+)';

/** The text after the first `/name/` that has one, up to the next slash. */
const findValue = (url: string, name: string) => url.match(new RegExp(`/${name}/${VALUE}`))?.[1];

/** The four values of a link of the web shop, or nothing when one is missing. */
export function splitLink(url: string) {
  const authId = findValue(url, 'uid');
  const encryptedEmail = findValue(url, 'hm');
  const encryptedPassword = findValue(url, 'hp');
  const linkSource = findValue(url, 'src');
  if (!authId || !encryptedEmail || !encryptedPassword || !linkSource) return null;
  return { authId, encryptedEmail, encryptedPassword, linkSource };
}
