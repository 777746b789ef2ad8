import { router, usePathname } from 'expo-router';
import { type PropsWithChildren, useEffect } from 'react';
import { selectOnboardingComplete } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';
import { selectIdentificationSource } from '@/features/identification/slice';
import { getClassifier } from '@/platform/classifier';
import { useConnection } from '@/platform/connectivity';

/** Opens the offline screen when the connection is lost. That screen finds the way back by itself. */
export function NetworkProvider({ children }: PropsWithChildren) {
  const pathname = usePathname();
  const { isConnected } = useConnection();
  const isOnboardingComplete = useAppSelector(selectOnboardingComplete);
  const canIdentifyOffline = useCanIdentifyOffline(pathname);

  // While start-up is still choosing the first screen, it would put that one in place of the offline screen.
  const isStarting = pathname === '/';
  const isStranded = isConnected === false && isOnboardingComplete && !canIdentifyOffline && !isStarting;

  useEffect(() => {
    if (isStranded) router.navigate('/offline-blocker');
  }, [isStranded, pathname]);

  return children;
}

/** With the classifier on the device, identifying a plant works without a connection. */
function useCanIdentifyOffline(pathname: string) {
  const isModelEnabled = useAppSelector((state) => state.remoteConfig.values.onDeviceModelEnabled);
  const source = useAppSelector(selectIdentificationSource);
  const isIdentifying = pathname.includes('identification') || source === 'on_device';
  return isModelEnabled === true && isIdentifying && getClassifier() !== null;
}
