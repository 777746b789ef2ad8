import { useEffect, useRef } from 'react';
import { logEvent } from '@/analytics/log-event';
import type { SheetHandle } from '@/components';
import { dispatch, getState } from '@/core/app-store';
import { useAppSelector } from '@/core/hooks';
import { HelpUsBottomSheet } from './help-us-bottom-sheet';
import { RateUsBottomSheet } from './rate-us-bottom-sheet';
import {
  hideHelpReviewSheet,
  hideUserReviewSheet,
  selectShouldShowHelpReviewSheet,
  selectShouldShowUserReviewSheet,
  setHasEngagedCustomReview,
} from './slice';
import { requestWriteReview } from './store-review';

/** Opens when a trigger asks for it, over whatever screen shows. */
export function UserReviewSheet() {
  const sheet = useShownSheet(useAppSelector(selectShouldShowUserReviewSheet));
  const handleSubmitFeedback = (rating: number, feedback: string) => {
    // What was written is nobody's; only that somebody cared to write it counts.
    logEvent('user_review_feedback_submitted', { rating, feedback_length: feedback.length });
    dispatch(setHasEngagedCustomReview(true));
  };
  return (
    <RateUsBottomSheet
      sheetRef={sheet}
      onSubmitFeedback={handleSubmitFeedback}
      onRequestStoreReview={() => {
        openStore('high_rating');
        sheet.current?.hide();
      }}
      onClose={() => dispatch(hideUserReviewSheet())}
    />
  );
}

export function HelpReviewSheet() {
  const sheet = useShownSheet(useAppSelector(selectShouldShowHelpReviewSheet));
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

function useShownSheet(isShown: boolean) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (isShown) sheet.current?.show();
  }, [isShown]);
  return sheet;
}

function openStore(source: 'high_rating' | 'help_sheet') {
  logEvent('user_review_store_redirect', { source });
  dispatch(setHasEngagedCustomReview(true));
  void requestWriteReview(getState().remoteConfig.values);
}
