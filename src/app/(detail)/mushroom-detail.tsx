export { MushroomDetail as default } from '@/features/plant-detail';
