import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button } from '@/components/button/button';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { openLink } from '@/platform/links';
import { FullScreenNotice } from '../full-screen-notice';
import { CircularCycle } from './circular-cycle';

/** The installed version is no longer served: the store is the only way on. */
export function ForceUpdate() {
  const { bottom } = useSafeAreaInsets();
  const { playStoreAppUrl } = useAppSelector(selectRemoteConfig).values;
  useEffect(() => logEvent('lnd_force_update', undefined, 'all'), []);

  const openStore = () => openLink(playStoreAppUrl).catch(() => {});
  return (
    <FullScreenNotice
      illustration={<CircularCycle />}
      title={t('forceUpdate:title')}
      message={t('forceUpdate:message')}
      action={<Button title={t('forceUpdate:submit')} onPress={openStore} />}
      bottomInset={Math.max(bottom, normalizedSizes.size5)}
    />
  );
}
