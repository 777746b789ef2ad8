export { PlantFinderLoading as default } from '@/features/tools';
