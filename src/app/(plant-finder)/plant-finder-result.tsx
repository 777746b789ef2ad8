export { PlantFinderResult as default } from '@/features/tools';
