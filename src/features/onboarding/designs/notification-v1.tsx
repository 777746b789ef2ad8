/*
 * Shows a picture, the reason for notifications and two buttons, both of which lead on through
 * handleNavigation. Only the allowing button asks the system for permission. The screen has
 * buttons of its own because isFooterVisible hides the footer on the notification route in flows
 * other than v5.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { logEvent } from '@/analytics';
import { Button, Image, Text, View } from '@/components';
import { t } from '@/core/translations';
import { imageAssets } from '@/design-system/assets/image-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { requestNotificationPermission } from '@/features/reminders/push/push-notifications';
import { useOnboardingNavigation } from '../use-onboarding-navigation';

/** Explains why reminders need notifications, and leaves the choice. */
export function NotificationV1() {
  const { top, bottom } = useSafeAreaInsets();
  const { handleNavigation } = useOnboardingNavigation();

  const decline = () => {
    logEvent('btn_onboarding_notification_not_now');
    handleNavigation();
  };
  // The permission request starts before handleNavigation is entered, and its result is passed
  // along without being awaited here. Declining passes none.
  const allow = () => {
    logEvent('btn_onboarding_notification_allow');
    handleNavigation({}, requestNotificationPermission());
  };

  return (
    <View flex={1} color={colorTokens.surface.primary} pt={top} pb={bottom}>
      <Image source={imageAssets.notifications} style={styles.picture} />
      <View flex={1} p={normalizedSizes.size5} space={normalizedSizes.size2}>
        <Text variant="title" weight="bold" center>
          {t('notifications:title')}
        </Text>
        <Text center color={colorTokens.foreground.mediumEmphasis}>
          {t('notifications:description')}
        </Text>
        <View flex={1} />
        <Button variant="secondaryButton" title={t('common:notNow')} onPress={decline} />
        <Button title={t('notifications:allow')} onPress={allow} />
      </View>
    </View>
  );
}

/**
 * The picture and the panel below both have flex 1 and share the height evenly; the empty View in
 * the panel pushes the buttons to its bottom.
 */
const styles = StyleSheet.create({ picture: { flex: 1 } });
