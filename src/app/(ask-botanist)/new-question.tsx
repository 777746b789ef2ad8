export { NewQuestion as default } from '@/features/ask-botanist';
