import { router } from 'expo-router';
import { useEffect } from 'react';
import { selectOnboardingComplete } from '@/analytics/slice';
import { useAppSelector } from '@/core/hooks';
import { useAppLocalSearchParams } from '@/core/use-app-local-search-params';
import { ClipboardModal } from './clipboard-modal';
import { PlantModalEnum } from './constants';

/** A page for popups, which code without a screen can open. */
export function PlantModal() {
  const { type } = useAppLocalSearchParams();
  if (!type) return <NothingToShow />;
  return type === String(PlantModalEnum.W2W_CLIPBOARD_PERMISSION) ? <ClipboardModal /> : null;
}

function NothingToShow() {
  const onboardingComplete = useAppSelector(selectOnboardingComplete);
  useEffect(() => {
    // `navigate` would leave this empty page below, and going back would lead to it.
    router.dismissTo(onboardingComplete ? '/(tabs)/home' : '/(onboarding)/onboarding-get-started');
  }, [onboardingComplete]);
  return null;
}
