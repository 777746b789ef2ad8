import { type ComponentType, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { dayjs } from '@/core/dates';
import { hasTranslation, t } from '@/core/translations';
import { useNow } from '@/core/use-now';
import { AlertRingIcon } from '@/design-system/icons/alert-ring-icon';
import { CalendarIcon } from '@/design-system/icons/calendar-icon';
import { CheckIcon } from '@/design-system/icons/check-icon';
import { CheckedCalendarIcon } from '@/design-system/icons/checked-calendar-icon';
import { ChevronRight } from '@/design-system/icons/chevron-right';
import type { IconProps } from '@/design-system/icons/create-icon';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import type { CareTask } from '@/features/reminders/constants';
import { playHaptic } from '@/platform/haptics';
import { Spinner } from '../spinner/spinner';
import { Text } from '../text/text';
import { View } from '../view/view';
import { careIcons } from './care-icons';
import { SubtitleWithIcon } from './subtitle-with-icon';

type TaskCardProps = {
  /** Chooses the icon and the title; other entries bring their own `Icon` and `title`. */
  care?: CareTask;
  title?: string;
  Icon?: ComponentType<IconProps>;
  subtitle?: string;
  type?: 'chevron' | 'selectable' | 'none';
  isSelectable?: boolean;
  checked?: boolean;
  /** When it was ticked off, if that may have been on an earlier day. */
  completedAt?: string;
  nextTaskDate?: string | Date | null;
  isNextTaskVisible?: boolean;
  estimatedNextTaskDate?: string | Date | null;
  repeatCycleText?: string | null;
  isLoading?: boolean;
  onCardPress?: () => void;
  /** An answer of false takes the tick back. */
  onCheckPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

/** A care task, or another entry of a plant's care, in one row. A tick shows at once. */
export function TaskCard({
  care,
  title,
  Icon,
  subtitle,
  type = 'chevron',
  isSelectable = true,
  checked = false,
  completedAt,
  nextTaskDate,
  isNextTaskVisible = true,
  estimatedNextTaskDate,
  repeatCycleText,
  isLoading = false,
  onCardPress,
  onCheckPress,
  style,
  iconStyle,
}: TaskCardProps) {
  const now = useNow();
  const [isTicked, setIsTicked] = useState(false);
  useEffect(() => setIsTicked(false), [checked]);

  const heading = care ? careTitle(care) : title;
  const isDone = checked || isTicked;
  // A tick that `checked` doesn't know yet was made just now.
  const isDoneToday = isDone && (!checked || dayjs(completedAt ?? now).isSame(now, 'day'));
  const hasCircle = type === 'selectable' && isSelectable;
  const estimate = !isDone && estimatedNextTaskDate && dayjs(estimatedNextTaskDate).from(now);
  const nextTask =
    isDone &&
    isNextTaskVisible &&
    nextTaskDate &&
    t('myGarden:tasks.nextTask', { date: dayjs(nextTaskDate).format('D MMM') });
  // On a phone the label is all that a screen reader says of the card.
  const label = [heading, subtitle, estimate, repeatCycleText, nextTask].filter(Boolean).join(', ');

  const complete = async () => {
    void playHaptic('medium');
    setIsTicked(true);
    if ((await onCheckPress?.()) === false) setIsTicked(false);
  };

  return (
    <TouchableOpacity
      // A browser allows no button in a button.
      {...(hasCircle ? { role: 'group', 'aria-label': label } : { accessibilityRole: 'button' })}
      disabled={isLoading || !onCardPress}
      onPress={onCardPress}
      style={[styles.card, style]}
    >
      <View row center style={[styles.iconBox, iconStyle]}>
        {isLoading ? (
          <Spinner size="small" color={colorTokens.primary.default} />
        ) : (
          [care && careIcons[care], Icon].map(
            // biome-ignore lint/suspicious/noArrayIndexKey: two fixed places
            (Drawing, place) => Drawing && <Drawing key={place} {...iconProps} />,
          )
        )}
      </View>
      <View flex={1} centerY space={normalizedSizes.size0_5}>
        <Text variant="callout" weight="semibold" style={isDone && styles.done}>
          {heading}
        </Text>
        {subtitle && (
          <Text variant="caption" weight="medium" color={colorTokens.foreground.mediumEmphasis}>
            {subtitle}
          </Text>
        )}
        {estimate && <SubtitleWithIcon value={estimate} Icon={CalendarIcon} />}
        {repeatCycleText != null && <SubtitleWithIcon value={repeatCycleText} Icon={CalendarIcon} />}
        {isDoneToday && (
          <SubtitleWithIcon value={t('myGarden:tasks.todayCompleted')} Icon={CheckedCalendarIcon} />
        )}
        {nextTask && (
          <SubtitleWithIcon value={nextTask} color={colorTokens.primary.default} Icon={AlertRingIcon} />
        )}
      </View>
      {type === 'chevron' && isSelectable && <ChevronRight />}
      {hasCircle && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`${heading}: ${isDoneToday ? t('myGarden:tasks.todayCompleted') : nextTask || t('common:complete')}`}
          hitSlop={10}
          disabled={isLoading}
          onPress={() => void complete()}
          style={[styles.circle, isDone && styles.filledCircle]}
        >
          {isDone && <CheckIcon width={normalizedSizes.size3} height={normalizedSizes.size3} />}
        </TouchableOpacity>
      )}
    </TouchableOpacity>
  );
}

function careTitle(care: CareTask) {
  const key = `plantCare:${care}`;
  return t(hasTranslation(key) ? key : `myGarden:tasks.createTask.reminders.${care}`);
}

const iconProps = {
  width: normalizedSizes.size7,
  height: normalizedSizes.size7,
  color: colorTokens.primary.default,
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalizedSizes.size3,
    padding: normalizedSizes.size3,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
  },
  iconBox: {
    minWidth: normalizedSizes.size12,
    height: normalizedSizes.size12,
    borderWidth: 0.5,
    borderColor: colorTokens.borders.default,
    borderRadius: normalizedSizes.size3,
  },
  done: { textDecorationLine: 'line-through' },
  circle: {
    width: normalizedSizes.size7,
    height: normalizedSizes.size7,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.foreground.solidSecondary,
    borderRadius: normalizedSizes.size7,
  },
  filledCircle: { backgroundColor: colorTokens.foreground.solidSecondary },
});
