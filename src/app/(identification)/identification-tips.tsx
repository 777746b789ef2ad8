export { IdentificationTips as default } from '@/features/identification';
