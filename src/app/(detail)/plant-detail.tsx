export { PlantDetail as default } from '@/features/plant-detail';
