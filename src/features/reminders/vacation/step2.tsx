/*
 * Builds the schedule from the stored range and the plants with reminders to do, hands the text up
 * for sharing, and shows a copy laid out for preview. The text is ready as soon as the step
 * renders, so it goes up before the spinner gives way. The wait is a fixed time that depends on no
 * work, and its end is what lets the parent show "Next".
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '@/analytics/log-event';
import { Spinner, Text, View } from '@/components';
import { dayjs } from '@/core/dates';
import { useAppSelector } from '@/core/hooks';
import { t } from '@/core/translations';
import { colorTokens, normalizedSizes } from '@/design-system/tokens';
import { normalize, SCREEN_WIDTH } from '@/design-system/tokens/size-rule';
import { PaperPage } from '@/platform/web-view';
import { selectRemindersToDo } from '../selectors';
import { selectReminders } from '../slice';
import { getTasksForVacationMode } from '../task-dates';
import { ScheduleDatePanel } from './schedule-date-panel';
import { generateVacationModeScheduleHTML } from './schedule-document';
import { StepHeading } from './step-heading';

const WAIT_MS = 2000;

type Step2Props = { onHTMLGenerated: (document: string) => void; onFakeLoadingEnded: () => void };

export function Step2({ onHTMLGenerated, onFakeLoadingEnded }: Step2Props) {
  const document = useScheduleDocument();
  const [isWaiting, setIsWaiting] = useState(true);

  // As an effect event it calls the latest callback without being a dependency, so a new function
  // from the parent doesn't hand the same document over again. The document is rebuilt on render,
  // but strings compare by value, so an equal text doesn't run the effect either.
  const handOver = useEffectEvent(onHTMLGenerated);
  useEffect(() => {
    if (document) handOver(document);
  }, [document]);

  // Sees the document of the latest render when the timer fires, not the one from the first
  // render. Without a document the wait still ends, but no view is logged.
  const endWait = useEffectEvent(() => {
    setIsWaiting(false);
    onFakeLoadingEnded();
    if (document) logEvent('vacation_mode_schedule_viewed');
  });
  // One wait for each time the step is mounted. Without the clearing, a sheet closed during the
  // wait would report its end after the parent's reset, and "Next" would show too early on the
  // following visit.
  useEffect(() => {
    const timer = setTimeout(() => endWait(), WAIT_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isWaiting) {
    return (
      <View center space={normalizedSizes.size4} style={styles.wait}>
        <Spinner size="small" color={colorTokens.primary.default} />
        <Text color={colorTokens.foreground.mediumEmphasis}>{t('vacationMode:step2.readyInMoment')}</Text>
      </View>
    );
  }
  return (
    <View space={normalizedSizes.size5}>
      <StepHeading step="step2" />
      <ScheduleDatePanel />
      {document && (
        <View style={styles.paper}>
          <PaperPage html={toPreview(document)} pageWidth={700} style={styles.page} />
        </View>
      )}
    </View>
  );
}

function useScheduleDocument() {
  const plants = useAppSelector(selectRemindersToDo);
  const range = useAppSelector(selectReminders).selectedDateRangeForVacationMode;
  // With either end missing there is no document: nothing is handed over and the paper is left
  // out.
  if (!range?.startDate || !range.endDate) return null;
  const [first, last] = [dayjs(range.startDate).toDate(), dayjs(range.endDate).toDate()];
  return generateVacationModeScheduleHTML(getTasksForVacationMode(plants, first, last));
}

/** Laid out as wide as a page, and with room for the last day to scroll clear of the sheet's buttons. */
const toPreview = (document: string) =>
  document
    .replace(/<meta name="viewport".*>\n/, '')
    .replace('</style>', `body { padding-bottom: ${normalize(325, 'height')}px; }</style>`);

const styles = StyleSheet.create({
  wait: { paddingTop: normalize(240, 'height') },
  paper: {
    height: normalize(400, 'height'),
    alignItems: 'center',
    borderRadius: normalizedSizes.size4,
    backgroundColor: colorTokens.base.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.12)',
  },
  page: { flex: 1, width: 0.8 * SCREEN_WIDTH },
});
