export { NoResultPage as default } from '@/features/identification';
