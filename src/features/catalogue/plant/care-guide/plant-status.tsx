/*
 * Shows the days that a plant has been kept and a line for each kind of care given at least once.
 * It reads the counts in a fixed order, drops the zeros and renders nothing when none remain, even
 * if the number of days is known. It keeps no state, so new lines appear when the caller passes a
 * new summary.
 */
import { StyleSheet } from 'react-native';
import { FadeInLeft } from 'react-native-reanimated';
import type { z } from 'zod';
import { AnimatedView, careIcons, SectionLayout, Text, View } from '@/components';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { careInOrder } from '@/features/reminders/constants';
import type { ReminderSummaryDataScheme } from '@/features/reminders/schemas';

/**
 * Inferred from the schema, so a change there shows up here as a type error.
 */
export type PlantStatusSummary = z.infer<typeof ReminderSummaryDataScheme>;

/**
 * Only these kinds can get a line; a count for another kind is ignored. The list is worked out
 * once, on load.
 */
const order = careInOrder(['misting', 'cutting', 'rotating', 'watering', 'fertilizing']);

/** How long the plant has been with the user, and the care that it has had. */
export function PlantStatus({ summary }: { summary?: PlantStatusSummary }) {
  // The fallback never reaches the screen: without a summary there are no counts either, and the
  // function returns null below.
  const days = summary?.daysWithYou ?? 0;
  // Three waterings and no misting leave a single entry, for watering. `?? 0` covers kinds that
  // the summary doesn't mention. `Icon` has a capital because JSX would take a lower-case name for
  // a built-in element.
  const done = order
    .map((care) => ({ care, Icon: careIcons[care], count: summary?.counts[care] ?? 0 }))
    .filter(({ count }) => count > 0);
  if (done.length === 0) return null;

  // `index` counts the filtered list, so the lines slide in after 0, 50 and 100 ms without pauses
  // for hidden kinds. The day label is singular for 0 and 1, while a count is singular only at 1,
  // as zeros are already gone.
  return (
    <SectionLayout>
      <View
        p={normalizedSizes.size4}
        space={normalizedSizes.size4}
        radius={normalizedSizes.size4}
        color={colorTokens.surface.secondary}
      >
        <Text variant="callout">
          <Text variant="callout" weight="bold">
            {days}
          </Text>{' '}
          {t('plantDetail:careGuide.statusCard.description', {
            dayLabel: t(days <= 1 ? 'common:daySingular' : 'common:dayPlural'),
          })}
        </Text>
        {done.map(({ care, Icon, count }, index) => (
          <View key={care} row centerX space={normalizedSizes.size3}>
            <View center style={styles.iconBox}>
              <Icon
                width={normalizedSizes.size6}
                height={normalizedSizes.size6}
                color={colorTokens.foreground.mediumEmphasis}
              />
            </View>
            <AnimatedView entering={FadeInLeft.duration(320).delay(index * 50)}>
              <Text variant="callout" weight="semibold">
                {t(`plantDetail:careGuide.statusCard.taskTitles.${care}`)}
              </Text>
              <Text variant="footnote2" color={colorTokens.foreground.mediumEmphasis}>
                {count} {t(`plantDetail:careGuide.statusCard.${count === 1 ? 'timeSingular' : 'timePlural'}`)}
              </Text>
            </AnimatedView>
          </View>
        ))}
      </View>
    </SectionLayout>
  );
}

const styles = StyleSheet.create({
  iconBox: {
    width: normalizedSizes.size12,
    height: normalizedSizes.size12,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
    backgroundColor: colorTokens.base.white,
  },
});
