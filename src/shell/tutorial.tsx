import { Suspense } from 'react';
import { selectOnboardingComplete } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';
import { selectTutorial } from '@/features/onboarding/tutorial/slice';
import { lateComponent } from './late-features';

const TutorialOverlay = lateComponent('tutorial', 'TutorialOverlay');

/** Lies over home until its one errand is done, and is fetched only for those who still have it before them. */
export function Tutorial() {
  const isOnboarded = useAppSelector(selectOnboardingComplete);
  const { tutorialState } = useAppSelector(selectTutorial);
  if (!isOnboarded || tutorialState === 'completed') return null;
  return (
    <Suspense>
      <TutorialOverlay />
    </Suspense>
  );
}
