import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { useConnection } from '@/platform/connectivity';
import { VerdletSDKService } from '../on-device/verdlet-sdk-service';

/** Whether the classifier on the device has to do the server's work. It knows plants only. */
export function useOfflineMode() {
  const { isConnected } = useConnection();
  const { onDeviceModelEnabled } = useAppSelector(selectRemoteConfig).values;
  return isConnected === false && onDeviceModelEnabled && VerdletSDKService.isAvailable();
}

export const showOfflineToast = () => showToast({ message: t('identification:offlinePlantOnly') });
