import { Suspense, useState } from 'react';
import { selectCurrentPathname } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';
import {
  selectShouldShowHelpReviewSheet,
  selectShouldShowUserReviewSheet,
} from '@/features/account/review/slice';
import { lateComponent } from './late-features';

const UserReviewSheet = lateComponent('account', 'UserReviewSheet');
const HelpReviewSheet = lateComponent('account', 'HelpReviewSheet');
const UserInterviewSheet = lateComponent('account', 'UserInterviewSheet');

/** What asks users for their opinion, over whatever screen shows. */
export function AccountSheets() {
  const shouldShowUserReviewSheet = useAppSelector(selectShouldShowUserReviewSheet);
  const shouldShowHelpReviewSheet = useAppSelector(selectShouldShowHelpReviewSheet);
  const hasBeenHome = useHasBeenHome();
  return (
    <Suspense>
      {shouldShowUserReviewSheet && <UserReviewSheet />}
      {shouldShowHelpReviewSheet && <HelpReviewSheet />}
      {hasBeenHome && <UserInterviewSheet />}
    </Suspense>
  );
}

/** Nobody is invited to an interview before. */
function useHasBeenHome() {
  const isHome = useAppSelector(selectCurrentPathname) === '/home';
  const [hasBeenHome, setHasBeenHome] = useState(isHome);
  if (isHome && !hasBeenHome) setHasBeenHome(true);
  return hasBeenHome;
}
