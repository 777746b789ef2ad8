export { PlantFinder as default } from '@/features/tools';
