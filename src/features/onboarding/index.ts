// Screens still to come: each name here is what its route opens.
export {
  Placeholder as OnboardingGetStarted,
  Placeholder as OnboardingHardRate,
  Placeholder as OnboardingIntro,
  Placeholder as OnboardingNotification,
  Placeholder as OnboardingStep1,
  Placeholder as OnboardingStep2,
  Placeholder as OnboardingStep3,
  Placeholder as OnboardingStep4,
  Placeholder as TutorialStep1,
  Placeholder as TutorialStep2,
} from '@/components/placeholder/placeholder';
