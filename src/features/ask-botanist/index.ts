export { Chat } from './chat/chat';
export { AskBotanist } from './inbox/ask-botanist';
export { NewQuestion } from './new-question/new-question';
