import { useFocusEffect } from 'expo-router';
import { useEffect, useState } from 'react';
import { logEvent } from '@/analytics';
import { Button } from '@/components';
import { delay } from '@/core/delay';
import { useLeaveAfterWait } from '@/core/leave-page';
import { tellOfFailure } from '@/core/toast';
import { t } from '@/core/translations';
import { getConnection } from '@/platform/connectivity';
import { FullScreenNotice } from '../full-screen-notice';
import { NoWifiIcon } from './no-wifi-icon';

export function OfflineBlocker() {
  const [loading, setLoading] = useState(false);
  const leaveAfterWait = useLeaveAfterWait();
  useEffect(() => logEvent('no_connection_seen'), []);
  // Only while this page is in front: the camera may lie over it, and has failures of its own to tell of.
  useFocusEffect(tellOfFailure);

  const tryAgain = async () => {
    logEvent('btn_no_connection_try_again');
    setLoading(true);
    await delay(1000);
    const { isConnected } = await getConnection();
    setLoading(false);
    if (isConnected) leaveAfterWait();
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
