/*
 * Runs the vacation sheet through its steps 0 to 3 and holds what they pass on, such as the
 * schedule that step 2 delivers and share() prints. The range and the flags live in the reminders
 * slice and outlast the sheet, while the step, the document and the preview's readiness are local
 * and set back by reset().
 */
import { type RefObject, useState } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { showFailure } from '@/core/show-failure';
import { A4, printToFile } from '@/platform/print';
import { shareFile } from '@/platform/share';
import { selectReminders, setIsVacationModeEnabled, setIsVacationWelcomeStepShown } from '../slice';

export function useVacationSteps(sheetRef: RefObject<SheetHandle | null>) {
  const { isVacationWelcomeStepShown, selectedDateRangeForVacationMode: range } =
    useAppSelector(selectReminders);
  const dispatch = useAppDispatch();
  // Read at the first render alone, so setting the flag in advance() doesn't move the step a
  // second time.
  const [step, setStep] = useState(isVacationWelcomeStepShown ? 1 : 0);
  const [document, setDocument] = useState<string | null>(null);
  const [isPreviewReady, setIsPreviewReady] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  const finish = () => {
    sheetRef.current?.hide();
    logEvent('btn_vacation_mode', { current_state: 'off', new_state: 'on' });
  };

  return {
    step,
    isPreviewReady,
    isBusy,
    setDocument,
    finish,
    hasRange: Boolean(range?.startDate && range.endDate),
    handlePreviewReady: () => setIsPreviewReady(true),

    advance() {
      if (step === 0) dispatch(setIsVacationWelcomeStepShown(true));
      // The mode goes on as the schedule is left, so it is on while step 3 shows, however that is
      // closed.
      if (step === 2) dispatch(setIsVacationModeEnabled(true));
      setStep(step + 1);
    },
    async share() {
      if (!document) return;
      setIsBusy(true);
      const isShared = await shareSchedule(document);
      setIsBusy(false);
      // After a failure the sheet stays open for another try.
      if (isShared) finish();
    },
    /** For the next opening, once the sheet has gone by whatever road. */
    reset() {
      setStep(1);
      setDocument(null);
      setIsPreviewReady(false);
    },
  };
}

/**
 * Turns a failure into false instead of throwing, so share() gets to clear its busy state either
 * way.
 */
async function shareSchedule(document: string) {
  try {
    const file = await printToFile(document, A4);
    await shareFile(file, { mimeType: 'application/pdf', UTI: '.pdf' });
    logEvent('vacation_mode_pdf_shared');
    return true;
  } catch (error) {
    console.error('The care schedule could not be shared:', error);
    showFailure();
    return false;
  }
}
