/*
 * Shows a failure message with two ways on: reload the application or write a mail about the bug.
 * On mounting it reports the error to crash reporting and analytics and takes the splash screen
 * away. The mail link is put together only on a press, from the remote configuration in the store
 * and the translated texts. Nothing is kept in component state, so the passed error alone decides
 * what is reported.
 */
import { useEffect } from 'react';
import { StatusBar, StyleSheet, TouchableOpacity } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { logEvent } from '@/analytics/log-event';
import { getState } from '@/core/app-store';
import { checkStringLengthLimit } from '@/core/check-string-length-limit';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { t } from '@/core/translations';
import { ErrorIcon } from '@/design-system/icons/error-icon';
import { colorTokens, normalizedSizes, normalizedSizesWidth } from '@/design-system/tokens';
import { SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { crashlytics } from '@/platform/crash-reports';
import { openLink } from '@/platform/links';
import { reloadApp } from '@/platform/reload';
import { hideSplash } from '@/platform/splash';
import { Spacer } from '../spacer/spacer';
import { Text } from '../text/text';
import { AnimatedView, View } from '../view/view';

const { primaryButton } = colorTokens.componentColors.buttons;

/**
 * Stands in for the whole application after a screen has failed to draw. No provider is left around it, so it asks
 * the store directly.
 */
export function ErrorBoundary({ error }: { error?: Partial<Error> }) {
  // Runs again only when the error is a different value, so redrawing with the same object adds no
  // second report.
  useEffect(() => {
    crashlytics.recordError(error);
    // Only a missing message takes the fallback, as ?? lets an empty string through. Longer
    // messages are cut to 100 characters for analytics; crash reporting above gets the whole
    // error.
    logEvent('js_error', { info: checkStringLengthLimit(error?.message ?? 'No error message', 100) });
  }, [error]);

  // A failure may come while the start-up picture still covers the screen.
  useEffect(hideSplash, []);

  // The void drops the result, since a press handler has no use for it.
  const handleRetry = () => void reloadApp();
  // Opening can fail, for instance where no program handles mail links. The empty catch keeps that
  // from becoming an unhandled rejection, and the screen simply stays.
  const handleSendMail = () => void openLink(reportAddress()).catch(() => {});

  return (
    <View flex={1} center color={colorTokens.base.white}>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <AnimatedView centerX style={styles.card} entering={FadeIn.duration(500)}>
        <ErrorIcon width={normalizedSizes.size40} height={normalizedSizes.size40} style={styles.icon} />
        <Text role="heading" variant="headline" weight="bold" center>
          {t('errorBoundary:title')}
        </Text>
        <Spacer />
        <Text variant="callout" center color={colorTokens.foreground.mediumEmphasis}>
          {t('errorBoundary:description')}
        </Text>
        <Spacer thrice />
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={handleRetry}>
          <Text weight="medium" center color={colorTokens.base.white}>
            {t('errorBoundary:tryAgain')}
          </Text>
        </TouchableOpacity>
        <Spacer />
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.button, styles.mailButton]}
          onPress={handleSendMail}
        >
          <Text weight="medium" center color={primaryButton.bg}>
            {t('errorBoundary:sendMail')}
          </Text>
        </TouchableOpacity>
      </AnimatedView>
    </View>
  );
}

/**
 * Called on each press, so it uses the configuration and language of that moment.
 */
function reportAddress() {
  const { contactAddress } = selectRemoteConfig(getState()).values;
  // Encoding is needed because a bare & or # in a translation would end the field early. Spaces
  // become %20.
  const subject = encodeURIComponent(t('errorBoundary:reportMailSubject'));
  // Mail programs want both halves of a line end.
  const body = encodeURIComponent(t('errorBoundary:mailBody')).replaceAll('%0A', '%0D%0A');
  // A body of two lines, "a" and "b", arrives here as a%0D%0Ab. The translation must use bare line
  // feeds, as an existing carriage return would be doubled. The address is put in unencoded.
  return `mailto:${contactAddress}?subject=${subject}&body=${body}`;
}

/**
 * The mail button is styled with button first and mailButton second, so it keeps the size and
 * turns the filled look into an outline.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH - normalizedSizesWidth.size16, borderRadius: normalizedSizes.size5 },
  icon: { marginBottom: normalizedSizes.size6 },
  button: {
    width: '100%',
    height: normalizedSizes.size15,
    justifyContent: 'center',
    borderRadius: normalizedSizes.size4_5,
    backgroundColor: primaryButton.bg,
  },
  mailButton: {
    borderWidth: 1,
    borderColor: colorTokens.borders.secondaryDefault,
    backgroundColor: colorTokens.base.white,
  },
});
