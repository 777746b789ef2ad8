/*
 * Draws the settings page as a scrolling list of `SettingItem` rows whose handlers navigate, open
 * the system settings or mail, ask for a review, or copy the user id. The store supplies the user
 * and the remote configuration, and `useAuth` supplies logging out. The anonymous flag decides
 * between the sign-up card at the top and the logout and delete rows near the end. A long press on
 * the version fetches the configuration again.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Header, Text, View } from '@/components';
import { openMailAppForFeedback } from '@/core/feedback-mail';
import { useAppSelector } from '@/core/hooks';
import { selectIsUserAnonymous } from '@/core/identity/user-slice';
import { refreshRemoteConfig } from '@/core/remote-config/fetch';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { showToast } from '@/core/toast';
import { t } from '@/core/translations';
import { getUserIdForProviders } from '@/core/user-id-for-providers';
import { AlertRingIcon } from '@/design-system/icons/alert-ring-icon';
import { AskBotanistIcon } from '@/design-system/icons/ask-botanist-icon';
import { StarIcon } from '@/design-system/icons/star-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { PlantIcon } from '@/features/tools/plant-finder/icons';
import { application } from '@/platform/application';
import { setClipboardText } from '@/platform/clipboard';
import { playHaptic } from '@/platform/haptics';
import { openSettings } from '@/platform/settings-page';
import { requestReview, requestWriteReview } from '../review/store-review';
import { useAuth } from '../session/use-auth';
import { DocumentIcon, LocationIcon, QuestionBubbleIcon, UserIcon } from './icons';
import { SettingItem } from './setting-item';
import { SignUpCard } from './sign-up-card';

/** The profile tab. */
export function Settings() {
  // Any status but 'IDLE' puts the logout row into loading, which also disables it, so that a
  // second logout can't be started from there.
  const { logout, pendingStatus } = useAuth();
  // Shows either the card or the two account rows, never both.
  const isAnonymous = useAppSelector(selectIsUserAnonymous);
  const { values } = useAppSelector(selectRemoteConfig);
  // Through the store, whose changes tell of a change of user.
  const userId = useAppSelector(() => getUserIdForProviders()) ?? '';

  // The event is logged before the page changes, so it counts presses rather than arrivals.
  const openStatistics = () => {
    logEvent('plant_statistics_clicked', {}, 'all');
    router.navigate('/plant-statistics');
  };
  // Called while rendering, it returns the handler for a later press: `openPage(values.termsUrl)`
  // navigates nowhere yet, but keeps that address for '/webview'. A new configuration renders the
  // page again and so makes handlers with the new addresses.
  const openPage = (uri: string) => () => router.navigate({ pathname: '/webview', params: { uri } });
  // The store's page is the second choice: it is asked for only when `requestReview` resolves to
  // something falsy, so one press never leads to both.
  const rate = async () => {
    if (!(await requestReview())) await requestWriteReview(values);
  };

  // The id row is drawn for everybody, with or without an account. Its label falls back to an
  // empty string rather than undefined, which keeps the copy hint in place of the chevron. The
  // card is wrapped in a separator so that a line closes it off from the rows, which bring only
  // their own bottom lines.
  return (
    <View flex={1} color={colorTokens.base.white}>
      <View style={styles.header}>
        <Header center={t('common:settings')} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {isAnonymous && (
          <View style={styles.separator}>
            <SignUpCard />
          </View>
        )}
        <SettingItem title={t('settings:location')} Icon={LocationIcon} onPress={openSettings} />
        <SettingItem title={t('settings:notifications')} Icon={AlertRingIcon} onPress={openSettings} />
        <Section>
          <SettingItem title={t('settings:plantStatistics')} Icon={PlantIcon} onPress={openStatistics} />
        </Section>
        <Section>
          <SettingItem
            title={t('settings:feedback')}
            Icon={AskBotanistIcon}
            onPress={openMailAppForFeedback}
          />
          <SettingItem
            title={t('settings:faq')}
            Icon={QuestionBubbleIcon}
            onPress={() => router.navigate('/faq')}
          />
          <SettingItem title={t('settings:rateUs')} Icon={StarIcon} onPress={rate} />
          <SettingItem
            title={t('settings:termsOfUse')}
            Icon={DocumentIcon}
            onPress={openPage(values.termsUrl)}
          />
          <SettingItem
            title={t('settings:privacyPolicy')}
            Icon={DocumentIcon}
            onPress={openPage(values.privacyPolicyUrl)}
          />
        </Section>
        <Section>
          <SettingItem
            title={t('settings:userId')}
            label={userId}
            Icon={UserIcon}
            onPress={() => copyUserId(userId)}
          />
          {!isAnonymous && (
            <>
              <SettingItem
                title={t('settings:logout')}
                color={colorTokens.warning.default}
                loading={pendingStatus !== 'IDLE'}
                onPress={logout}
              />
              <SettingItem
                title={t('settings:deleteAccount')}
                color={colorTokens.warning.default}
                onPress={() => router.navigate('/delete-account')}
              />
            </>
          )}
        </Section>
        <VersionLabel onLongPress={refresh} />
      </ScrollView>
    </View>
  );
}

/**
 * The empty view comes before the rows: its padding makes the gap and its border the line above
 * the first of them. The gap therefore belongs to the group below, and the last group adds none
 * after itself.
 */
const Section = ({ children }: { children: ReactNode }) => (
  <>
    <View style={[styles.separator, styles.gap]} />
    {children}
  </>
);

/**
 * The toast waits for the clipboard, so a refused copy is never announced as done. The error is
 * caught here because the row doesn't wait for this promise, and a rejection would otherwise go
 * unhandled.
 */
async function copyUserId(userId: string) {
  playHaptic('light');
  try {
    await setClipboardText(userId);
    showToast({ message: t('settings:userIdCopied') });
  } catch (error) {
    console.error('Error copying the user id:', error);
  }
}

/** For support: brings a changed configuration to a phone at once. */
async function refresh() {
  // Felt as soon as the long press is recognised, before the fetch. No message follows, whether it
  // succeeds or fails; a failure goes to the console.
  playHaptic('heavy');
  try {
    await refreshRemoteConfig();
  } catch (error) {
    console.error('Error refreshing remote config:', error);
  }
}

/**
 * There is no `onPress`, so a short tap does nothing. The 5000 milliseconds are five seconds, ten
 * times React Native's usual half second.
 */
const VersionLabel = ({ onLongPress }: { onLongPress: () => void }) => (
  <Pressable
    // So long that nobody comes upon it by chance.
    delayLongPress={5000}
    style={styles.version}
    onLongPress={onLongPress}
  >
    <Text variant="footnote2" color={colorTokens.foreground.ghostEmphasis}>
      {t('settings:version', { version: application.version })}
    </Text>
  </Pressable>
);

/**
 * One line for the header, the card and the gaps, so that they look alike.
 */
const line = { borderBottomWidth: 1, borderBottomColor: colorTokens.borders.default };

/**
 * `flexGrow` lets short content fill the height of the screen, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  header: { ...line, paddingBottom: normalizedSizes.size4 },
  content: { flexGrow: 1, paddingBottom: normalizedSizes.size8 },
  separator: line,
  gap: { paddingBottom: normalizedSizes.size8 },
  version: { alignItems: 'center', paddingVertical: normalizedSizes.size3_5 },
});
