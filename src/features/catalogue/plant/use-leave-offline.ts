import { useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { leavePage } from '@/core/leave-page';
import { selectIdentificationSource } from '@/features/identification/slice';
import { isNetworkConnected } from '@/features/my-garden/is-network-connected';

/** Leaves a page whose plant can't come: the device is offline, and didn't identify the plant by itself. */
export function useLeaveOffline() {
  const isOnDevice = useAppSelector(selectIdentificationSource) === 'on_device';
  const navigation = useNavigation();
  useEffect(() => {
    if (isOnDevice) return;
    void isNetworkConnected().then((isConnected) => {
      // By now another screen may lie on top; going back would close that one.
      if (!isConnected && navigation.isFocused()) leavePage();
    });
  }, [isOnDevice, navigation]);
}
