import { Suspense } from 'react';
import { useAppSelector } from '@/core/hooks';
import {
  selectShouldShowHelpReviewSheet,
  selectShouldShowUserReviewSheet,
} from '@/features/account/review/slice';
import { lateComponent } from './late-features';

const UserReviewSheet = lateComponent('account', 'UserReviewSheet');
const HelpReviewSheet = lateComponent('account', 'HelpReviewSheet');

/** Open over whatever screen shows as soon as a trigger asks for one. */
export function ReviewSheets() {
  const shouldShowUserReviewSheet = useAppSelector(selectShouldShowUserReviewSheet);
  const shouldShowHelpReviewSheet = useAppSelector(selectShouldShowHelpReviewSheet);
  return (
    <Suspense>
      {shouldShowUserReviewSheet && <UserReviewSheet />}
      {shouldShowHelpReviewSheet && <HelpReviewSheet />}
    </Suspense>
  );
}
