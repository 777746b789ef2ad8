import { dispatch, getState } from '@/core/app-store';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import type { AttributionLink } from '@/platform/attribution';
import { describeIdentityError, identityErrorTexts } from '../session/identity-errors';
import { W2aAuthService } from './auth';
import { isSignedIn } from './auto-login-context';
import { W2aClipboardService } from './clipboard';
import { fetchCipher } from './decryption';
import { W2aRouterService } from './router';
import { emptyDeepLinkData, setUnifiedDeepLinkData } from './slice';
import { W2aUdlService } from './udl';

/** On once the first screen shows. Until then links only leave their credentials, for start-up to sign in with. */
let isLateAutoLoginAvailable = false;
/** A deep link led nowhere: the web shop may have left its link in the clipboard, too. */
let isUdlFlowFailed = false;

/** Signs users in who made their account on the web, by the link that brought them here. */
export const W2aManager = {
  async executeUdlFlow({ status, data }: AttributionLink): Promise<void> {
    if (W2aUdlService.handleW2aCampaignDetection(data)) return;
    if (data?.deep_link_value) await fetchCipher();
    const isReadable =
      W2aUdlService.handleDeeplinkStatus(status) && W2aUdlService.validateDeeplinkValue(data);
    const link = isReadable ? W2aUdlService.parseUdlData(data).result : null;
    if (!link) {
      isUdlFlowFailed = true;
      if (isLateAutoLoginAvailable) void W2aManager.executeClipboardFlow();
      return;
    }
    W2aUdlService.initializeAutoLoginContext(link);
    if (isLateAutoLoginAvailable) void executeLateAutoLogin();
  },

  /** Never fails: start-up waits for it. */
  async executeClipboardFlow(): Promise<void> {
    try {
      await readClipboard();
    } catch (error) {
      console.error('Error reading a link from the clipboard:', error);
    }
  },

  /** Told that a sign-in was attempted, start-up leaves the choice of the first screen to it. */
  async executeSplashAutoLogin(): Promise<{ didAttemptLogin: boolean }> {
    // A gardener is asked first, and sees home behind the question.
    if (getState().analytics.onboardingComplete) return { didAttemptLogin: false };
    const { handleSplashAutoLoginSuccess, handleSplashAutoLoginFailure } = W2aRouterService;
    return {
      didAttemptLogin: await attemptLogin(handleSplashAutoLoginSuccess, handleSplashAutoLoginFailure),
    };
  },

  clearAutoLoginContext: () => void dispatch(setUnifiedDeepLinkData(emptyDeepLinkData)),

  getIsUdlFlowFailed: () => isUdlFlowFailed,
  setIsUdlFlowFailed(isFailed: boolean) {
    isUdlFlowFailed = isFailed;
  },
  getIsLateAutoLoginAvailable: () => isLateAutoLoginAvailable,
  setIsLateAutoLoginAvailable(isAvailable: boolean) {
    isLateAutoLoginAvailable = isAvailable;
    // A link may have come while the first screen was on its way.
    if (isAvailable) void executeLateAutoLogin();
  },
};

async function readClipboard() {
  if (!(await W2aClipboardService.checkShouldAccessToClipboard())) return;
  const text = await W2aClipboardService.getClipboardContent();
  if (!W2aClipboardService.validateClipboardContent(text)) return;
  await fetchCipher();
  const { result: link } = W2aClipboardService.parseClipboardContent(text);
  if (!link) return;
  W2aClipboardService.initializeAutoLoginContext(link);
  if (isLateAutoLoginAvailable) await executeLateAutoLogin();
  await W2aClipboardService.clearClipboardContent();
}

async function executeLateAutoLogin() {
  if (getState().analytics.onboardingComplete) {
    if (await isLoginWanted()) await logInBehindHome();
    return;
  }
  await attemptLogin(
    W2aRouterService.handleLateAutoLoginSuccess,
    W2aRouterService.handleLateAutoLoginFailure,
  );
}

/** The server may take long to bring a garden along; whatever is opened meanwhile stays open. */
async function logInBehindHome() {
  if (!W2aAuthService.checkIfAutoLoginIsAvailable()) return;
  const link = getState().webToApp.unifiedDeepLinkData;
  W2aRouterService.showHomeTab();
  const { isSuccess, error } = await W2aAuthService.autoLogin();
  // Another link that came meanwhile has its own end.
  if (getState().webToApp.unifiedDeepLinkData !== link) return;
  W2aManager.clearAutoLoginContext();
  // Who got impatient may have logged in by hand.
  if (isSuccess || isSignedIn()) return;
  W2aRouterService.handleLateAutoLoginFailure();
  showToast({ message: describeIdentityError(error, identityErrorTexts.login), variant: 'error' });
}

/**
 * Anybody can make a link to an account of theirs, and whoever signs in to it takes their garden along. A new user has
 * nothing to lose yet, and has just come from the web shop.
 */
async function isLoginWanted(): Promise<boolean> {
  if (!W2aAuthService.checkIfAutoLoginIsAvailable()) return false;
  const asked = getState().webToApp.unifiedDeepLinkData;
  const isWanted = await new Promise<boolean>((resolve) =>
    showAlert(t('auth:logIn'), asked.email ?? '', [
      { text: t('common:cancel'), style: 'cancel', onPress: () => resolve(false) },
      { text: t('common:continue'), onPress: () => resolve(true) },
    ]),
  );
  // Another link that came meanwhile has a question of its own.
  if (getState().webToApp.unifiedDeepLinkData !== asked) return false;
  if (!isWanted) W2aManager.clearAutoLoginContext();
  return isWanted;
}

async function attemptLogin(onSuccess: () => unknown, onFailure: () => unknown): Promise<boolean> {
  if (!W2aAuthService.checkIfAutoLoginIsAvailable()) return false;
  const { isSuccess } = await W2aAuthService.autoLogin();
  // The password has had its use, whether it was the right one or not.
  W2aManager.clearAutoLoginContext();
  // The user may try the link again.
  if (!isSuccess) isLateAutoLoginAvailable = true;
  await (isSuccess ? onSuccess() : onFailure());
  return true;
}
