export { IdentificationCamera as default } from '@/features/identification';
