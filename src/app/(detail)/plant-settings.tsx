export { PlantSettings as default } from '@/features/my-garden';
