export { HardRate as HardRateLayout } from './designs/hard-rate';
export { ReviewsLoopPanel as Step4Layout } from './designs/reviews-loop-panel';
export { GetStartedLayout } from './get-started';
export { OnboardingLayout } from './onboarding-layout';
export {
  NotificationLayout,
  OnboardingIntroLayout,
  Step1Layout,
  Step2Layout,
  Step3Layout,
} from './routes';
export { useOnboardingNotificationPermissionRequest } from './use-notification-permission-request';
