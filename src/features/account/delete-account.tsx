/*
 * Lets a user give reasons and delete the account after a second question. Ticked reasons enable
 * the button, the button logs them and opens the alert, and only the alert's destructive choice
 * starts `deleteAccount`. Its outcome decides between leaving for the profile, a detour to the
 * login page and a general warning.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics/log-event';
import { Button, CheckboxTitle, Header, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { showAlert } from '@/platform/alert';
import { identityErrorCode } from './session/identity-errors';
import { leaveAccountPages } from './session/leave-account-pages';
import { useAuth } from './session/use-auth';

/**
 * These number the translated options from 1, whereas the ids kept and logged are positions from
 * 0, so option 7 is logged as "6".
 */
const reasons = ['1', '2', '3', '4', '5', '6', '7'] as const;

export function DeleteAccount() {
  const { deleteAccount, pendingStatus } = useAuth();
  // Any pending work of `useAuth` counts, so both buttons stay blocked until it is idle again.
  const isDeleting = pendingStatus !== 'IDLE';
  const { bottom } = useSafeAreaInsets();
  const [selectedIds, setSelectedIds] = useState<string[]>([]);

  // Works from the latest list rather than the rendered one, so quick ticks don't overwrite one
  // another; ids stay in the order of ticking.
  const select = (id: string) => (isSelected: boolean) =>
    setSelectedIds((ids) => (isSelected ? [...ids, id] : ids.filter((other) => other !== id)));

  const deleteForGood = async () => {
    try {
      // A falsy result leaves the page as it is, without a message; failures arrive as errors
      // instead.
      if (await deleteAccount()) leaveAccountPages(() => router.dismissTo('/(tabs)/profile'));
    } catch (error) {
      // Trying again would not help here, so the user is led to log in first; other errors keep
      // them on the page with the reasons still ticked.
      if (identityErrorCode(error) === 'auth/requires-recent-login') {
        showAlert(t('common:warning'), t('auth:deleteAccount:logInAgain'));
        leaveAccountPages(() => router.push('/login'));
      } else {
        showAlert(t('common:warning'), t('common:errors.somethingWentWrong'));
      }
    }
  };
  const confirm = () => {
    // Logged before the question is answered, so the event also counts those who then cancel.
    logEvent('btn_delete_account', { ids: JSON.stringify(selectedIds) });
    showAlert(t('auth:deleteAccount:reason:alert:title'), t('auth:deleteAccount:reason:alert:message'), [
      { text: t('common:cancel'), style: 'cancel' },
      { text: t('common:delete'), style: 'destructive', onPress: deleteForGood },
    ]);
  };

  return (
    <View flex={1} color={colorTokens.surface.backgroundPrimary}>
      <Header backVisible />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + normalizedSizes.size5 }]}>
        <View space={normalizedSizes.size2} px={normalizedSizesWidth.size5}>
          <Text variant="headline2" weight="bold">
            {t('auth:deleteAccount:title')}
          </Text>
          <Text variant="footnote" color={colorTokens.foreground.mediumEmphasis}>
            {t('auth:deleteAccount:description')}
          </Text>
        </View>
        <View height={1} color={colorTokens.borders.default} style={styles.divider} />
        {reasons.map((reason, index) => (
          <CheckboxTitle
            key={reason}
            label={t(`auth:deleteAccount:reason:options:${reason}`)}
            textProps={{ variant: 'callout', weight: 'regular' }}
            onChange={select(String(index))}
          />
        ))}
        <View space={normalizedSizes.size2} px={normalizedSizesWidth.size5} style={styles.buttons}>
          <Button
            variant="destructiveButton"
            title={t('auth:deleteAccount:title')}
            disabled={selectedIds.length === 0}
            loading={isDeleting}
            onPress={confirm}
          />
          <Button
            variant="secondaryButton"
            title={t('common:notNow')}
            disabled={isDeleting}
            onPress={() => router.back()}
          />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Both `flexGrow` are needed to push the buttons to the bottom of a tall screen; on a short one
 * the content simply scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: normalizedSizes.size5 },
  divider: { marginTop: normalizedSizes.size5 },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: normalizedSizes.size6 },
});
