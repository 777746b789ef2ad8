import { router, useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { leavePage } from '@/components';
import { useAppSelector } from '@/core/hooks';
import { selectIdentificationSource } from '@/features/identification/slice';
import { isNetworkConnected } from '@/features/my-garden/is-network-connected';

/** Leaves a page that can never show its plant: opened for none, or offline. */
export function useLeaveWithoutContent(id?: string) {
  const isOnDevice = useAppSelector(selectIdentificationSource) === 'on_device';
  const navigation = useNavigation();

  useEffect(() => {
    if (!id) router.replace('/(tabs)/home');
  }, [id]);

  useEffect(() => {
    if (isOnDevice) return;
    void isNetworkConnected().then((isConnected) => {
      // By now another screen may lie on top; going back would close that one.
      if (!isConnected && navigation.isFocused()) leavePage();
    });
  }, [isOnDevice, navigation]);
}
