export { PlantModal as default } from '@/features/account';
