export { AskBotanist as default } from '@/features/ask-botanist';
