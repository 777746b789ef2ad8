import { TouchableOpacity } from 'react-native';
import { dayjs } from '@/core/dates';
import { ChevronLightLeft, ChevronLightRight } from '@/design-system/icons/chevron-light';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { Text } from '../text/text';
import { View } from '../view/view';

type CalendarHeaderProps = { current: Date; onPreviousMonth: () => void; onNextMonth: () => void };

const chevronSize = { width: normalizedSizes.size5, height: normalizedSizes.size5 };
const monday = dayjs().startOf('week');
const weekDayNames = Array.from({ length: 7 }, (_, index) => monday.add(index, 'day').format('ddd'));

export function CalendarHeader({ current, onPreviousMonth, onNextMonth }: CalendarHeaderProps) {
  const month = dayjs(current);
  const title = (date: dayjs.Dayjs) => date.format('MMMM YYYY');
  return (
    <View space={normalizedSizes.size2}>
      <View row centerX style={{ justifyContent: 'space-between' }}>
        <Text variant="body3" weight="semibold" aria-live="polite">
          {title(month)}
        </Text>
        <View row space={normalizedSizes.size7}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={title(month.subtract(1, 'month'))}
            hitSlop={20}
            onPress={onPreviousMonth}
          >
            <ChevronLightLeft {...chevronSize} />
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={title(month.add(1, 'month'))}
            hitSlop={20}
            onPress={onNextMonth}
          >
            <ChevronLightRight {...chevronSize} />
          </TouchableOpacity>
        </View>
      </View>
      <View row aria-hidden>
        {weekDayNames.map((name) => (
          <View key={name} flex={1} centerX>
            <Text variant="caption" weight="semibold" color={colorTokens.foreground.lowEmphasis}>
              {name.toUpperCase()}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}
