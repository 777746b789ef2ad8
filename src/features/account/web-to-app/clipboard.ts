import { router } from 'expo-router';
import { getState } from '@/core/app-store';
import { getClipboardText, hasClipboardUrl, setClipboardText } from '@/platform/clipboard';
import { isiOS } from '@/platform/os';
import { W2aAnalyticsService } from './analytics';
import { initializeAutoLoginContext, isSignedIn } from './auto-login-context';
import { W2aParseService, type WebLink } from './parse';
import { PlantModalEnum } from './plant-modal/constants';
import { type ClipboardReady, PubSubService } from './pub-sub';
import { PRODUCT, ReferrerParamMapper } from './sources';

const { logW2aEvent, getChunkedUrlForLogging, setChunkedUrlForLogging } = W2aAnalyticsService;

/** What is done, in this order, with the link that the web shop copied for its customer. */
export const W2aClipboardService = {
  async checkShouldAccessToClipboard(): Promise<boolean> {
    const { remoteConfig, webToApp } = getState();
    if (!isiOS || !remoteConfig.values.isClipboardUdlCheckActive || isSignedIn()) return false;
    if (Object.values(webToApp.unifiedDeepLinkData).some((value) => value !== null)) return false;
    logW2aEvent({ name: 'wt_clipboard_check' });
    const hasUrl = await hasClipboardUrl();
    logW2aEvent({ name: hasUrl ? 'wt_clipboard_url_ok' : 'wt_clipboard_url_invalid' });
    return hasUrl;
  },

  async getClipboardContent(): Promise<string | null> {
    logW2aEvent({ name: 'wt_clipboard_perm_asked' });
    router.navigate({
      pathname: '/plant-modal',
      params: { type: PlantModalEnum.W2W_CLIPBOARD_PERMISSION },
    });
    const { content, isPasteButtonAvailable } = await W2aClipboardService.waitForClipboardReady();
    const text = isPasteButtonAvailable ? content : await getClipboardText();
    closePopup();
    if (!text) {
      logW2aEvent({ name: 'wt_clipboard_perm_denied' });
      return null;
    }
    logW2aEvent({ name: 'wt_clipboard_perm_allowed' });
    logW2aEvent({ name: 'wt_clipboard_url_fetched' });
    // Whatever else somebody has copied is nobody's business.
    setChunkedUrlForLogging(text.includes(PRODUCT) ? text : null);
    return text;
  },

  waitForClipboardReady: () =>
    new Promise<ClipboardReady>((resolve) => {
      const stop = PubSubService.subscribe('w2a-clipboard-ready', (message) => {
        stop();
        resolve(message);
      });
    }),

  validateClipboardContent(text: string | null): text is string {
    if (text?.includes(PRODUCT)) return true;
    logW2aEvent({
      name: text ? 'wt_clipboard_dl_val_invalid' : 'wt_clipboard_dl_val_not_found',
      payload: { ...getChunkedUrlForLogging(), referrer: ReferrerParamMapper.clipboard },
    });
    return false;
  },

  parseClipboardContent: (text: string) => W2aParseService.parseUrl(text, 'clipboard'),

  initializeAutoLoginContext: (link: WebLink) => initializeAutoLoginContext('clipboard', link),

  /** The link holds a password. */
  clearClipboardContent: () => setClipboardText(''),
};

/** Goes back only from the popup itself: once it has been left, another page is on top. */
function closePopup() {
  if (getState().analytics.currentPathname === '/plant-modal' && router.canGoBack()) router.back();
}
