export { OnboardingIntroLayout as default } from '@/features/onboarding';
