import { useEffect } from 'react';
import { logEvent } from '@/analytics';
import { Button } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { openLink } from '@/platform/links';
import { FullScreenNotice } from '../full-screen-notice';
import { CircularCycle } from './circular-cycle';

/** The installed version is no longer served: the store is the only way on. */
export function ForceUpdate() {
  const { playStoreAppUrl } = useAppSelector(selectRemoteConfig).values;
  useEffect(() => logEvent('lnd_force_update', undefined, 'all'), []);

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
