export { Gallery as default } from '@/shell/gallery/gallery';
