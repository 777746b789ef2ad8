export { NoIdentificationResult as default } from '@/features/identification';
