import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { logEvent } from '@/analytics';
import { Button } from '@/components/button/button';
import { delay } from '@/core/delay';
import { tellOfFailure } from '@/core/toast';
import { t } from '@/core/translations';
import { getConnection } from '@/platform/connectivity';
import { FullScreenNotice } from '../full-screen-notice';
import { NoWifiIcon } from './no-wifi-icon';

export function OfflineBlocker() {
  const [loading, setLoading] = useState(false);
  useEffect(() => {
    logEvent('no_connection_seen');
    return tellOfFailure();
  }, []);

  const tryAgain = async () => {
    logEvent('btn_no_connection_try_again');
    setLoading(true);
    await delay(1000);
    const { isConnected } = await getConnection();
    if (isConnected && router.canGoBack()) {
      router.back();
      return;
    }
    if (isConnected) router.navigate('/home');
    setLoading(false);
  };

  return (
    <FullScreenNotice
      illustration={<NoWifiIcon />}
      title={t('offlineBlocker:title')}
      message={t('offlineBlocker:description')}
      action={<Button title={t('common:tryAgain')} loading={loading} onPress={tryAgain} />}
    />
  );
}
