import { t } from '@/core/translations';
import { showAlert } from '@/platform/alert';
import { openSettings } from '@/platform/settings-page';

/** After a permission was refused for good, only the system's settings can give it. */
export const promptSettingsAlert = (message: string) =>
  showAlert(t('common:appName'), message, [
    { text: t('permissions:openSettings'), onPress: openSettings },
    { text: t('common:cancel'), style: 'destructive' },
  ]);
