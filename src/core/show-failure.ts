import { showToast } from './toast';
import { t } from './translations';

/** For what went wrong without a reason that would help the user. */
export const showFailure = () =>
  showToast({ message: t('common:errors.somethingWentWrong'), variant: 'error' });
