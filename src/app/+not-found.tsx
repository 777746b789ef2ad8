export { GoHome as default } from '@/features/catalogue/frame/go-home';
