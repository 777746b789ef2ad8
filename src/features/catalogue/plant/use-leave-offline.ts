import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '@/core/hooks';
import { useLeaveAfterWait } from '@/core/leave-page';
import { selectIdentificationSource } from '@/features/identification/slice';
import { isNetworkConnected } from '@/features/my-garden/is-network-connected';

/** Leaves a page whose plant can't come: the device is offline, and didn't identify the plant by itself. */
export function useLeaveOffline() {
  const isOnDevice = useAppSelector(selectIdentificationSource) === 'on_device';
  const leave = useEffectEvent(useLeaveAfterWait());
  useEffect(() => {
    if (isOnDevice) return;
    void isNetworkConnected().then((isConnected) => {
      if (!isConnected) leave();
    });
  }, [isOnDevice]);
}
