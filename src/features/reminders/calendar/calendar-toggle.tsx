import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/analytics/log-event';
import { Switch, Text, View } from '@/components';
import { promptSettingsAlert } from '@/core/prompt-settings-alert';
import { requestPermission } from '@/core/request-permission';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { onAppStateChange } from '@/platform/app-state';
import { getCalendarPermission, requestCalendarPermission } from '@/platform/calendar';

type CalendarToggleProps = {
  isEnabled: boolean;
  disabled: boolean;
  onToggleOn: () => Promise<void>;
  onToggleOff: () => Promise<void>;
  onPermissionRevoked?: () => void;
  /** The row shows, or the application is back, and the mirror is on as the device permits. */
  onActiveWithPermission?: () => void;
};

/** A switch that asks for the device calendar before it turns on, and notices when that is withdrawn. */
export function CalendarToggle({
  isEnabled,
  disabled,
  onToggleOn,
  onToggleOff,
  onPermissionRevoked,
  onActiveWithPermission,
}: CalendarToggleProps) {
  const checkPermission = useEffectEvent(async () => {
    if (!isEnabled) return;
    const { granted } = await getCalendarPermission();
    if (granted) onActiveWithPermission?.();
    else onPermissionRevoked?.();
  });
  useEffect(() => {
    void checkPermission();
    return onAppStateChange((state) => {
      if (state === 'active') void checkPermission();
    });
  }, [isEnabled]);

  const press = async () => {
    logEvent('calendar_sync_clicked', {}, 'all');
    if (isEnabled) return onToggleOff();
    const answer = await requestPermission(await getCalendarPermission(), requestCalendarPermission);
    logEvent(answer?.granted ? 'calendar_access_allowed' : 'calendar_access_not_allowed', {}, 'all');
    if (answer?.granted) await onToggleOn();
    else if (!answer) promptSettingsAlert(t('permissions:calendarPermission'));
  };

  return (
    <View row centerX space={normalizedSizes.size4}>
      <View flex={1}>
        <Text weight="bold">{t('calendarSync:syncToCalendar')}</Text>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {t('calendarSync:syncToCalendarDescription')}
        </Text>
      </View>
      <Switch
        aria-label={t('calendarSync:syncToCalendar')}
        isToggled={isEnabled}
        disabled={disabled}
        toggleSize={normalizedSizes.size6}
        onChange={() => void press()}
      />
    </View>
  );
}
