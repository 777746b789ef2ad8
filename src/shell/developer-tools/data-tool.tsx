import { StyleSheet } from 'react-native';
import { Button, Text, View } from '@/components';
import { deletePersistedUserId } from '@/core/identity/user-id';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';
import { auth, signOut } from '@/platform/identity';
import { isiOS } from '@/platform/os';
import { persistor } from '@/store';
import { clearAllKeyValueStorage } from '@/store/storage';

/** Wipes what the application keeps on this device, as if it had never been started. */
export function DataTool() {
  const confirm = () =>
    showAlert(t('bugBubble:dataTool.alert.title'), t('bugBubble:dataTool.alert.message'), [
      { text: t('common:cancel'), style: 'cancel' },
      { text: t('bugBubble:dataTool.alert.deleteButton'), style: 'destructive', onPress: resetUserData },
    ]);

  return (
    <View
      color={colorTokens.base.white}
      space={normalizedSizes.size4}
      p={normalizedSizes.size4}
      radius={normalizedSizes.size4}
    >
      <View pb={normalizedSizes.size3} style={styles.title}>
        <Text variant="body3" weight="semibold">
          {t('bugBubble:dataTool.title')}
        </Text>
      </View>
      <View pb={normalizedSizes.size3}>
        <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
          {t(isiOS ? 'bugBubble:dataTool.descriptionIOS' : 'bugBubble:dataTool.descriptionAndroid')}
        </Text>
      </View>
      <Button variant="destructiveButton" title={t('bugBubble:dataTool.title')} onPress={confirm} />
    </View>
  );
}

async function resetUserData() {
  try {
    // First of all: a change of the state would write everything back.
    persistor.pause();
    await persistor.purge();
    await signOut(auth);
    await deletePersistedUserId();
    clearAllKeyValueStorage();
    showAlert(t('common:success'), t('bugBubble:dataTool.success'));
  } catch (error) {
    console.error('Error resetting user data:', error);
    showAlert(t('common:error'), t('bugBubble:dataTool.error'));
  }
}

const styles = StyleSheet.create({
  title: { borderBottomWidth: normalizedSizes.size0_5, borderColor: colorTokens.borders.borderDisabled },
});
