export { PlantCategories as default } from '@/features/plant-detail';
