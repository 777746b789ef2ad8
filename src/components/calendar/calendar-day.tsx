import { StyleSheet, TouchableOpacity } from 'react-native';
import { dayjs } from '@/core/dates';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';
import type { Marking } from './date-range';

type CalendarDayProps = {
  date: { dateString: string; day: number };
  state?: 'today';
  marking?: Marking;
  onPress: () => void;
};

const ROUND = normalizedSizes.size5;

/** Marked days touch, so that a range reads as one band with round ends. */
export function CalendarDay({ date, state, marking, onPress }: CalendarDayProps) {
  const start = marking?.startingDay ? ROUND : 0;
  const end = marking?.endingDay ? ROUND : 0;
  const ownColor = state === 'today' ? colorTokens.primary.default : colorTokens.foreground.highEmphasis;
  return (
    <View
      height={normalizedSizes.size10}
      color={marking?.color ?? colorTokens.base.white}
      style={{
        borderTopLeftRadius: start,
        borderBottomLeftRadius: start,
        borderTopRightRadius: end,
        borderBottomRightRadius: end,
      }}
    >
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-label={dayjs(date.dateString).format('D MMMM YYYY')}
        aria-checked={marking !== undefined}
        style={styles.touchable}
        onPress={onPress}
      >
        <Text color={marking ? colorTokens.base.white : ownColor}>{date.day}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ touchable: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
