import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { Button } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { refreshRemoteConfig } from '@/core/remote-config/fetch';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { onAppStateChange } from '@/platform/app-state';
import { openLink } from '@/platform/links';
import { FullScreenNotice } from '../full-screen-notice';
import { navigateAfterSplash } from '../start-up/navigate-after-splash';
import { checkIfUpdateNeeded } from './check-if-update-needed';
import { CircularCycle } from './circular-cycle';

/** The installed version is no longer served: the store is the only way on. */
export function ForceUpdate() {
  const { playStoreAppUrl } = useAppSelector(selectRemoteConfig).values;
  const isOutdated = useAppSelector(checkIfUpdateNeeded);
  useEffect(() => logEvent('lnd_force_update', undefined, 'all'), []);
  useFreshMinimum();
  useEffect(() => {
    if (!isOutdated) void navigateAfterSplash();
  }, [isOutdated]);

  const openStore = () => openLink(playStoreAppUrl).catch(() => {});
  return (
    <FullScreenNotice
      illustration={<CircularCycle />}
      title={t('forceUpdate:title')}
      message={t('forceUpdate:message')}
      action={<Button title={t('forceUpdate:submit')} onPress={openStore} />}
    />
  );
}

/** The minimum may have been set by mistake and taken back, and start-up goes by one of up to half a day ago. */
function useFreshMinimum() {
  useEffect(() => {
    // Without a connection everything stays as it is.
    const ask = () => void refreshRemoteConfig().catch(() => {});
    ask();
    return onAppStateChange((state) => state === 'active' && ask());
  }, []);
}
