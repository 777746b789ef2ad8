export { MainAuth as default } from '@/features/account';
