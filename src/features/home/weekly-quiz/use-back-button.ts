import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardware-back';

/** Gives a phone's back button something else to do than to go back, while the page is in front. */
export function useBackButton(handler: () => void) {
  const isFocused = useIsFocused();
  const press = useEffectEvent(handler);
  useEffect(() => {
    if (!isFocused) return;
    return onHardwareBack(() => {
      press();
      return true;
    });
  }, [isFocused]);
}
