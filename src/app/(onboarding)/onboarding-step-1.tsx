export { OnboardingStep1 as default } from '@/features/onboarding';
