export { OnboardingHardRate as default } from '@/features/onboarding';
