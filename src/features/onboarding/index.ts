export {
  Placeholder as TutorialStep1,
  Placeholder as TutorialStep2,
} from '@/components/placeholder/placeholder';
export { HardRate as HardRateLayout } from './designs/hard-rate';
export { Step2V1 as Step2Layout, Step3V1 as Step3Layout } from './designs/steps-v1';
export { GetStartedLayout } from './get-started';
export { OnboardingLayout } from './onboarding-layout';
export { NotificationLayout, OnboardingIntroLayout, Step1Layout, Step4Layout } from './steps';
export { useOnboardingNotificationPermissionRequest } from './use-notification-permission-request';
