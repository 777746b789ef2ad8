export { FAQ as default } from '@/features/account';
