import { patiently } from '@/core/patiently';
import { settings } from '@/platform/settings';
import { W2aAnalyticsService } from './analytics';
import { ReferrerParamMapper, type W2aSource } from './sources';

/** AES works on blocks of as many bytes, and its vector is as long; the setting gives the first twelve. */
const BLOCK_SIZE = 16;

const toBytes = (ascii: string) => Uint8Array.from(ascii, (character) => character.charCodeAt(0));

let cipher: typeof import('./cipher') | undefined;

/** Only few starts meet a link of the web shop; those few fetch this first. */
export async function fetchCipher() {
  try {
    cipher ??= await patiently(() => import('./cipher'));
  } catch (error) {
    console.error('Error fetching the cipher of web links:', error);
  }
}

/** Gives nothing for whatever the web shop did not encipher, or did with another key. */
export function decryptText(text: string | null): string | null {
  if (!text || !cipher) return null;
  try {
    const vector = new Uint8Array(BLOCK_SIZE);
    vector.set(toBytes(settings.w2aCredentialIv));
    const bytes = cipher.cbc(toBytes(settings.w2aCredentialKey), vector).decrypt(cipher.hexToBytes(text));
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes) || null;
  } catch {
    return null;
  }
}

export const W2aDecryptionService = {
  decryptCredentials(encryptedEmail: string, encryptedPassword: string, source: W2aSource) {
    const email = decryptText(encryptedEmail);
    const password = decryptText(encryptedPassword);
    const referrer = ReferrerParamMapper[source];
    if (email && password) {
      W2aAnalyticsService.logW2aEvent({ name: `wt_${source}_dl_decrypt_ok`, payload: { email, referrer } });
      return { email, password };
    }
    W2aAnalyticsService.logW2aEvent({
      name: `wt_${source}_dl_decrypt_fail`,
      payload: { ...W2aAnalyticsService.getChunkedUrlForLogging(), referrer, email: String(email) },
    });
    return null;
  },
};
