export { MyGardenScreen as default } from '@/features/my-garden';
