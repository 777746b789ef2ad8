import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { dayjs } from '@/core/dates';
import { useDebounced } from '@/core/use-debounced';
import { useNow } from '@/core/use-now';
import { colorTokens } from '@/design-system/tokens';
import { playHaptic } from '@/platform/haptics';
import { Text } from '../text/text';
import { View } from '../view/view';
import { dayKeys, stripKeys } from './keyboard';
import { styles, WEEK_WIDTH } from './styles';
import {
  addDays,
  calculateInitialScrollIndex,
  generateWeekDayNames,
  getDayStyles,
  getLocale,
  getTextColor,
  layOutWeeks,
} from './week-dates';

type WeekCalendarProps = {
  selectedDate?: Date | null;
  /** Receives the chosen day at local midnight. */
  onDateSelect: (date: Date) => void;
};

const isSameDay = (one: Date, other: Date) => dayjs(one).isSame(other, 'day');

/**
 * A strip of weeks, one to a page, that offers the days from today to four weeks after this week's Monday, or further
 * when its caller has chosen a later one.
 */
export function WeekCalendar({ selectedDate, onDateSelect }: WeekCalendarProps) {
  const today = useNow();
  const [selection, setSelection] = useState(selectedDate ?? today);
  // The latest day that the caller has chosen stays on offer when another one is pressed.
  const [reach, setReach] = useState(selection);
  if (selectedDate && selectedDate > reach) setReach(selectedDate);
  const { windowStart, weeks, lastDate } = layOutWeeks(today, reach);
  const [page, setPage] = useState(() => calculateInitialScrollIndex(selection, windowStart));
  const pager = useRef<ScrollView>(null);

  const locale = getLocale();
  const visibleWeek = addDays(windowStart, 7 * page);
  const isDisabled = (date: Date) => date > lastDate || dayjs(today).isAfter(date, 'day');
  const offered = weeks.flat().filter((date) => !isDisabled(date));
  const keyboardStop = offered.find((date) => isSameDay(date, selection)) ?? offered[0];

  useEffect(() => {
    if (!selectedDate || isSameDay(selectedDate, selection)) return;
    const selectedPage = calculateInitialScrollIndex(selectedDate, windowStart);
    setSelection(selectedDate);
    setPage(selectedPage);
    pager.current?.scrollTo({ x: selectedPage * WEEK_WIDTH });
  }, [selectedDate, selection, windowStart]);

  const selectDay = (date: Date) => {
    void playHaptic('medium');
    setSelection(date);
    onDateSelect(date);
  };

  // react-native-web reports no end of momentum, but everywhere a pager at rest stands on a whole page.
  const followPager = useDebounced((offset: number) => {
    const shownPage = offset / WEEK_WIDTH;
    const isAtRest = Math.abs(shownPage - Math.round(shownPage)) < 0.01;
    // A selected day before the weeks on offer keeps its month on the label.
    const isAsFarAsItGoes = Math.round(shownPage) === Math.max(page, 0);
    if (isAtRest && !isAsFarAsItGoes) setPage(Math.round(shownPage));
  }, 100);

  return (
    <View style={styles.strip}>
      <View style={styles.label}>
        <Text variant="caption" weight="semibold" color={colorTokens.foreground.lowEmphasis}>
          {dayjs(visibleWeek).format('YYYY')}
        </Text>
        <Text>{dayjs(visibleWeek).locale(locale).format('MMM')}</Text>
      </View>
      <View>
        <View row aria-hidden>
          {generateWeekDayNames(windowStart, today, visibleWeek, locale).map(({ name, isToday }) => (
            <Text
              key={name}
              variant="caption"
              weight="semibold"
              color={isToday ? colorTokens.primary.default : colorTokens.foreground.lowEmphasis}
              style={styles.weekDayName}
            >
              {name.toUpperCase()}
            </Text>
          ))}
        </View>
        <ScrollView
          ref={pager}
          role="radiogroup"
          horizontal
          pagingEnabled
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => followPager(nativeEvent.contentOffset.x)}
          // Once the strip has grown, too: on phones `scrollTo` runs before the views of the same commit come.
          onContentSizeChange={() => pager.current?.scrollTo({ x: page * WEEK_WIDTH, animated: false })}
          style={styles.pager}
          {...stripKeys}
        >
          {weeks.map((week) => (
            <View key={week[0]!.getTime()} style={styles.week}>
              {week.map((date) => {
                const state = {
                  isSelected: isSameDay(date, selection),
                  isToday: page === 0 && isSameDay(date, today),
                  isDisabled: isDisabled(date),
                };
                return (
                  <Pressable
                    key={date.getTime()}
                    role="radio"
                    aria-label={dayjs(date).locale(locale).format('dddd, D MMMM')}
                    aria-checked={state.isSelected}
                    disabled={state.isDisabled}
                    style={getDayStyles(state)}
                    onPress={() => selectDay(date)}
                    {...dayKeys(date === keyboardStop)}
                  >
                    <Text
                      weight={state.isSelected || state.isToday ? 'semibold' : 'regular'}
                      color={getTextColor(state)}
                    >
                      {date.getDate()}
                    </Text>
                  </Pressable>
                );
              })}
            </View>
          ))}
        </ScrollView>
      </View>
    </View>
  );
}
