export { Chat as default } from '@/features/ask-botanist';
