/*
 * Connects the two review sheets to the store, the analytics and the store's page. Each opens
 * itself once mounted; closing clears its flag in the store, and so ends the reason to draw it.
 */
import { useEffect, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { dispatch, getState } from '@/core/app-store';
import { HelpUsBottomSheet } from './help-us-bottom-sheet';
import { RateUsBottomSheet } from './rate-us-bottom-sheet';
import { hideHelpReviewSheet, hideUserReviewSheet, setHasEngagedCustomReview } from './slice';
import { requestWriteReview } from './store-review';

/** Drawn for as long as it is asked for, and open from the first. */
export function UserReviewSheet() {
  const sheet = useOpenSheet();
  const handleSubmitFeedback = (rating: number, feedback: string) => {
    // What was written is nobody's; only that somebody cared to write it counts.
    logEvent('user_review_feedback_submitted', { rating, feedback_length: feedback.length });
    // The sheet isn't hidden here, as it still has its thanks to show.
    dispatch(setHasEngagedCustomReview(true));
  };
  return (
    <RateUsBottomSheet
      sheetRef={sheet}
      onSubmitFeedback={handleSubmitFeedback}
      onRequestStoreReview={() => {
        openStore('high_rating');
        // Hiding leads to `onClose`, which clears the flag; clearing it directly would skip the
        // sheet's own closing.
        sheet.current?.hide();
      }}
      onClose={() => dispatch(hideUserReviewSheet())}
    />
  );
}

export function HelpReviewSheet() {
  const sheet = useOpenSheet();
  return (
    <HelpUsBottomSheet
      sheetRef={sheet}
      onHelpPress={() => {
        openStore('help_sheet');
        sheet.current?.hide();
      }}
      onDismiss={() => dispatch(hideHelpReviewSheet())}
    />
  );
}

/**
 * The effect runs after mounting, when the ref is filled.
 */
function useOpenSheet() {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.show(), []);
  return sheet;
}

/**
 * The configuration is read at the press, not at the last render.
 */
function openStore(source: 'high_rating' | 'help_sheet') {
  logEvent('user_review_store_redirect', { source });
  dispatch(setHasEngagedCustomReview(true));
  void requestWriteReview(getState().remoteConfig.values);
}
