export { Step4Layout as default } from '@/features/onboarding';
