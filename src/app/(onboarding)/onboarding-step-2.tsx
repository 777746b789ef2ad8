export { OnboardingStep2 as default } from '@/features/onboarding';
