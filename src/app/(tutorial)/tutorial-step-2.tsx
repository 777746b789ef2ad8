/*
 * Builds the second step from the tutorial feature through lateScreen.
 */
import { lateScreen } from '@/shell/late-screen';

export default lateScreen('tutorial', 'TutorialStep2');
