/*
 * Shows a heading beside a button that opens the sheet for a new group. The header owns the
 * sheet's ref and mounts the sheet itself, so whoever places it has nothing to connect.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { BadgeButton, type SheetHandle, Text, View } from '@/components';
import { t } from '@/core/translations';
import { CreateGroupModal } from './create-group-modal';
import { hasRoomForGroup } from './has-room-for-group';

/** The heading above groups, with a button that makes another one. */
export function AddGroupHeader() {
  const sheetRef = useRef<SheetHandle>(null);

  // The press is logged even when there is no room. In that case hasRoomForGroup has already shown
  // its message, and the sheet stays closed.
  const createGroup = () => {
    logEvent('btn_garden_create_group');
    if (hasRoomForGroup()) sheetRef.current?.show();
  };

  return (
    <View row centerX style={styles.row}>
      <Text role="heading" variant="body2" weight="semibold">
        {t('myGarden:groups.title')}
      </Text>
      <BadgeButton title={t('myGarden:groups.newGroup')} style={styles.button} onPress={createGroup} />
      <CreateGroupModal sheetRef={sheetRef} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'space-between' },
  button: { marginHorizontal: 0 },
});
