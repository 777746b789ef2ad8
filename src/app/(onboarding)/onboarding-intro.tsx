export { OnboardingIntro as default } from '@/features/onboarding';
