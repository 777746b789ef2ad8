import { useState } from 'react';
import { dayjs } from '@/core/dates';
import { useNow } from '@/core/use-now';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { View } from '../view/view';
import { CalendarDay } from './calendar-day';
import { CalendarHeader } from './calendar-header';
import { DAY_KEY, generateMarkedDates, getDatesInRange, type MarkedDates } from './date-range';

type CalendarProps = {
  /** Days as "YYYY-MM-DD"; `end` is null until the second day has been chosen. */
  onDateRangeSelected: (start: string, end: string | null) => void;
};

/** Takes a range of days in two presses, in either order. A third press begins anew. */
export function Calendar({ onDateRangeSelected }: CalendarProps) {
  const now = useNow();
  const [current, setCurrent] = useState(now);
  const [markedDates, setMarkedDates] = useState<MarkedDates>({});

  const pressDay = (day: string) => {
    const marked = Object.keys(markedDates);
    if (marked.length !== 1) {
      setMarkedDates(generateMarkedDates([day]));
      onDateRangeSelected(day, null);
      return;
    }
    const [start, end] = [marked[0]!, day].sort() as [string, string];
    setMarkedDates(generateMarkedDates(getDatesInRange(start, end)));
    onDateRangeSelected(start, end);
  };

  const today = dayjs(now).format(DAY_KEY);
  const turn = (months: number) => setCurrent(dayjs(current).add(months, 'month').toDate());
  return (
    <View space={normalizedSizes.size2} color={colorTokens.base.white}>
      <CalendarHeader current={current} onPreviousMonth={() => turn(-1)} onNextMonth={() => turn(1)} />
      {weeksOfMonth(current).map((week) => (
        <View key={week[0]} row>
          {week.map((day) => (
            <View key={day} flex={1}>
              {dayjs(day).isSame(current, 'month') && (
                <CalendarDay
                  date={{ dateString: day, day: dayjs(day).date() }}
                  state={day === today ? 'today' : undefined}
                  marking={markedDates[day]}
                  onPress={() => pressDay(day)}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/** From Monday to Sunday, with the days of the neighbouring months that complete them. */
function weeksOfMonth(month: Date) {
  const first = dayjs(month).startOf('month');
  const daysBefore = (first.day() + 6) % 7;
  return Array.from({ length: Math.ceil((daysBefore + first.daysInMonth()) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekDay) =>
      first.add(7 * week + weekDay - daysBefore, 'day').format(DAY_KEY),
    ),
  );
}
