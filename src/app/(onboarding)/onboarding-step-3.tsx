export { Step3Layout as default } from '@/features/onboarding';
