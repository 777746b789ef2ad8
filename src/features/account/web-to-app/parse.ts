import { W2aAnalyticsService } from './analytics';
import { W2aDecryptionService } from './decryption';
import { splitLink } from './link-values';
import { ReferrerParamMapper, type W2aSource } from './sources';

export type WebLink = { authId: string; email: string; password: string; linkSource: string };
export type ParsedLink = { success: true; result: WebLink } | { success: false; result: null };

const failure: ParsedLink = { success: false, result: null };

export const W2aParseService = {
  /** Takes a link of the web shop apart: whose account it names, and what to sign in with. */
  parseUrl(url: string, source: W2aSource): ParsedLink {
    const { logW2aEvent, getChunkedUrlForLogging } = W2aAnalyticsService;
    const referrer = ReferrerParamMapper[source];
    const chunks = getChunkedUrlForLogging();

    const values = splitLink(url);
    if (!values) {
      logW2aEvent({ name: `wt_${source}_dl_val_params_missing`, payload: { ...chunks, referrer } });
      return failure;
    }
    logW2aEvent({ name: `wt_${source}_dl_val_params_ok`, payload: { ...chunks, referrer } });

    const { authId, encryptedEmail, encryptedPassword, linkSource } = values;
    const credentials = W2aDecryptionService.decryptCredentials(encryptedEmail, encryptedPassword, source);
    if (!credentials) {
      logW2aEvent({ name: `wt_${source}_dl_val_parse_fail`, payload: chunks });
      return failure;
    }
    logW2aEvent({
      name: `wt_${source}_dl_val_parse_ok`,
      payload: { auth_id: authId, email: credentials.email, link_source: linkSource, referrer },
    });
    return { success: true, result: { ...credentials, authId, linkSource } };
  },
};
