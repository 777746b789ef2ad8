/*
 * Closes the flow with an animation, the first and last day of the vacation, and a banner. It
 * reads the range from the reminders slice and changes nothing, as the mode was already turned on
 * when the schedule was left. Its buttons belong to the sheet's footer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { animationAssets } from '@/design-system/assets/animation-assets';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize } from '@/design-system/tokens/size-rule';
import { Animation } from '@/platform/animation';
import { PlaneIcon } from '../icons/plane-icon';
import { selectReminders } from '../slice';
import { StepHeading } from './step-heading';

const { solidPrimary } = colorTokens.foreground;
/**
 * The two added digits are the alpha of an eight-digit hex colour, so this is the same colour,
 * fully transparent. It works as long as solidPrimary is written with six digits. The banner fades
 * from it to solid over the first quarter of its width, stays solid to three quarters, and fades
 * out again.
 */
const clear = `${solidPrimary}00`;

export function Step3() {
  // Both ends are needed for the row of dates to show. The two texts are keyed by their place and
  // not by their date, so a range that starts and ends on the same day has no clashing keys.
  const range = useAppSelector(selectReminders).selectedDateRangeForVacationMode;
  return (
    <View space={normalizedSizes.size4}>
      <StepHeading step="step3" />
      <Animation source={animationAssets.planeWindow} style={styles.animation} />
      <View centerX space={normalizedSizes.size2}>
        <PlaneIcon />
        <Text center variant="headline2" weight="bold">
          {t('vacationMode:step3.modeSet')}
        </Text>
      </View>
      {range?.startDate && range.endDate && (
        <View row style={styles.dates}>
          {[range.startDate, range.endDate].map((day, index) => (
            <Text key={index === 0 ? 'start' : 'end'} variant="footnote" weight="semibold">
              {dayjs(day).format('MMMM DD, YYYY')}
            </Text>
          ))}
        </View>
      )}
      <LinearGradient
        colors={[clear, solidPrimary, solidPrimary, clear]}
        locations={[0, 0.25, 0.75, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.banner}
      >
        <Text center variant="footnote" weight="semibold" color={colorTokens.base.white}>
          {t('vacationMode:step3.enjoyYourCareFreeVacation')}
        </Text>
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { width: normalize(250), height: normalize(275), alignSelf: 'center' },
  dates: { justifyContent: 'space-between' },
  banner: { paddingVertical: normalizedSizes.size2, paddingHorizontal: normalizedSizes.size12 },
});
