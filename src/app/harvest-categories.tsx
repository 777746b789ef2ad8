export { HarvestCategories as default } from '@/features/home';
