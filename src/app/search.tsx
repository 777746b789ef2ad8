export { Search as default } from '@/features/plant-detail';
