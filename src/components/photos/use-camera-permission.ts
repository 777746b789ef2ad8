import { useAppDispatch } from '@/core/hooks';
import { promptSettingsAlert } from '@/core/prompt-settings-alert';
import { requestPermission } from '@/core/request-permission';
import { t } from '@/core/translations';
import { setCameraPermissionStatus } from '@/features/identification/slice';
import { requestCameraPermission, useCameraPermission as usePermission } from '@/platform/camera';
import type { Permission } from '@/platform/permission';

/** The camera permission, and a way to ask for it that leads to the settings once the system asks no more. */
export function useCameraPermission() {
  const status = usePermission();
  const dispatch = useAppDispatch();

  const askPermission = async (): Promise<Permission | undefined> => {
    const answer = await requestPermission(status, requestCameraPermission);
    if (answer) dispatch(setCameraPermissionStatus(answer.granted));
    else promptSettingsAlert(t('permissions:cameraPermissionDescription'));
    return answer;
  };

  return { status, askPermission };
}
