export { OnboardingNotification as default } from '@/features/onboarding';
