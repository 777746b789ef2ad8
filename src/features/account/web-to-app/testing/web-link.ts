import { createCipheriv } from 'node:crypto';

/** As the web shop does with the application's local settings. */
export function encipher(text: string | Buffer) {
  const cipher = createCipheriv('aes-192-cbc', '0123456789abcdefghijklmn', 'abcdefghijkl\0\0\0\0');
  return Buffer.concat([cipher.update(text), cipher.final()]).toString('hex');
}

export const makeWebLink = (email: string, password: string) =>
  `https://verdlet.app/open/uid/web-7/hm/${encipher(email)}/hp/${encipher(password)}/src/spring`;
