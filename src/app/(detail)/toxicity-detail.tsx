export { ToxicityDetail as default } from '@/features/plant-detail';
