export { DiseaseSearch as default } from '@/features/identification';
