export { PlantStatistics as default } from '@/features/my-garden';
