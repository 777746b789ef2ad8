/*
 * Builds this tab from the ask-botanist feature through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('ask-botanist', 'AskBotanist');
