export { GardenGroupDetail as default } from '@/features/my-garden';
