export { GardeningTipsList as default } from '@/features/home';
