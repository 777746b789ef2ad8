import { useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { selectRemoteConfig } from '@/core/remote-config/slice';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { triggerUserReviewMechanismFlow } from '@/features/account/review/triggers';
import { selectIdentification } from '@/features/identification/slice';

/** The review mechanism that asks after a plant was saved, not after an identification. */
const ASK_AFTER_SAVING = 1;

/** Somebody who has just learned the name of their plant may be glad to review the application. */
export function useReviewAfterIdentification() {
  // A layout has the parameters with which its group was opened.
  const { referrer } = useAppLocalSearchParams();
  const hasResult = useAppSelector(selectIdentification).identificationResult.length > 0;
  const { userReviewMechanism } = useAppSelector(selectRemoteConfig).values;
  const isDue = referrer === 'identification' && hasResult && userReviewMechanism !== ASK_AFTER_SAVING;
  useEffect(() => {
    if (isDue) void triggerUserReviewMechanismFlow();
  }, [isDue]);
}
