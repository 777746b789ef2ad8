export { HarvestDetail as default } from '@/features/home';
