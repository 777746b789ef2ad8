export { IdentificationProcess as default } from '@/features/identification';
