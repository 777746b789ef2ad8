export { GardeningTipDetail as default } from '@/features/home';
