import { router } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import { selectCurrentPathname } from '@/analytics/slice';
import { Button, Sheet, type SheetHandle, Text, View } from '@/components';
import { catchUpOnSignIn } from '@/core/catch-up';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { EXCLUDED_PATHNAMES } from '@/core/maintenance/constants';
import { removeFalsyObjectValues } from '@/core/maintenance/event-values';
import { type MaintenanceError, selectMaintenance, setMaintenanceMode } from '@/core/maintenance/slice';
import { tellOfFailure } from '@/core/toast';
import { t } from '@/core/translations';
import { normalizedSizes } from '@/design-system/tokens';
import { MaintenanceIcon } from './maintenance-icon';
import { onTopSince } from './page-on-top';

/** Lies over whatever screen is open while the server is unavailable. */
export function MaintenanceSheet() {
  const { isInMaintenance } = useAppSelector(selectMaintenance);
  const pathname = useAppSelector(selectCurrentPathname);
  return isInMaintenance && !EXCLUDED_PATHNAMES.has(pathname ?? '') ? <Presented /> : null;
}

function Presented() {
  const dispatch = useAppDispatch();
  const { error, keepsPage, calledAt = Date.now() } = useAppSelector(selectMaintenance);
  const sheet = useRef<SheetHandle>(null);

  // Without the server a screen that was loading has nothing to show. Whoever has gone on has another one open.
  const leavePage = useEffectEvent(() => {
    if (!keepsPage && onTopSince() <= calledAt && router.canDismiss()) router.dismiss();
  });
  useEffect(() => {
    sheet.current?.show();
    leavePage();
    return tellOfFailure();
  }, []);

  // Maintenance mode ends once the sheet has left, so that it can be seen leaving.
  const close = () => sheet.current?.hide();
  const confirm = () => {
    logEvent('btn_maintenance_got_it');
    close();
  };

  return (
    <Sheet
      ref={sheet}
      isModal
      // Another sheet may be open, with something typed into it.
      stackBehavior="push"
      showClose={false}
      showHandle={false}
      onChange={(index) => index === 0 && logSeen(error)}
      onDismiss={() => {
        dispatch(setMaintenanceMode({ isInMaintenance: false }));
        void catchUpOnSignIn();
      }}
    >
      <MaintenanceNotice onConfirm={confirm} onCancel={close} />
    </Sheet>
  );
}

export function MaintenanceNotice({ onConfirm, onCancel }: { onConfirm: () => void; onCancel: () => void }) {
  return (
    <View space={normalizedSizes.size6}>
      <View centerX space={normalizedSizes.size3}>
        <MaintenanceIcon />
        <Text variant="headline" weight="bold" center>
          {t('maintenance:title')}
        </Text>
        <Text variant="body" center>
          {t('maintenance:subtitle')}
        </Text>
      </View>
      <View space={normalizedSizes.size2}>
        <Button title={t('common:gotIt')} onPress={onConfirm} />
        <Button variant="secondaryButton" title={t('common:cancel')} onPress={onCancel} />
      </View>
    </View>
  );
}

function logSeen(error: MaintenanceError | null) {
  const params = removeFalsyObjectValues({
    network_type: error?.networkType,
    is_background: error?.isBackground,
    is_schema_error: error?.isSchemaError,
    current_pathname: error?.currentPathname,
    is_connection_expensive: error?.isConnectionExpensive,
    error_message: error?.errorMessage,
    status: error?.status,
    request_method: error?.requestMethod,
    endpoint: error?.endpoint,
    response_status: error?.responseStatus,
    rtk_endpoint: error?.rtkEndpoint,
    x_user_id: error?.xUserId,
  });
  logEvent('maintenance_seen', params, 'firebase');
}
