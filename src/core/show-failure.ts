import { showToast } from './toast';
import { t } from './translations';

/** Shorter than a toast stays, in milliseconds: who tries again while it leaves wants to hear of that, too. */
const SPEAKS_FOR = 3000;

let lostConnectionToldAt = 0;

// Somebody may also set the clock back.
const isReasonTold = () => Math.abs(Date.now() - lostConnectionToldAt) < SPEAKS_FOR;

/** For what went wrong without a reason that would help the user. */
export function showFailure() {
  if (!isReasonTold()) showToast({ message: t('common:errors.somethingWentWrong'), variant: 'error' });
}

/** Speaks for all that fails at the same time: a page may ask for many things. */
export function showLostConnection() {
  if (isReasonTold()) return;
  lostConnectionToldAt = Date.now();
  showToast({ message: t('offlineBlocker:description'), variant: 'error' });
}
