export { TutorialStep2 as default } from '@/features/onboarding';
