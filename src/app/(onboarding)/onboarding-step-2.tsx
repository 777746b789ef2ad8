export { Step2Layout as default } from '@/features/onboarding';
