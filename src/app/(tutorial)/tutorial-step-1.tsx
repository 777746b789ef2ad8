export { TutorialStep1 as default } from '@/features/onboarding';
