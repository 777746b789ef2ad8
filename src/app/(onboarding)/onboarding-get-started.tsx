export { OnboardingGetStarted as default } from '@/features/onboarding';
