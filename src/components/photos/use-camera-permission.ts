import { useAppDispatch } from '@/core/hooks';
import { promptSettingsAlert } from '@/core/prompt-settings-alert';
import { t } from '@/core/translations';
import { setCameraPermissionStatus } from '@/features/identification/slice';
import { requestCameraPermission, useCameraPermission as usePermission } from '@/platform/camera';
import type { Permission } from '@/platform/permission';

/** The camera permission, and a way to ask for it that leads to the settings once the system asks no more. */
export function useCameraPermission() {
  const status = usePermission();
  const dispatch = useAppDispatch();

  const askPermission = async (): Promise<Permission | undefined> => {
    if (status && !status.granted && !status.canAskAgain) {
      promptSettingsAlert(t('permissions:cameraPermissionDescription'));
      return undefined;
    }
    const answer = await requestCameraPermission();
    dispatch(setCameraPermissionStatus(answer.granted));
    return answer;
  };

  return { status, askPermission };
}
