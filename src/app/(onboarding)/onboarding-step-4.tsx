export { OnboardingStep4 as default } from '@/features/onboarding';
