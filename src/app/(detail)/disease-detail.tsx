export { DiseaseDetail as default } from '@/features/plant-detail';
