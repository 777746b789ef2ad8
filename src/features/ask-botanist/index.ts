// Screens still to come: each name here is what its route opens.
export {
  Placeholder as AskBotanist,
  Placeholder as Chat,
  Placeholder as NewQuestion,
} from '@/components/placeholder/placeholder';
