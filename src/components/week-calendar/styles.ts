/*
 * Holds the strip's measures and styles. The label takes a fixed share of the screen's width and
 * the week gets the rest, divided among its days.
 */
import { StyleSheet } from 'react-native';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';

const LABEL_WIDTH = normalize(60);
/**
 * Also the step by which the calendar scrolls: page 2 begins at 2 * WEEK_WIDTH. Pager, week and
 * offset must keep the same width, or pages would stop between weeks.
 */
export const WEEK_WIDTH = SCREEN_WIDTH - LABEL_WIDTH;
/**
 * With a label of 60 on a screen of 410, a week would have 350 and a day 50.
 */
const DAY_SIZE = WEEK_WIDTH / 7;

export const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    width: '100%',
    paddingVertical: normalizedSizes.size2,
    backgroundColor: colorTokens.base.white,
    borderBottomLeftRadius: normalizedSizes.size3_5,
    borderBottomRightRadius: normalizedSizes.size3_5,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.06)',
  },
  label: { width: LABEL_WIDTH, alignItems: 'center', justifyContent: 'space-evenly' },
  pager: { width: WEEK_WIDTH, marginTop: normalizedSizes.size1 },
  week: { flexDirection: 'row', width: WEEK_WIDTH },
  weekDayName: { width: DAY_SIZE, textAlign: 'center' },
  dayItem: {
    width: DAY_SIZE,
    height: DAY_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
  },
  selectedDayItem: { backgroundColor: colorTokens.componentColors.buttons.primaryButton.lightBg },
  selectedTodayItem: { backgroundColor: colorTokens.primary.default },
  disabledDayItem: { opacity: 0.5 },
});
