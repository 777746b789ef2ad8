import type { AttributionLink } from '@/platform/attribution';
import { W2aAnalyticsService } from './analytics';
import { initializeAutoLoginContext } from './auto-login-context';
import { W2aCampaignService } from './campaign';
import { W2aParseService, type WebLink } from './parse';
import { PRODUCT, ReferrerParamMapper } from './sources';

/** What is done, in this order, with a link that the attribution service delivers. */
export const W2aUdlService = {
  handleW2aCampaignDetection: W2aCampaignService.handleW2aCampaignDetection,

  handleDeeplinkStatus(status: AttributionLink['status']): boolean {
    const failure = status === 'NOT_FOUND' ? 'not_found' : status === 'ERROR' ? 'error' : null;
    W2aAnalyticsService.logW2aEvent({ name: `wt_udl_dl_${failure ?? 'found'}` });
    return !failure;
  },

  validateDeeplinkValue(data: AttributionLink['data']): boolean {
    const { setChunkedUrlForLogging, getChunkedUrlForLogging, logW2aEvent } = W2aAnalyticsService;
    const url = data?.deep_link_value;
    setChunkedUrlForLogging(url ?? null);
    const payload = { ...getChunkedUrlForLogging(), referrer: ReferrerParamMapper.udl };
    logW2aEvent({ name: url ? 'wt_udl_dl_val_found' : 'wt_udl_dl_val_not_found', payload });
    if (!url) return false;
    if (url.includes(PRODUCT)) return true;
    logW2aEvent({ name: 'wt_udl_dl_val_invalid', payload });
    return false;
  },

  parseUdlData: (data: AttributionLink['data']) =>
    W2aParseService.parseUrl(data?.deep_link_value ?? '', 'udl'),

  initializeAutoLoginContext: (link: WebLink) => initializeAutoLoginContext('udl', link),
};
