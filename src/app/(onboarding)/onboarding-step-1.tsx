export { Step1Layout as default } from '@/features/onboarding';
